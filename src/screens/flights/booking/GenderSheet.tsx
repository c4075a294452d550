import { type Ref, useImperativeHandle, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

type Props = { ref: Ref<SheetRef>; value: string | undefined; onChoose: (gender: string) => void }

const genders = ['Male', 'Female']
const height = SCREEN_HEIGHT * (SCREEN_HEIGHT > 800 ? 0.35 : 0.43)

export const GenderSheet = ({ ref, value, onChoose }: Props) => {
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])
  return (
    <BottomSheetModal accessibilityLabel="Gender" closeLeft ref={sheet} snapPoints={[height]} withCloseButton>
      <Text h5 role="heading" style={styles.title}>
        Gender
      </Text>
      <View aria-label="Gender" role="radiogroup">
        {genders.map(gender => (
          <Pressable
            aria-checked={gender === value}
            key={gender}
            onPress={() => {
              onChoose(gender)
              sheet.current?.close()
            }}
            role="radio"
            style={styles.row}
          >
            <Text h6>{gender}</Text>
            <Icon
              color={gender === value ? colorPalette.cyan[900] : colorPalette.black[400]}
              name={gender === value ? 'RadioChecked' : 'RadioButton'}
              size={normalize(24)}
            />
          </Pressable>
        ))}
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  title: { fontWeight: '700', marginBottom: normalize(12), textAlign: 'center' },
  row: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: normalize(18),
    paddingVertical: normalize(16),
  },
})
