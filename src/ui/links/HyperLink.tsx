import { useState } from 'react'
import type { ColorValue, StyleProp, TextStyle } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

type HyperLinkProps = {
  text: string
  /** "link" opens `url`, "email" starts a mail. */
  type: 'link' | 'email'
  url?: string
  emailAddress?: string
  emailSubject?: string
  emailBody?: string
  defaultColor?: ColorValue
  /** Colour after the first press. */
  pressedColor?: ColorValue
  style?: StyleProp<TextStyle>
}

export const HyperLink = ({
  text,
  type,
  url = '',
  emailAddress = '',
  emailSubject = '',
  emailBody = '',
  defaultColor = colorPalette.black[900],
  pressedColor = colorPalette.black[900],
  style,
}: HyperLinkProps) => {
  const [wasPressed, setWasPressed] = useState(false)

  const open = () => {
    setWasPressed(true)
    const mail = `mailto:${emailAddress}?subject=${encodeURIComponent(emailSubject)}&body=${encodeURIComponent(emailBody)}`
    openAddress(type === 'link' ? url : mail)
  }

  return (
    <Text
      onPress={open}
      role="link"
      style={[{ color: wasPressed ? pressedColor : defaultColor, textDecorationLine: 'underline' }, style]}
    >
      {text}
    </Text>
  )
}
