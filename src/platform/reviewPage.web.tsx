import type { ReviewPageProps } from './reviewPageTypes'

/** A frame would hide from the app whether the page has loaded, and how tall it is. */
export const ReviewPage = ({ title, children }: ReviewPageProps) => (
  <>
    {title}
    {children}
  </>
)
