import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { soicalApi, useLazyGetUserSettingsQuery, useUpdateUserSettingsMutation } from '@/services/api/soicalApi'
import type { UserSettings } from '@/services/records/social'
import { useAppDispatch } from '@/services/store/hooks'
import { runQueued, sendWithCheck } from '@/services/utils/changes'
import { HeaderStack, Switch, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { colorPalette, normalize } from '@/ui/theme'

type Field = Exclude<keyof UserSettings, 'AlertsSeenAt'>

/** An absent field counts as on, null as off. */
const isOn = (settings: UserSettings | undefined, field: Field) => [undefined, true].includes(settings?.[field])

export const NotificationsScreen = () => {
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const dispatch = useAppDispatch()
  const [load, { data: settings }] = useLazyGetUserSettingsQuery()
  const [update] = useUpdateUserSettingsMutation()
  const { save, isSaving } = useSave()
  /** Its row shows the pressed position until the settings are loaded again. */
  const [pressed, setPressed] = useState<{ label: string; isOn: boolean }>()

  useEffect(() => {
    if (isFocused) void load()
  }, [isFocused, load])

  const change = async (field: Field, value: boolean) => {
    await runQueued('settings', () =>
      sendWithCheck(
        () => update({ [field]: value }).unwrap(),
        async () => isOn(await load().unwrap(), field) === value,
      ),
    )
    const { isError } = await load()
    // Without a fresh record the cached one must still contain what was stored.
    if (isError)
      await dispatch(soicalApi.util.upsertQueryData('getUserSettings', undefined, { ...settings, [field]: value }))
  }
  const flip = async (label: string, field: Field, value: boolean) => {
    setPressed({ label, isOn: value })
    await save(() => change(field, value))
    setPressed(undefined)
  }

  const renderRow = (label: string, field: Field, note?: string) => (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text h6 style={styles.label}>
          {label}
        </Text>
        {note ? (
          <Text body_2 style={styles.note}>
            {note}
          </Text>
        ) : null}
      </View>
      <Switch
        aria-label={label}
        disabled={note !== undefined || isSaving}
        isSwitchedOn={pressed?.label === label ? pressed.isOn : isOn(settings, field)}
        onSwitch={value => void flip(label, field, value)}
      />
    </View>
  )

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Manage Notifications" />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}>
        {renderRow('All Email Notifications', 'IsAllEmailEnabled')}
        {renderRow('All Push Notifications', 'IsAllPushEnabled')}
        {renderRow('All SMS Notifications', 'IsAllPushEnabled')}
        <View style={styles.divider} />
        <Text h5 role="heading" style={styles.heading}>
          Newsletters
        </Text>
        {renderRow('Deals and Promotions', 'IsDealsAndPromotionsEnabled')}
        {renderRow('Announcements and Updates', 'IsAnnouncementsAndUpdatesEnabled')}
        <View style={styles.divider} />
        <Text h5 role="heading" style={styles.heading}>
          Bookings
        </Text>
        {renderRow(
          'Booking Confirmation Emails',
          'IsBookingConfirmationEmailsEnabled',
          'Booking confirmation emails cannot be unsubscribed.',
        )}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(16),
    minHeight: normalize(52),
    paddingVertical: normalize(8),
  },
  texts: { flex: 1 },
  label: { fontWeight: '500' },
  note: { color: colorPalette.black[500], marginTop: normalize(4) },
  divider: {
    backgroundColor: colorPalette.black[300],
    height: 1,
    marginBottom: normalize(18),
    marginHorizontal: -normalize(16),
    marginTop: normalize(10),
  },
  heading: { fontWeight: '700', marginBottom: normalize(4) },
})
