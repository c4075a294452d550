/*
 * Lets the user set how many of each optional extra to request and stores the choice on Apply. The
 * extras on offer come from the snapshot of useChosenCar, while the earlier choice is read live
 * from the store. Edits stay in local state, as counts by extra code, so going back without Apply
 * discards them.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { setSelectedEquipments } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { useChosenCar } from '../checkout/useChosenCar'
import { CarItemCounter } from './CarItemCounter'
import { chosenEquipment, countsOf, isSameChoice, offeredEquipment } from './equipment'

export const CarOptionalEquipment: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const stored = useAppSelector(({ cars }) => cars.selectedEquipments)
  const { car, quoting } = useChosenCar()
  // Part of the quote, which may not have loaded.
  const { Equipments } = car as Partial<typeof car>
  // Equipments is still checked on its own below: when it is missing, the quote has not loaded and
  // a retry is offered, whereas a loaded quote with nothing on offer gets the plain text.
  const offered = offeredEquipment(Equipments)
  const storedCounts = countsOf(stored, offered)
  const [changed, setChanged] = useState({ from: stored, counts: storedCounts })
  // Edits count only while the store holds the same selectedEquipments object they started from.
  // If that is replaced, the counts fall back to the stored ones at once. For example, an extra
  // raised from 1 to 2 here shows 0 if the store then changes to a choice without it.
  const counts = changed.from === stored ? changed.counts : storedCounts

  // The store is updated before going back, so CarDetails, which subscribes to the selection,
  // lists the new extras on return.
  const apply = () => {
    dispatch(setSelectedEquipments(chosenEquipment(counts, offered)))
    goBack()
  }

  // Apply is enabled only for a real difference from the stored choice: raising a count from 1 to
  // 2 enables it, and lowering it to 1 again disables it.
  return (
    <View style={styles.page}>
      <HeaderStack headerName="Optional Equipment" />
      <ScrollView contentContainerStyle={styles.list}>
        {Equipments ? null : <NotLoaded {...quoting} title="The optional equipment couldn't be loaded" />}
        {Equipments && !offered.length ? (
          <Text h6_1 style={styles.empty}>
            There is no optional equipment for this car.
          </Text>
        ) : null}
        {offered.map(extra => (
          <CarItemCounter
            count={counts[extra.Code] ?? 0}
            extra={extra}
            key={extra.Code}
            onChange={count => setChanged({ from: stored, counts: { ...counts, [extra.Code]: count } })}
          />
        ))}
      </ScrollView>
      <ScreenFooter style={styles.footer}>
        <Text body_2 style={styles.note}>
          {'Rates for optional equipment are\ncalculated and paid locally at time of pick-up.'}
        </Text>
        <Button disabled={isSameChoice(counts, storedCounts)} fullWidth onPress={apply} text="Apply" />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  // Keeps the last counter clear of the floating menu button.
  list: { gap: normalize(20), padding: normalize(16), paddingBottom: normalize(76) },
  empty: { color: colorPalette.black[500], padding: normalize(32), textAlign: 'center' },
  footer: { gap: normalize(8) },
  note: { textAlign: 'center' },
})
