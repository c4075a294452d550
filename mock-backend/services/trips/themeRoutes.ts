/*
 * Serves a fixed list of trip themes, with the facilities and popular destinations of each. A
 * theme has no stored id: its place in the list, counted from 1, is the id that the first route
 * hands out and that themeOf turns back into a theme for the other two. Trips store this number as
 * their themeId, so moving or removing an entry would give existing trips another theme.
 */
import { Hono } from 'hono'

import type { ThemePopularDestination } from '@/services/records/places'
import type { ThemeFacility, TripTheme } from '@/services/records/trips'

import { destinationOf, fullNameOf } from '../../destinations'
import { type FacilityId, facilities } from '../../facilities'
import { refuse } from '../../frame'

/**
 * Holds references instead of display data; the routes look up the facility names and the details
 * of the cities when they answer.
 */
interface Theme {
  name: string
  /**
   * The type restricts these to known ids, so a mistyped one fails to compile.
   */
  facilities: FacilityId[]
  /**
   * Plain strings that the compiler can't check. They have to be spelled the way destinationOf
   * expects them, accents included, as in Cancún.
   */
  cities: string[]
}

/** In the order of their ids, "1" to "20". */
export const themes: Theme[] = [
  {
    name: 'Bachelor Party',
    facilities: ['5', '18', '19', '2', '20'],
    cities: ['Las Vegas', 'Austin', 'New Orleans', 'Montego Bay', 'Amsterdam'],
  },
  {
    name: 'Bachelorette Party',
    facilities: ['3', '2', '5', '18', '25'],
    cities: ['Nashville', 'Scottsdale', 'Miami', 'Charleston', 'Tulum'],
  },
  {
    name: 'Sports Team Travel',
    facilities: ['4', '7', '16', '26', '8'],
    cities: ['Orlando', 'Denver', 'San Diego', 'Chicago', 'Barcelona'],
  },
  {
    name: 'Destination Wedding',
    facilities: ['17', '10', '3', '6', '25'],
    cities: ['Santorini', 'Punta Cana', 'Honolulu', 'Florence', 'Cancún'],
  },
  {
    name: 'Religious Tours',
    facilities: ['7', '27', '6', '9', '28'],
    cities: ['Jerusalem', 'Rome', 'Kyoto', 'Paris', 'Salt Lake City'],
  },
  {
    name: 'Multi-family Vacation',
    facilities: ['11', '24', '2', '13', '12'],
    cities: ['Orlando', 'San Diego', 'Punta Cana', 'Honolulu', 'Lisbon'],
  },
  {
    name: 'Family Reunion',
    facilities: ['11', '17', '24', '2', '8'],
    cities: ['Charleston', 'San Diego', 'Chicago', 'Montego Bay', 'Toronto'],
  },
  {
    name: 'Family Adventure',
    facilities: ['11', '22', '24', '14', '8'],
    cities: ['Denver', 'Banff', 'San José', 'Salt Lake City', 'Queenstown'],
  },
  {
    name: 'Kid Friendly Vacation',
    facilities: ['12', '13', '2', '11', '7'],
    cities: ['Orlando', 'San Diego', 'Los Angeles', 'Cancún', 'London'],
  },
  {
    name: 'Class Reunion',
    facilities: ['17', '5', '6', '16', '1'],
    cities: ['Boston', 'Chicago', 'Nashville', 'New York', 'Austin'],
  },
  {
    name: 'Pro-Sports Vacation',
    facilities: ['5', '4', '8', '9', '6'],
    cities: ['Boston', 'Chicago', 'Los Angeles', 'London', 'Barcelona'],
  },
  {
    name: 'Music & Concerts (Festivals)',
    facilities: ['5', '18', '1', '28', '9'],
    cities: ['Nashville', 'Austin', 'New Orleans', 'Berlin', 'Vienna'],
  },
  {
    name: 'Theatre (Broadway etc)',
    facilities: ['6', '5', '1', '28', '27'],
    cities: ['New York', 'London', 'Chicago', 'Toronto', 'Vienna'],
  },
  {
    name: 'Romantic Getaway',
    facilities: ['3', '23', '6', '25', '7'],
    cities: ['Paris', 'Venice', 'Santorini', 'Charleston', 'Sedona'],
  },
  {
    name: 'Romantic Anniversary',
    facilities: ['3', '23', '6', '10', '25'],
    cities: ['Venice', 'Paris', 'Honolulu', 'Florence', 'Lisbon'],
  },
  {
    name: 'Class Trip',
    facilities: ['7', '26', '16', '28', '1'],
    cities: ['Washington', 'Boston', 'New York', 'London', 'Rome'],
  },
  {
    name: 'Wellness Retreat',
    facilities: ['3', '23', '4', '2', '7'],
    cities: ['Sedona', 'Scottsdale', 'Ubud', 'Tulum', 'San José'],
  },
  {
    name: 'Outdoor Adventure',
    facilities: ['22', '8', '14', '26', '24'],
    cities: ['Banff', 'Queenstown', 'Reykjavík', 'Denver', 'Seattle'],
  },
  {
    name: 'Culture Trips',
    facilities: ['7', '1', '6', '27', '28'],
    cities: ['Rome', 'Kyoto', 'Athens', 'Marrakesh', 'Edinburgh'],
  },
  {
    name: 'Spring Break Party',
    facilities: ['10', '2', '18', '5', '1'],
    cities: ['Cancún', 'Miami', 'Punta Cana', 'San Diego', 'Montego Bay'],
  },
]

/**
 * "1" gives index 0 and "20" index 19. "0", "21" and text that isn't a number lead to an index
 * without an entry, and so to the 404. A theme added to the list also needs a higher limit for
 * themeId in the changes that the trip routes accept, which stops at 20.
 */
export const themeOf = (id: string) => themes[Number(id) - 1] ?? refuse(404, 'There is no such theme.')

/**
 * Needs no backend, since the answers come from constants. The ids go out as text, although a
 * stored trip keeps its theme as a number.
 */
export const themeRoutes = () =>
  new Hono()
    .get('/themes', c =>
      c.json(themes.map(({ name }, index): TripTheme => ({ ThemeId: String(index + 1), Name: name }))),
    )
    .get('/themes/:themeId/facilities', c =>
      c.json(
        themeOf(c.req.param('themeId')).facilities.map(
          (id): ThemeFacility => ({
            FacilityId: id,
            Name: facilities[id],
          }),
        ),
      ),
    )
    .get('/themes/:themeId/destinations', c =>
      c.json(
        themeOf(c.req.param('themeId')).cities.map((city): ThemePopularDestination => {
          const destination = destinationOf(city)
          // CityName repeats the short name from the list, while Destination carries the longer
          // name built from the destination found for it.
          return { CityId: destination.cityId, CityName: city, Destination: fullNameOf(destination) }
        }),
      ),
    )
