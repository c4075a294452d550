import { format, isValid, startOfDay } from 'date-fns'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { ScreenOf } from '@/platform/screenOf'
import { useEscape } from '@/platform/useEscape'
import { readDay } from '@/services/utils/dates'
import { BirthdayField, BirthdayPicker, useBirthday } from '@/ui/forms/BirthdayFields'
import { EditFrame } from '@/ui/forms/EditFrame'
import { Icon } from '@/ui/icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { colorPalette, normalize } from '@/ui/theme'

import type { OwnProfileParams } from './ownProfileParams'
import { useKnownProfile } from './useKnownProfile'
import { useSaveProfile } from './useSaveProfile'

const startOf = (birthdate = '') => {
  const day = readDay(birthdate)
  return isValid(day) ? day : startOfDay(new Date())
}

export const EditBirthday: ScreenOf<OwnProfileParams> = ({ route }) => {
  const birthday = useBirthday(startOf(useKnownProfile(route.params.profile).birthdate))
  const { day, isTooYoung } = birthday
  const [isChoosing, setChoosing] = useState(false)
  const { save, isRunning } = useSaveProfile('birthday')
  const handleSave = () => day && void save({ birthdate: format(day, 'yyyy-MM-dd') })

  return (
    <View style={styles.screen}>
      <EditFrame
        canSave={Boolean(day) && !isTooYoung}
        isRunning={isRunning}
        onSave={handleSave}
        title=" Edit Birthday "
      >
        <BirthdayField
          birthday={birthday}
          errorText="You must be at least 18 years old."
          onPress={() => setChoosing(true)}
          pattern="MM/dd/yyyy"
        />
      </EditFrame>
      {isChoosing ? <BirthdayPanel birthday={birthday} onClose={() => setChoosing(false)} /> : null}
    </View>
  )
}

const BirthdayPanel = ({ birthday, onClose }: { birthday: ReturnType<typeof useBirthday>; onClose: () => void }) => {
  const { bottom } = useSafeAreaInsets()
  useClosedByBack(onClose)
  useEscape(onClose)
  return (
    <View style={[styles.panel, { paddingBottom: bottom + normalize(16) }]}>
      <View style={styles.close}>
        <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(18)} />
      </View>
      <BirthdayPicker birthday={birthday} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  panel: {
    backgroundColor: colorPalette.white,
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    bottom: 0,
    left: 0,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(14),
    position: 'absolute',
    right: 0,
  },
  close: { alignSelf: 'flex-start' },
})
