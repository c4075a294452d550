/*
 * Shows the user's photo and a read-only list of profile fields. Pressing the photo opens a bottom
 * sheet, whose upload button closes the sheet, asks for gallery access and, if the answer is
 * positive, moves on to the image picker. The other fields can't be changed here; the button below
 * them hands over to the caller through onEdit.
 */
import { useRef } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen, pushScreen } from '@/platform/navigation'
import type { Profile } from '@/services/records/social'
import { askForGallery } from '@/services/utils/askForGallery'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, BottomSheetModal, Button, HeaderStack, Text } from '@/ui'
import { useLatestRequest } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { birthdayText, cityAndState, fullName } from './profileTexts'

type Props = {
  /**
   * Partial, so a field may be missing. Its row is then still drawn, with the label and without a
   * value.
   */
  profile: Partial<Profile>
  /**
   * Height of the sheet without the bottom safe area. The inset is added for the snap point, so
   * 200 with an inset of 34 gives 234.
   */
  sheetHeight: number
  hasClose?: boolean
  /** Opens the screen where the other fields are edited. */
  onEdit: () => void
}

/**
 * Button description handed to askForGallery: its press handler leads to the Home tab. It depends
 * on no props, so one shared object is enough.
 */
const refusal = { text: 'OK', onPress: () => openScreen('TabNavigator', { screen: 'Home' }) }

/**
 * Opens the picker in the circles stack, which this flow borrows. The parameters name the screen
 * and the stack to continue with, so both must match registered routes.
 */
const openPhotos = () => {
  const params = {
    nextScreen: 'ChangeProfilePhotoScreen',
    nextScreenStack: 'MenuStack',
    cropperCircleOverlay: true,
  } as const
  // params is nested inside the screen's options, so that it reaches the inner screen and not the
  // stack itself.
  pushScreen('CirclesStack', { screen: 'CreateCirclePickImageScreen', params })
}

/** The user's photo, which can be changed here, and the other profile fields. */
export const ProfileDetails = ({ profile, sheetHeight, hasClose = false, onEdit }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const { run } = useLatestRequest()
  // Label and value pairs in display order. The labels double as React keys and therefore must
  // stay unique.
  const rows: [label: string, value: string | undefined][] = [
    ['Name', fullName(profile)],
    ['E-mail', profile.email],
    ['Phone number', profile.phoneNumber],
    ['Address', cityAndState(profile)],
    ['Birthday', birthdayText(profile)],
  ]

  return (
    <View style={styles.screen}>
      <HeaderStack headerName=" Edit Profile " />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}>
        <Pressable
          aria-label="Change your photo"
          onPress={() => sheet.current?.present()}
          role="button"
          style={({ pressed }) => [styles.photo, pressed && styles.pressed]}
        >
          {profile.avatarUrl ? (
            <Avatar size={PHOTO} uri={getImageCDNUrl(profile.avatarUrl)} />
          ) : (
            <Icon color={colorPalette.cyan[900]} name="Camera" size={normalize(43.21)} />
          )}
        </Pressable>
        <Text h5 role="heading" style={styles.heading}>
          About you
        </Text>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text h6_1 style={styles.label}>
              {label}
            </Text>
            <Text h6_1 style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
        <Button onPress={onEdit} style={styles.button} text="Go to Account Settings to edit" type="tertiary" />
      </ScrollView>

      <BottomSheetModal
        accessibilityLabel="Profile photo"
        closeLeft
        closeSize={20}
        ref={sheet}
        snapPoints={[sheetHeight + bottom]}
        withCloseButton={hasClose}
      >
        <View style={styles.choices}>
          <Button
            fullWidth
            onPress={() => {
              // The sheet is told to close before access is requested, so that it isn't left open
              // over whatever follows.
              sheet.current?.dismiss()
              // onDone gets the result of askForGallery, and the picker opens only when that is
              // truthy. Calling openPhotos directly after run would ignore the answer.
              void run(() => askForGallery(refusal), { onDone: isAllowed => isAllowed && openPhotos() })
            }}
            text="Upload photo"
          />
          <Button fullWidth onPress={() => sheet.current?.dismiss()} text="Cancel" type="secondary" />
        </View>
      </BottomSheetModal>
    </View>
  )
}

/**
 * Used for the avatar as well as for the pressable around it, whose radius is half of it. Changing
 * only one of them would break the circle, for instance 140 wide with a radius of 70.
 */
const PHOTO = normalize(140)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(12) },
  photo: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: PHOTO / 2,
    height: PHOTO,
    justifyContent: 'center',
    width: PHOTO,
  },
  pressed: { opacity: 0.7 },
  heading: { fontWeight: '700', marginBottom: normalize(8), marginTop: normalize(24) },
  row: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: normalize(16),
    paddingVertical: normalize(14),
  },
  label: { fontWeight: '700' },
  value: { color: colorPalette.black[500], flex: 1, textAlign: 'right' },
  button: { alignSelf: 'center', marginTop: normalize(20) },
  choices: { paddingHorizontal: normalize(16), paddingTop: normalize(24) },
})
