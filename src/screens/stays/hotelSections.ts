import type { HotelDescription } from '@/services/records/hotels'

// Suppliers use two titles for the same section.
const sections: [header: string, ...titles: string[]][] = [
  ['Hotel Location', 'LocationDescription', 'location'],
  ['Hotel Amenities', 'AmenityDescription', 'amenities'],
  ['Recreation Facilities', 'RecreationDescription'],
  ['Dining', 'DiningDescription', 'dining'],
  ['Whats more!!', 'WhatToExpectDescription'],
  ['Rooms', 'RoomsDescription', 'rooms'],
  ['Payment Information', 'FeeDescription'],
  ['Business Amenities', 'business amenities'],
  ['CheckIn Information', 'checkin instructions'],
  ['Additional instructions', 'checkin special instructions'],
  ['Know More', 'know before you go'],
]

// A paragraph after the last point of a list would continue it.
const join = (paragraphs: string[]) => paragraphs.join(paragraphs.some(text => /^• /m.test(text)) ? '\n' : ' ')

/** Groups a hotel's titled descriptions by section header. */
export const hotelSections = (descriptions: Partial<HotelDescription>[]) =>
  sections
    .map(([header, ...titles]) => ({
      header,
      text: join(
        descriptions.filter(({ Title = '' }) => titles.includes(Title)).map(({ Paragraph = '' }) => Paragraph),
      ),
    }))
    .filter(({ text }) => text)
