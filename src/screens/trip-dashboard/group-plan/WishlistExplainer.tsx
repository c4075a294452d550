/*
 * Explains Wishlists in a few illustrated pages, which are handed with their texts and control
 * positions to the shared ExplainerSheet.
 */
import choose from '@assets/pictures/Wishlist-choose.webp'
import compare from '@assets/pictures/Wishlist-compare.webp'
import save from '@assets/pictures/Wishlist-save.webp'
import vote from '@assets/pictures/Wishlist-vote.webp'
import type { Ref } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { ExplainerSheet } from '@/ui/sheets/ExplainerSheet'
import { normalize } from '@/ui/theme'

/**
 * Shown in this order, which follows the course of a vote. Defined outside the component, so the
 * array stays the same across renders.
 */
const pages = [
  {
    picture: save,
    title: 'Save what you love',
    text: 'Your Trip Planner looks for places to stay and saves the best ones to the Wishlist.',
  },
  {
    picture: vote,
    title: 'Vote with your Circle',
    text: 'Everybody says what they think of each stay, and shares their reactions.',
  },
  {
    picture: compare,
    title: 'See your favorites',
    text: 'The stay with the most likes is your current top choice. Press the votes of a stay to see who likes it.',
  },
  {
    picture: choose,
    title: 'Choose the winner',
    text: 'Once everybody has voted, your planner saves the winning stay to the Group Plan, where everyone can book it.',
  },
]

/**
 * The ref goes straight through to the sheet, so the parent opens it and no state is kept here.
 */
export const WishlistExplainer = ({ ref }: { ref?: Ref<SheetRef> }) => {
  // With a top inset of 47, the close button sits at 47 plus normalize(16), clear of the status
  // bar. The other two positions don't depend on the inset.
  const { top } = useSafeAreaInsets()
  return (
    <ExplainerSheet
      buttonText="Back to Wishlist"
      label="How Wishlists work"
      pages={pages}
      positions={{ close: top + normalize(16), dots: normalize(85), button: normalize(28) }}
      ref={ref}
    />
  )
}
