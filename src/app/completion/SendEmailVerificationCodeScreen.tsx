import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { sendUserAttributeVerificationCode } from '@/platform/identity'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { orUndefined } from '../orUndefined'
import { startWithCode } from './startWith'

/** Requests a code for an unconfirmed e-mail address and opens the code screen. */
export const SendEmailVerificationCodeScreen = () => {
  const email = useAuthContext().auth.userAttributes?.email ?? ''
  const address = useRef(email)

  useEffect(() => {
    let isGone = false
    // After a failure the code screen offers to resend.
    void orUndefined(sendUserAttributeVerificationCode({ userAttributeKey: 'email' })).then(() => {
      if (!isGone) startWithCode({ attributeKey: 'email', attributeValue: address.current })
    })
    return () => {
      isGone = true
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
