import type { ReactNode } from 'react'
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { goBack, openScreen } from '@/platform/navigation'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type HeaderStackProps = {
  headerName?: string
  subtitle?: string
  /** Stands in place of the back arrow. */
  leftIcon?: ReactNode
  /** What a screen reader calls the left control. */
  leftIconLabel?: string
  hideLeftIcon?: boolean
  leftIconColor?: ColorValue
  /** Goes back if it isn't given. */
  onLeftIconPress?: () => void
  /** The left control opens the trips instead of going back. */
  goToTrips?: boolean
  rightIcon?: ReactNode
  rightIconLabel?: string
  onRightIconPress?: () => void
  backgroundColor?: ColorValue
  textColor?: ColorValue
  /** Leaves no room for the status bar. */
  noInset?: boolean
}

// The tabs' routes are declared above this floor.
const openTab = openScreen as (route: 'TabNavigator', params: { screen: string }) => void

/** The plain header of most screens. */
export const HeaderStack = ({
  headerName,
  subtitle,
  leftIcon,
  leftIconLabel = 'Back',
  hideLeftIcon = false,
  leftIconColor = colorPalette.black[900],
  onLeftIconPress,
  goToTrips = false,
  rightIcon,
  rightIconLabel,
  onRightIconPress,
  backgroundColor = colorPalette.white,
  textColor = colorPalette.black[900],
  noInset = false,
}: HeaderStackProps) => {
  const { top } = useSafeAreaInsets()
  const isLeftHidden = hideLeftIcon && !leftIcon

  const pressLeft = () => {
    if (onLeftIconPress) onLeftIconPress()
    else if (goToTrips) openTab('TabNavigator', { screen: 'Trips' })
    else goBack()
  }

  return (
    <View style={{ backgroundColor }}>
      {textColor === colorPalette.white ? <LightStatusBar /> : null}
      <View style={[styles.row, { marginTop: noInset ? 0 : top }]}>
        <View pointerEvents="none" style={[styles.title, subtitle ? styles.withSubtitle : undefined]}>
          {headerName ? (
            <Text numberOfLines={1} role="heading" style={[styles.name, { color: textColor }]}>
              {headerName}
            </Text>
          ) : null}
          {subtitle ? (
            <Text body_3 numberOfLines={1} style={[styles.subtitle, { color: textColor }]}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        <Pressable
          aria-hidden={isLeftHidden}
          aria-label={isLeftHidden ? undefined : leftIconLabel}
          onPress={pressLeft}
          role="button"
          style={styles.control}
          tabIndex={isLeftHidden ? -1 : 0}
        >
          {leftIcon ??
            (hideLeftIcon ? (
              <View style={styles.empty} />
            ) : (
              <Icon color={leftIconColor} name="ArrowLeft" size={normalize(30)} />
            ))}
        </Pressable>
        {rightIcon ? (
          <Pressable
            aria-label={rightIconLabel}
            disabled={!onRightIconPress}
            onPress={onRightIconPress}
            role={onRightIconPress && 'button'}
            style={styles.control}
          >
            {rightIcon}
          </Pressable>
        ) : (
          <View style={styles.empty} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: normalize(56),
    paddingLeft: normalize(10),
    paddingRight: normalize(15),
  },
  control: { alignItems: 'center', justifyContent: 'center', minHeight: 44, minWidth: 40 },
  empty: { height: 30, width: 30 },
  // Centred on the screen, whatever stands beside it.
  title: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: normalize(60) },
  // A line of details is longer than a name, and may not reach under what stands at the right.
  withSubtitle: { paddingHorizontal: normalize(78) },
  name: { fontSize: normalize(16), fontWeight: '600', lineHeight: normalize(22), textAlign: 'center' },
  subtitle: { textAlign: 'center' },
})
