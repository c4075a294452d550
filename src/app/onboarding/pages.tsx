import circles from '@assets/pictures/GettingStarted1.webp'
import themes from '@assets/pictures/GettingStarted2.webp'
import votes from '@assets/pictures/GettingStarted3.webp'

import { OnboardingPage } from './OnboardingPage'

export const Page1 = () => (
  <OnboardingPage
    picture={circles}
    title="Wenlow Circles are groups of people you want to travel with"
    description="You can create as many Circles as you want and create trip wishlists and book trips with them."
  />
)

export const Page2 = () => (
  <OnboardingPage
    picture={themes}
    title="Explore travel destinations by experience based themes"
    description="Dream up your next trip together browsing themes around the experiences you want to share and adding them to your Circles wishlist to vote on."
  />
)

export const Page3 = () => (
  <OnboardingPage
    picture={votes}
    title="Share reactions on the wishlist to vote for your favorite trip options and book!"
    description="Everyone in your Circle gets to share how they feel about the wishlist options for your trip. Then you can select a winner and book it!"
  />
)
