import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize, SCREEN_WIDTH } from '@/ui/theme/normalize'

import { type TabEntry, TabItem, type TabLook, type TabVariant } from './TabItem'

export type TabsProps = TabLook & {
  tabs: TabEntry[]
  activeTabId?: number | string | null
  variant?: TabVariant
  /** Without effect: tabs with an `icon` show it. */
  withIcon?: boolean
  /** Tabs as wide as their labels, without a bottom border. */
  inlineTab?: boolean
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
}

/** Estimated width of a letter. */
const LETTER = normalize(10)

/**
 * Tabs share the width equally, unless the longest label would be cut: then longer labels get more. Tabs with icons have
 * short labels and stay at even distances.
 */
const isTight = (tabs: TabEntry[]) =>
  !tabs.some(({ icon }) => icon) &&
  Math.max(...tabs.map(({ label }) => label.length)) * LETTER > SCREEN_WIDTH / tabs.length

export const Tabs = ({ tabs, activeTabId, variant = 'default', inlineTab = false, style, ...itemProps }: TabsProps) => {
  const isFull = isTight(tabs)
  return (
    <Animated.View role="tablist" style={[styles.strip, styles[variant], style, inlineTab && styles.inline]}>
      {tabs.map(tab => (
        <TabItem
          key={tab.id}
          {...tab}
          {...itemProps}
          inlineTab={inlineTab}
          isActive={String(tab.id) === String(activeTabId)}
          isFull={isFull}
          share={isFull ? tab.label.length + 2 : 1}
          variant={variant}
        />
      ))}
    </Animated.View>
  )
}

const rule = 'rgba(214, 213, 212, 0.5)'

const styles = StyleSheet.create({
  strip: { borderBottomWidth: 1, flexDirection: 'row', flexGrow: 1, minHeight: normalize(40) },
  default: { backgroundColor: colorPalette.white, borderBottomColor: colorPalette.black[300] },
  blue: { backgroundColor: colorPalette.cyan[900], borderBottomColor: rule },
  navyBlue: { backgroundColor: colorPalette.navyBlue[1000], borderBottomColor: rule },
  inline: { borderBottomWidth: 0 },
})
