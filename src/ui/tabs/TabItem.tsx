import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { isAndroid } from '@/services/utils/device'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { RenderExploreImg } from './RenderExploreImg'

export type TabVariant = 'default' | 'blue' | 'navyBlue'

export type TabEntry = {
  id: number | string
  label: string
  /** Name of a product ("Stays") or a glyph. */
  icon?: string
  disabled?: boolean
}

/** Options that apply to all tabs of a strip. */
export type TabLook = {
  onTabItemPress: (id: number) => void
  /** Blue strips only: marks the active tab by a raised edge with rounded corners. */
  isRounded?: boolean
  tabItemStyle?: StyleProp<ViewStyle>
  tabItemLabelStyle?: StyleProp<TextStyle>
  isNotActiveLabelStyles?: StyleProp<TextStyle>
  activeOpacity?: number
}

type TabItemProps = TabEntry &
  TabLook & {
    isActive: boolean
    variant: TabVariant
    inlineTab: boolean
    /** Shrinks the labels, which otherwise wouldn't fit. */
    isFull: boolean
    /** Share of the strip's width. */
    share: number
  }

export const TabItem = ({
  id,
  label,
  icon,
  disabled = false,
  isActive,
  variant,
  inlineTab,
  isFull,
  share,
  isRounded = false,
  onTabItemPress,
  tabItemStyle,
  tabItemLabelStyle,
  isNotActiveLabelStyles,
  activeOpacity = 0.2,
}: TabItemProps) => {
  const isRaised = isRounded && variant !== 'default'
  return (
    <Pressable
      aria-disabled={disabled}
      aria-selected={isActive}
      disabled={disabled}
      hitSlop={aboveAndBelow}
      onPress={() => onTabItemPress(Number(id))}
      role="tab"
      style={({ pressed }) => [
        styles.tab,
        inlineTab ? styles.inlineTab : { flex: share },
        tabItemStyle,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {isActive ? (
        <View
          style={[
            isRaised ? styles.raised : styles.bar,
            { backgroundColor: isRaised ? raisedColors[variant] : barColor(variant, inlineTab) },
          ]}
        />
      ) : null}
      {icon ? <RenderExploreImg icon={icon} isActive={isActive} /> : null}
      <Text
        body_1
        numberOfLines={1}
        style={[
          styles.label,
          isFull && styles.smallLabel,
          variant !== 'default' && styles.whiteLabel,
          tabItemLabelStyle,
          isActive && isRaised && styles.raisedLabel,
          !isActive && isNotActiveLabelStyles,
          inlineTab && styles.inlineLabel,
          inlineTab && !isActive && styles.inlineRest,
          disabled && styles.disabledLabel,
        ]}
      >
        {label}
      </Text>
    </Pressable>
  )
}

/** Vertical only, since other tabs are at the sides. */
const aboveAndBelow = { bottom: 6, top: 6 }

const raisedColors = { default: undefined, blue: colorPalette.cyan[500], navyBlue: colorPalette.navyBlue[100] }

const barColor = (variant: TabVariant, inlineTab: boolean) => {
  if (variant !== 'default') return colorPalette.white
  return inlineTab ? colorPalette.orange[900] : colorPalette.cyan[900]
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center' },
  inlineTab: { marginRight: normalize(16) },
  bar: {
    borderRadius: 100,
    bottom: normalize(isAndroid ? 1 : -2),
    height: normalize(isAndroid ? 5 : 3),
    left: 0,
    position: 'absolute',
    right: 0,
  },
  raised: {
    borderTopLeftRadius: 100,
    borderTopRightRadius: 100,
    bottom: -1,
    height: normalize(6),
    left: 0,
    position: 'absolute',
    right: 0,
  },
  label: { fontWeight: '400', textAlign: 'center' },
  smallLabel: { fontSize: normalize(12) },
  whiteLabel: { color: colorPalette.white },
  raisedLabel: { color: colorPalette.white, opacity: 1 },
  inlineLabel: { fontSize: normalize(13), fontWeight: '700', textTransform: 'uppercase' },
  inlineRest: { opacity: 0.8 },
  disabledLabel: { opacity: 0.5 },
})
