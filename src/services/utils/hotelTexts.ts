type Description = { Title?: string | null; Paragraph?: string | null }
type Descriptions = Description[] | null | undefined

/** A room's text without its last word. */
export const extractRoomType = (room: string) => room.slice(0, Math.max(0, room.lastIndexOf(' ')))

export const getReviewTextforhotels = (rating: number) => {
  if (rating >= 4.5) return 'Excellent'
  if (rating >= 4) return 'Very Good'
  if (rating >= 3) return 'Good'
  return rating >= 2 ? 'Fair' : 'Poor'
}

const titled = (descriptions: Descriptions, title: string) => descriptions?.find(({ Title }) => Title === title)

export const findFirstParagraphWithTwoSentences = (descriptions: Descriptions) =>
  descriptions?.find(({ Paragraph }) => Paragraph?.includes('.'))?.Paragraph ?? ''

export const getHotelShortDescription = (descriptions: Descriptions) =>
  titled(descriptions, 'ShortDescription')?.Paragraph?.replace('|ShortDescription', '') ??
  findFirstParagraphWithTwoSentences(descriptions)

export const getHotelDescriptionWithoutTitle = (descriptions: Descriptions) =>
  (descriptions ?? [])
    .filter(({ Title }) => !Title)
    .map(({ Paragraph }) => Paragraph ?? '')
    .join('\n')

export const getHotelFullDescription = (descriptions: Descriptions) =>
  titled(descriptions, 'FullDescription')?.Paragraph ?? getHotelDescriptionWithoutTitle(descriptions)

export const getHotelCheckInInstructions = <Entry extends Description>(descriptions: Entry[] | null | undefined) =>
  (descriptions ?? []).filter(({ Title }) => Title === 'checkin instructions')

const FREE_UNTIL = 'Free cancellation up until'

/** End of free cancellation, or "". */
export const getFreeRefundablePolicy = (policies: string[] | null | undefined) =>
  policies?.find(policy => policy.includes(FREE_UNTIL))?.replace(FREE_UNTIL, 'Fully refundable before') ?? ''
