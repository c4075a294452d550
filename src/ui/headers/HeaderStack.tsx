import { type ReactNode, useState } from 'react'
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
  /** Replaces the back arrow. */
  leftIcon?: ReactNode
  /** Name of the left control for screen readers. */
  leftIconLabel?: string
  hideLeftIcon?: boolean
  leftIconColor?: ColorValue
  /** Defaults to going back. */
  onLeftIconPress?: () => void
  /** The left control opens the Trips tab instead of going back. */
  goToTrips?: boolean
  rightIcon?: ReactNode
  rightIconLabel?: string
  onRightIconPress?: () => void
  backgroundColor?: ColorValue
  textColor?: ColorValue
  /** Omits the top inset. */
  noInset?: boolean
}

const CONTROL_WIDTH = 40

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
  const [rightWidth, setRightWidth] = useState(CONTROL_WIDTH)
  const isLeftHidden = hideLeftIcon && !leftIcon

  const pressLeft = () => {
    if (onLeftIconPress) onLeftIconPress()
    else if (goToTrips) openScreen('TabNavigator', { screen: 'Trips' })
    else goBack()
  }

  return (
    <View style={{ backgroundColor }}>
      {textColor === colorPalette.white ? <LightStatusBar /> : null}
      <View style={[styles.row, { marginTop: noInset ? 0 : top }]}>
        <View style={styles.side}>
          <Pressable
            aria-hidden={isLeftHidden}
            aria-label={isLeftHidden ? undefined : leftIconLabel}
            onPress={pressLeft}
            role="button"
            style={[styles.control, styles.atLeft]}
            tabIndex={isLeftHidden ? -1 : 0}
          >
            {leftIcon ?? (hideLeftIcon ? null : <Icon color={leftIconColor} name="ArrowLeft" size={normalize(30)} />)}
          </Pressable>
        </View>
        <View style={styles.title}>
          {headerName ? (
            <Text numberOfLines={1} aria-level={1} role="heading" style={[styles.name, { color: textColor }]}>
              {headerName}
            </Text>
          ) : null}
          {subtitle ? (
            <Text body_3 numberOfLines={2} style={[styles.subtitle, { color: textColor }]}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        <View style={[styles.side, styles.right, { minWidth: rightWidth + styles.atRight.marginRight }]}>
          {rightIcon ? (
            <Pressable
              aria-label={rightIconLabel}
              disabled={!onRightIconPress}
              onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}
              onPress={onRightIconPress}
              role={onRightIconPress && 'button'}
              style={[styles.control, styles.atRight]}
            >
              {rightIcon}
            </Pressable>
          ) : null}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(8),
    minHeight: normalize(56),
  },
  // Equal widths keep the title centred unless it needs the space.
  side: { alignItems: 'flex-start', flexBasis: 0, flexGrow: 1, minWidth: CONTROL_WIDTH + normalize(10) },
  right: { alignItems: 'flex-end' },
  control: { justifyContent: 'center', minHeight: 44, minWidth: CONTROL_WIDTH },
  atLeft: { alignItems: 'flex-start', marginLeft: normalize(10) },
  atRight: { alignItems: 'flex-end', marginRight: normalize(15) },
  title: { flexShrink: 1, paddingVertical: normalize(6) },
  name: { fontSize: normalize(16), fontWeight: '600', lineHeight: normalize(22), textAlign: 'center' },
  subtitle: { textAlign: 'center' },
})
