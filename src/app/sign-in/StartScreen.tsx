import logo from '@assets/marks/logo-white.png'
import background from '@assets/pictures/start-background.webp'
import { Image, StyleSheet, View } from 'react-native'

import { Button } from '@/ui/button/Button'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

export type SignInChoice = 'ChooseLogin' | 'ChooseSignUp'

type Props = {
  open: (choice: SignInChoice) => void
  /** The pressed button, while the app is still loading. */
  opening?: SignInChoice
  /** Safe-area inset. */
  bottomInset?: number
}

const Opening = ({ color }: { color: string }) => (
  <View style={styles.opening}>
    <LoadingSpinner color={color} />
  </View>
)

// Part of the browser's first chunk: import each component from its own file, not from the kit's index.
export const StartScreen = ({ open, opening, bottomInset = 0 }: Props) => (
  <View style={styles.screen}>
    {/* Ends above the safe-area inset, like the text, so that the text doesn't cover the faces. */}
    <Image source={background} style={[styles.background, { bottom: bottomInset }]} resizeMode="cover" aria-hidden />
    <View style={[styles.content, { paddingBottom: normalize(24) + bottomInset }]}>
      <Image source={logo} style={styles.logo} resizeMode="contain" alt="Wenlow" />
      <Text h3 aria-level={1} role="heading" style={styles.slogan}>
        Traveling is more fun when it’s with the people you care about.
      </Text>
      <Button
        text="Log in"
        fullWidth
        style={styles.login}
        textStyle={styles.loginText}
        leftIcon={opening === 'ChooseLogin' && <View />}
        rightIcon={opening === 'ChooseLogin' && <Opening color={colorPalette.cyan[900]} />}
        onPress={() => open('ChooseLogin')}
      />
      <Button
        text="Sign up"
        fullWidth
        style={styles.signUp}
        textStyle={styles.bold}
        leftIcon={opening === 'ChooseSignUp' && <View />}
        rightIcon={opening === 'ChooseSignUp' && <Opening color={colorPalette.white} />}
        onPress={() => open('ChooseSignUp')}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    // Colour of the picture's lower edge.
    backgroundColor: '#011535',
  },
  // In a low window the picture is cropped at the top, so that the text doesn't cover the faces.
  background: {
    position: 'absolute',
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 1014 / 2194,
  },
  content: {
    paddingHorizontal: normalize(24),
  },
  logo: {
    width: 194,
    height: 43,
  },
  slogan: {
    marginTop: normalize(16),
    marginBottom: normalize(24),
    color: colorPalette.white,
    fontWeight: 'bold',
  },
  login: {
    backgroundColor: colorPalette.white,
  },
  loginText: {
    color: colorPalette.cyan[900],
    fontWeight: 'bold',
  },
  signUp: {
    borderColor: colorPalette.white,
  },
  // Absolute, so that the label stays centred.
  opening: {
    position: 'absolute',
    bottom: 0,
    left: 0,
  },
  bold: {
    fontWeight: 'bold',
  },
})
