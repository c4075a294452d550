/*
 * Supplies the pictures and texts of the group plan's explanation to a shared sheet, which does
 * the showing.
 */
import book from '@assets/pictures/GroupPlan-book.webp'
import onePlace from '@assets/pictures/GroupPlan-one-place.webp'
import ready from '@assets/pictures/GroupPlan-ready.webp'
import save from '@assets/pictures/GroupPlan-save.webp'
import together from '@assets/pictures/GroupPlan-together.webp'
import type { Ref } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { ExplainerSheet } from '@/ui/sheets/ExplainerSheet'

/**
 * The order here is the order handed to the sheet: what the plan is, how it is made, when it is
 * ready, then booking. Kept outside the component, so each render passes the same array.
 */
const pages = [
  {
    picture: onePlace,
    title: 'One place for the whole plan',
    text: 'Here are the stays, flights, activities and cars that your Trip Planner has chosen for the group.',
  },
  {
    picture: save,
    title: 'Made of your votes',
    text: 'Your planner saves the winning stays from the Wishlist, and adds the best flights, activities and cars.',
  },
  {
    picture: ready,
    title: "Hear when it's ready",
    text: 'When the plan is ready, your planner tells all travelers at once.',
  },
  {
    picture: book,
    title: 'Book one item, or all',
    text: 'Select what you need and purchase it together. You can look for other options of each item, too.',
  },
  {
    picture: together,
    title: 'Travel together',
    text: 'See what the others have booked for the trip, and join them.',
  },
]

/**
 * The ref arrives as a plain prop and goes on to the sheet, so the parent holding it can open the
 * explanation.
 */
export const GroupPlanExplainer = ({ ref }: { ref?: Ref<SheetRef> }) => (
  <ExplainerSheet buttonText="Back to Group Plan" label="How Group Plans work" pages={pages} ref={ref} />
)
