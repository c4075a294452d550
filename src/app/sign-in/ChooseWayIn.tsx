import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import emailMark from '@assets/marks/email.png'
import logo from '@assets/marks/logo.png'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { TermsLine } from './TermsLine'

export const WayButton = ({ text, mark, onPress }: { text: string; mark: ImageSourcePropType; onPress: () => void }) => (
  <Button
    text={text}
    type="secondary"
    fullWidth
    style={styles.way}
    textStyle={styles.wayText}
    leftIcon={<Image source={mark} style={styles.mark} aria-hidden />}
    onPress={onPress}
  />
)

type Props = {
  title: string
  ownWay: string
  onOwnWay: () => void
  otherWay: string
  onOtherWay: () => void
  children?: ReactNode
}

/** The two choice screens, for signing in and for signing up, are twins. */
export const ChooseWayIn = ({ title, ownWay, onOwnWay, otherWay, onOtherWay, children }: Props) => (
  <SafeAreaView style={styles.screen}>
    <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wenlow" />
    <View style={styles.ways}>
      <Text h5 style={styles.title}>
        {title}
      </Text>
      <WayButton text={ownWay} mark={emailMark} onPress={onOwnWay} />
      {children}
    </View>
    <Text body_2 style={styles.or}>
      OR
    </Text>
    <Button text={otherWay} type="tertiary" fullWidth onPress={onOtherWay} />
    <TermsLine />
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: normalize(24),
    paddingVertical: normalize(24),
    backgroundColor: colorPalette.white,
  },
  logo: {
    alignSelf: 'center',
    width: 160,
    height: 20,
  },
  ways: {
    flex: 1,
    justifyContent: 'center',
  },
  title: {
    marginBottom: normalize(24),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  way: {
    justifyContent: 'flex-start',
  },
  wayText: {
    flex: 1,
    textAlign: 'center',
    // Makes up for the mark at the left.
    marginRight: normalize(24),
  },
  mark: {
    width: normalize(24),
    height: normalize(24),
  },
  or: {
    textAlign: 'center',
    color: colorPalette.black[500],
  },
})
