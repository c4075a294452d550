import type { ReviewPageProps } from './reviewPageTypes'

/** An iframe reports neither failed loads nor its content's height, so browsers get a link. */
export const ReviewPage = ({ title, children }: ReviewPageProps) => (
  <>
    {title}
    {children}
  </>
)
