import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native'

import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { touchBeyond } from '@/ui/touch/touchBeyond'

type SwitchProps = {
  isSwitchedOn?: boolean
  onSwitch?: (isOn: boolean) => void
  disabled?: boolean
  'aria-label'?: string
}

const SLIDE_MS = 250

/** Flips at once, before the caller has stored the new value. */
export const Switch = ({ isSwitchedOn, onSwitch, disabled = false, 'aria-label': ariaLabel }: SwitchProps) => {
  const [isOn, setIsOn] = useState(false)
  const [place] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (isSwitchedOn !== undefined) setIsOn(isSwitchedOn)
  }, [isSwitchedOn])

  useEffect(() => {
    Animated.timing(place, {
      toValue: isOn ? 1 : 0,
      duration: SLIDE_MS,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    }).start()
  }, [isOn, place])

  const flip = () => {
    setIsOn(!isOn)
    onSwitch?.(!isOn)
  }

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, WIDTH - HEIGHT] })
  const color = isOn ? colorPalette.cyan[900] : colorPalette.black[400]
  return (
    <Pressable
      aria-checked={isOn}
      aria-label={ariaLabel}
      disabled={disabled}
      hitSlop={touchBeyond}
      onLongPress={flip}
      onPress={flip}
      role="switch"
      style={[styles.track, { backgroundColor: color }, disabled && styles.disabled]}
    >
      <Animated.View
        style={[
          styles.thumb,
          { backgroundColor: isOn && !disabled ? colorPalette.cyan[900] : colorPalette.white, borderColor: color },
          { transform: [{ translateX }] },
        ]}
      >
        {isOn ? <Icon color={colorPalette.white} name="RadioChecked" size={normalize(22)} /> : null}
      </Animated.View>
    </Pressable>
  )
}

const WIDTH = normalize(45)
const HEIGHT = normalize(26)

const styles = StyleSheet.create({
  track: { borderRadius: HEIGHT / 2, height: HEIGHT, width: WIDTH },
  disabled: { opacity: 0.4 },
  thumb: {
    alignItems: 'center',
    borderRadius: HEIGHT / 2,
    // The track's border surrounds the thumb, so that a white thumb is visible on white.
    borderWidth: 2,
    height: HEIGHT,
    justifyContent: 'center',
    width: HEIGHT,
  },
})
