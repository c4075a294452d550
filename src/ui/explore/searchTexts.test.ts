import { type HeaderSearch, renderDestinationText, searchSummary } from './searchTexts'

const stay = (CheckInDate?: string, CheckOutDate?: string, ...Rooms: HeaderSearch['Rooms'] & object) => ({
  CheckInDate,
  CheckOutDate,
  Rooms,
})

test.each<[HeaderSearch | undefined, string]>([
  [undefined, 'Any week • Add Traveler(s)'],
  [stay('2027-01-05'), 'Any week • Add Traveler(s)'],
  [stay('2027-01-05', '2027-01-09', { AdultsCount: 1 }), 'Jan 05 - 09 • 1 Adult'],
  [
    stay('2027-01-30', '2027-02-02', { AdultsCount: 2, KidsAges: [3] }, { AdultsCount: 1, KidsAges: [9] }),
    'Jan 30 - Feb 02 • 3 Adults • 2 Children',
  ],
  [stay('2027-01-05T00:00:00.000Z', 'nonsense', { AdultsCount: 2, KidsAges: [3] }), 'Any week • 2 Adults • 1 Child'],
  [
    { date: { from: '2027-01-05', to: '2027-01-09' }, time: { startTime: '10:00 AM', endTime: '6:30 PM' } },
    'Jan 05, 10:00 AM - Jan 09, 6:30 PM ',
  ],
])('sums up a search', (search, expected) => expect(searchSummary(search)).toBe(expected))

test('names the place that is searched', () => {
  const search = { pickUp: 'Oslo Airport', Destination: { Destination: 'Paris, France' } }
  expect(renderDestinationText(search, 'Rue de Rivoli 1')).toBe('Rue de Rivoli 1')
  expect(renderDestinationText(search, '')).toBe('Oslo Airport')
  expect(renderDestinationText({ ...search, pickUp: '' })).toBe('Paris, France')
  expect(renderDestinationText()).toBe('Stays, flights and more')
})
