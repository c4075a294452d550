/*
 * Supplies the fixed pictures and texts that explain Circles and passes them to the shared
 * ExplainerSheet. Nothing here decides when the sheet appears: the parent holds the ref, which
 * goes straight through to ExplainerSheet, and presents it from there. The component has no state
 * of its own.
 */
import together from '@assets/pictures/CircleCreatedModalImg.webp'
import groups from '@assets/pictures/GettingStarted1.webp'
import votes from '@assets/pictures/GettingStarted3.webp'
import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { isAndroid } from '@/services/utils/device'
import { ExplainerSheet } from '@/ui/sheets/ExplainerSheet'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * Kept outside the component, so the array is the same object on each render. The pages are passed
 * on in this order.
 */
const pages = [
  {
    picture: groups,
    title: 'A Circle for every group',
    text: 'Family, college buddies, the ones you ski with: gather the people you travel with, and make as many Circles as you like.',
  },
  {
    picture: votes,
    title: 'Plan it together',
    text: 'Link a trip to your Circle. Everybody adds to the wishlist and votes, and the best ideas go into the group plan.',
  },
  {
    picture: together,
    title: 'Everyone stays in the loop',
    text: "Invite people from your contacts. They see the Circle's trips, and alerts tell them what is new.",
  },
]

export const HowCirclesWorkSheet = ({ ref }: { ref?: Ref<SheetRef> }) => (
  <ExplainerSheet
    buttonText="Back To Circle"
    color={colorPalette.navyBlue[1000]}
    label="How Wenlow Circles work"
    pages={pages}
    positions={{ dots: normalize(isAndroid ? 100 : 108) }}
    ref={ref}
  />
)
