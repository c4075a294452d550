import { useEffect, useState } from 'react'
import { Animated, Image, type ImageSourcePropType, Modal, Platform, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Icon, type IconName } from '@/ui/icon/Icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

type FloatingAction = { name: string; picture?: ImageSourcePropType; icon?: IconName }

type FloatingMenuProps = {
  /** Name of the button and its menu for screen readers. */
  label: string
  /** From top to bottom. */
  actions: FloatingAction[]
  /** Called with the action's name after the menu has closed. */
  onPressItem: (name: string) => void
  /** Shown at the top of the screen while the menu is open. */
  title?: string
  description?: string
}

/** A round button in the lower right corner that expands into labelled actions. */
export const FloatingMenu = ({ label, actions, onPressItem, title, description }: FloatingMenuProps) => {
  const insets = useSafeAreaInsets()
  const bottom = insets.bottom + MARGIN
  const onLayout = useToastOffset(bottom)
  const [isOpen, setOpen] = useState(false)
  const [rise] = useState(() => new Animated.Value(0))

  useEffect(() => {
    Animated.timing(rise, { toValue: isOpen ? 1 : 0, duration: 180, useNativeDriver: Platform.OS !== 'web' }).start()
  }, [isOpen, rise])
  const closeTopOverlay = useClosedByBack(() => setOpen(false), isOpen)

  const rotate = rise.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] })
  const mainButton = (
    <Pressable
      aria-expanded={isOpen}
      aria-label={isOpen ? 'Close' : label}
      onLayout={onLayout}
      onPress={() => setOpen(!isOpen)}
      role="button"
      style={[styles.main, { bottom }]}
    >
      <Animated.View style={[styles.plus, { transform: [{ rotate }] }]}>
        <View style={styles.bar} />
        <View style={[styles.bar, styles.upright]} />
      </Animated.View>
    </Pressable>
  )

  return (
    <>
      {mainButton}
      {isOpen ? (
        <Modal
          animationType="fade"
          aria-label={label}
          onRequestClose={closeTopOverlay}
          statusBarTranslucent
          transparent
        >
          <Pressable
            accessible={false}
            aria-hidden
            onPress={() => setOpen(false)}
            style={[StyleSheet.absoluteFill, styles.backdrop]}
            tabIndex={-1}
          />
          <View pointerEvents="none" style={[styles.texts, { paddingTop: insets.top + 60 }]}>
            {title ? (
              <Text h5 role="heading" style={[styles.white, styles.bold]}>
                {title}
              </Text>
            ) : null}
            {description ? (
              <Text body_1 style={styles.white}>
                {description}
              </Text>
            ) : null}
          </View>
          <View pointerEvents="box-none" style={[styles.actions, { bottom: bottom + MAIN + 16 }]}>
            {actions.map(({ name, picture, icon }, index) => {
              const from = (actions.length - index) * 30
              const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [from, 0] })
              return (
                <Animated.View key={name} style={{ opacity: rise, transform: [{ translateY }] }}>
                  <Pressable
                    onPress={() => {
                      setOpen(false)
                      onPressItem(name)
                    }}
                    role="button"
                    style={styles.action}
                  >
                    <Text style={[styles.white, styles.bold, styles.label]}>{name}</Text>
                    <View style={styles.disc}>
                      {picture ? <Image accessible={false} source={picture} style={styles.picture} /> : null}
                      {icon ? <Icon color={colorPalette.white} name={icon} size={26} /> : null}
                    </View>
                  </Pressable>
                </Animated.View>
              )
            })}
          </View>
          {mainButton}
        </Modal>
      ) : null}
    </>
  )
}

const MAIN = 70
/** Distance from the screen's lower edge or the system's navigation bar. */
const MARGIN = 24
const ACTION = 56

const styles = StyleSheet.create({
  main: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[900],
    borderRadius: MAIN / 2,
    boxShadow: '0 2px 8px rgba(46, 46, 48, 0.3)',
    height: MAIN,
    justifyContent: 'center',
    position: 'absolute',
    right: 20,
    width: MAIN,
  },
  plus: { height: 20, justifyContent: 'center', width: 20 },
  bar: { backgroundColor: colorPalette.white, borderRadius: 1.5, height: 3, position: 'absolute', width: 20 },
  upright: { transform: [{ rotate: '90deg' }] },
  backdrop: { backgroundColor: 'rgba(46, 46, 48, 0.9)' },
  texts: { gap: 8, paddingHorizontal: 32 },
  white: { color: colorPalette.white, textAlign: 'center' },
  bold: { fontWeight: '700' },
  // Centred on the main button.
  actions: {
    alignItems: 'flex-end',
    gap: 12,
    position: 'absolute',
    right: 20 + (MAIN - ACTION) / 2,
  },
  action: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  label: { fontSize: Platform.OS === 'android' ? 14 : 13, lineHeight: 20 },
  disc: {
    alignItems: 'center',
    backgroundColor: 'rgba(61, 176, 186, 1)',
    borderRadius: ACTION / 2,
    height: ACTION,
    justifyContent: 'center',
    width: ACTION,
  },
  picture: { height: 26, resizeMode: 'contain', width: 26 },
})
