import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { sendUserAttributeVerificationCode } from '@/platform/identity'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { startWithCode } from './startWith'

/** Nobody waits longer than this for a slow service; the next screen can have the code sent again. */
const LONGEST_WAIT_MS = 8000

/** Has a code sent to an address that was never confirmed, and leads on to where it is typed. */
export const SendEmailVerificationCodeScreen = () => {
  const email = useAuthContext().auth.userAttributes?.email ?? ''
  const address = useRef(email)

  useEffect(() => {
    let isDone = false
    const goOn = () => {
      if (isDone) return
      isDone = true
      startWithCode({ attributeKey: 'email', attributeValue: address.current })
    }
    const timer = setTimeout(goOn, LONGEST_WAIT_MS)
    sendUserAttributeVerificationCode({ userAttributeKey: 'email' }).then(goOn, goOn)
    return () => {
      isDone = true
      clearTimeout(timer)
    }
  }, [])

  return (
    <View style={styles.screen}>
      <LoadingSpinner color={colorPalette.cyan[900]} />
      <Text body_1 style={styles.text}>
        Sending Verification Code ...
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(20),
    backgroundColor: colorPalette.white,
  },
  text: {
    color: colorPalette.black[500],
  },
})
