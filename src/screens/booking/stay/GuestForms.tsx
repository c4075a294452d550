import { subYears } from 'date-fns'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { BirthDateSheet } from '../BirthDateSheet'
import { checkoutStyles } from '../checkoutStyles'
import { GuestForm } from './GuestForm'
import { type Guest, isChild } from './guests'
import { RoomHeader } from './RoomHeader'
import type { useGuests } from './useGuests'

type Props = Pick<ReturnType<typeof useGuests>, 'guests' | 'isTouched' | 'touch' | 'change'>

const NO_GUEST = -1

/** "Guest 2": the second adult, or the second child, of a room. */
const nameInRoom = (guests: Guest[], position: number) => {
  const { Type, AdditionalInfo } = guests[position]!
  const before = guests
    .slice(0, position)
    .filter(guest => guest.Type === Type && guest.AdditionalInfo.roomIndex === AdditionalInfo.roomIndex)
  return `Guest ${before.length + 1}`
}

const getDate18YearsAgo = () => subYears(new Date(), 18)

/** Limits of a guest's birth date, and the day on which the picker opens. */
const birthDatesOf = (guest: Guest | undefined) => {
  const adultSince = getDate18YearsAgo()
  const [earliest, latest] = guest && isChild(guest) ? [adultSince, new Date()] : [undefined, adultSince]
  return { earliest, latest, start: latest }
}

export const GuestForms = ({ guests = [], isTouched, touch, change }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const [pickerGuest, setPickerGuest] = useState(NO_GUEST)
  return (
    <View style={[checkoutStyles.section, styles.guests]}>
      <Text h4 role="heading" style={checkoutStyles.heading}>
        Who&apos;s checking in?
      </Text>
      {guests.map((guest, position) => (
        <View key={position}>
          <RoomHeader
            IsAdults={guest.Type}
            KidsAge={guest.AdditionalInfo.Age}
            roomIndex={guest.AdditionalInfo.roomIndex}
            roomName={nameInRoom(guests, position)}
          />
          <GuestForm
            guest={guest}
            onBirthDatePress={() => {
              touch()
              setPickerGuest(position)
              sheet.current?.present()
            }}
            onChange={(...edit) => change(position, ...edit)}
            showsMistakes={isTouched}
          />
        </View>
      ))}
      <BirthDateSheet
        {...birthDatesOf(guests[pickerGuest])}
        onCancel={() => sheet.current?.dismiss()}
        onConfirm={birthDate => {
          change(pickerGuest, 'BirthDate', birthDate)
          sheet.current?.dismiss()
        }}
        ref={sheet}
      />
    </View>
  )
}

const styles = StyleSheet.create({ guests: { gap: normalize(20) } })
