import type { Ref } from 'react'

import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { InfoSheet } from './InfoSheet'

const lines = [
  'You can save any Stays to a Trip Wishlist using the heart icon.',
  'You can see all items saved to your Trip Wishlist when you view the details of that trip.',
  'You can invite your Circle to vote on and share their reactions to the Stays to help make your final selection(s).',
  'Once selected, finish booking your trip itinerary which you can also share with your Circle, and pack your bags!',
]

export const TripWishlistInfoSheet = ({ ref }: { ref?: Ref<SheetRef> }) => (
  <InfoSheet lines={lines} ref={ref} title="How Trip Wishlists Work" />
)
