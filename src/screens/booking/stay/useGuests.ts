import { useEffect, useState } from 'react'

import { usePostTravelersMutation } from '@/services/api/bookingApi'
import { useProfile } from '@/services/contexts/useProfile'
import type { FullBookingReply } from '@/services/records/bookings'
import type { SearchRoom } from '@/services/records/hotels'
import { useAppDispatch } from '@/services/store/hooks'
import { initEmailPhone } from '@/services/store/staysSlice'

import { type Guest, type GuestField, guestsOf, isCompleteGuest, travelersOf, withSavedNames } from './guests'

type Edits = Partial<Record<GuestField, string>>[]

/** The guests of a booked stay. Edits are kept apart, so that a late profile doesn't overwrite them. */
export const useGuests = (
  bookingId: string,
  rooms: SearchRoom[] | undefined,
  travelers: FullBookingReply['travelers'],
) => {
  const { userProfile } = useProfile()
  const { firstName, lastName, email, phoneNumber } = userProfile
  const dispatch = useAppDispatch()
  const [postTravelers] = usePostTravelersMutation()
  const [edits, setEdits] = useState<Edits>([])
  const [isTouched, setTouched] = useState(false)

  const guests =
    rooms &&
    withSavedNames(guestsOf(rooms, userProfile), travelers).map(
      (guest, index): Guest => ({ ...guest, ...edits[index] }),
    )

  useEffect(() => {
    if (!email && !phoneNumber) return
    const [lead] = guestsOf([{ AdultsCount: 1 }], { firstName, lastName, email, phoneNumber })
    const { GivenName, Surname, Email, Phone } = lead!
    dispatch(initEmailPhone({ GivenName, Surname, Email, Phone }))
  }, [dispatch, firstName, lastName, email, phoneNumber])

  return {
    guests,
    isComplete: guests?.every(isCompleteGuest) ?? false,
    /** Messages show from the first edit on. */
    isTouched,
    touch: () => setTouched(true),
    change: (position: number, field: GuestField, value: string, onlyIfEmpty = false) => {
      setTouched(true)
      setEdits(known => {
        if (onlyIfEmpty && known[position]?.[field]) return known
        return Object.assign([...known], { [position]: { ...known[position], [field]: value } })
      })
    },
    /** Rejects when the request fails, so that no payment starts without guests. */
    saveGuests: () => postTravelers({ bookingId, body: travelersOf(guests ?? []) }).unwrap(),
  }
}
