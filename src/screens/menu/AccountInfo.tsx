import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { HeaderStack, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { birthdayText, cityAndState, fullName } from './profileTexts'
import { useOwnProfile } from './useOwnProfile'

/** `showUpdateMessage` shows one toast that names `updatedField`. */
type Params = { showUpdateMessage?: boolean; updatedField?: string } | undefined

export const AccountInfo: ScreenOf<Params> = ({ route }) => {
  const { showUpdateMessage = false, updatedField = '' } = route.params ?? {}
  const { setParams } = useScreen<NonNullable<Params>>()
  const { profile, isLoading, error, reload } = useOwnProfile()
  const needsToast = useIsFocused() && showUpdateMessage

  const showUpdate = useEffectEvent(() => {
    showDone({ text1: `Your ${updatedField} has been updated!` })
    setParams({ showUpdateMessage: false })
  })
  useEffect(() => {
    if (needsToast) showUpdate()
  }, [needsToast])

  const renderInfoRow = (
    label: string,
    value: string | undefined,
    screen: 'EditName' | 'EditEmailScreen' | 'EditPhoneScreen' | 'EditAddress' | 'EditBirthday',
  ) => (
    <Pressable
      onPress={() => openScreen('MenuStack', { screen, params: { profile } })}
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text h6 style={styles.label}>
        {label}
      </Text>
      <Text body_2 style={styles.value}>
        {value}
      </Text>
      <Icon name="ArrowRight" size={normalize(16)} />
    </Pressable>
  )

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Account Information" />
      {isLoading || error ? (
        <NotLoaded error={error} isFetching={isLoading} onRetry={reload} title="Your account couldn't be loaded" />
      ) : (
        <ScrollView contentContainerStyle={styles.rows}>
          {renderInfoRow('Name', fullName(profile), 'EditName')}
          {renderInfoRow('E-mail', profile.email, 'EditEmailScreen')}
          {renderInfoRow('Phone number', profile.phoneNumber, 'EditPhoneScreen')}
          {renderInfoRow('Address', cityAndState(profile), 'EditAddress')}
          {renderInfoRow('Birthday', birthdayText(profile), 'EditBirthday')}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  // Room for the first row's focus ring.
  rows: { paddingTop: 4 },
  row: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: normalize(12),
    marginHorizontal: normalize(16),
    minHeight: normalize(60),
    paddingVertical: normalize(10),
  },
  pressed: { opacity: 0.6 },
  label: { fontWeight: '700' },
  value: { color: colorPalette.black[500], flex: 1, textAlign: 'right' },
})
