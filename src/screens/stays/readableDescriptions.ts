import type { HotelDescription } from '@/services/records/hotels'
import { plainText } from '@/services/utils/markup'

const HTML = /<\/?[a-z][^<>]*>|&#?\w+;/i

/** Some suppliers send HTML. Plain paragraphs keep their line breaks. */
export const readableDescriptions = (descriptions: HotelDescription[]) =>
  descriptions.map(description =>
    HTML.test(description.Paragraph) ? { ...description, Paragraph: plainText(description.Paragraph) } : description,
  )
