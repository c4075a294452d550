import logo from '@assets/app/icon.png'
import { useEffect, useRef } from 'react'
import { Image, Platform, StyleSheet, TextInput, View } from 'react-native'

import { Button, Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'
import { colorPalette, normalize } from '@/ui/theme'
import { typefaceStyle } from '@/ui/theme/typeface'

import { infoStyles } from './infoStyles'

type Props = {
  visible: boolean
  onClose: () => void
  onCreateCircle: () => void
  circleName: string
  onChangeCircleName: (name: string) => void
  isLoading?: boolean
}

export const NameCircleModal = ({
  visible,
  onClose,
  onCreateCircle,
  circleName,
  onChangeCircleName,
  isLoading = false,
}: Props) => {
  const field = useRef<TextInput>(null)
  // Android opens no keyboard before the modal is shown.
  useEffect(() => {
    if (!visible) return
    const faded = setTimeout(() => field.current?.focus(), 400)
    return () => clearTimeout(faded)
  }, [visible])

  return (
    <CardModal
      closeColor={colorPalette.black[500]}
      closeSize={24}
      disabled={isLoading}
      label="Name your Circle"
      onClose={onClose}
      visible={visible}
    >
      <Image accessible={false} source={logo} style={styles.logo} />
      <Text h4 role="heading" style={[infoStyles.title, infoStyles.bold]}>
        Great! Now name your Circle
      </Text>
      <Text body_1 style={infoStyles.text}>
        For now we just need a name, but you should explore this Circle later, and give it a cover image.
      </Text>
      <TextInput
        allowFontScaling={false}
        aria-label="Enter circle name"
        editable={!isLoading}
        onChangeText={onChangeCircleName}
        placeholder="Enter circle name"
        placeholderTextColor={colorPalette.black[500]}
        ref={field}
        style={[styles.field, typefaceStyle('400'), isLoading && styles.off]}
        value={circleName}
      />
      <View style={infoStyles.buttons}>
        <Button disabled={isLoading} fullWidthRow onPress={onClose} text="Cancel" type="secondary" />
        <Button
          disabled={!circleName.trim() || isLoading}
          fullWidthRow
          loader={isLoading}
          onPress={onCreateCircle}
          text="Create"
        />
      </View>
    </CardModal>
  )
}

const styles = StyleSheet.create({
  logo: { borderRadius: 10, height: normalize(40), width: normalize(40) },
  field: {
    alignSelf: 'stretch',
    borderColor: colorPalette.cyan[900],
    borderRadius: 8,
    borderWidth: 2,
    color: colorPalette.black[900],
    fontSize: 16,
    marginBottom: normalize(14),
    minHeight: 44,
    paddingHorizontal: 12,
    ...(Platform.OS === 'web' && { outlineWidth: 0 }),
  },
  off: { opacity: 0.5 },
})
