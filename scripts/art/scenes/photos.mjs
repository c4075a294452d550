// What the local backend shows as photos of hotels, rooms, places, cars and people: each composed anew from its number.
import { chance, ink, move, times } from '../vocabulary/paint.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { air, moods } from '../vocabulary/sky.mjs'
import { car } from '../vocabulary/things.mjs'
import { activities } from './photos/activities.mjs'
import { alpine } from './photos/alpine.mjs'
import { h, heaven, hours, LOWER, turned, w } from './photos/frame.mjs'
import { hotels, houses } from './photos/hotels.mjs'
import { leisure } from './photos/leisure.mjs'
import { outlooks } from './photos/outlook.mjs'
import { places } from './photos/places.mjs'
import { bath, familyRoom, room } from './photos/rooms.mjs'
import { seaside } from './photos/seaside.mjs'
import { towns } from './photos/towns.mjs'
import { urban } from './photos/urban.mjs'
import { scenes as themes } from './themes.mjs'

// The local backend's fleet picks from them by number.
const cars = [
  [ink.cyan, 'hatch'],
  [ink.orange, 'suv'],
  ['#f4f6f8', 'sedan'],
  [ink.amber, 'open'],
  ['#1e4b95', 'van'],
  [ink.coral, 'hatch'],
  ['#3a4458', 'suv'],
  ['#2f8f6b', 'suv'],
  ['#c9d2da', 'open'],
  ['#8a2440', 'van'],
]

const photo = (name, draw, more) => ({
  name,
  size: [w, h],
  scale: 1.6667,
  quality: 74,
  folder: 'mock-backend/photos',
  draw,
  ...more,
})
const numbered = (stem, count, draw, more) =>
  times(count, index => photo(`${stem}-${String(index + 1).padStart(2, '0')}`, draw(index), more))

const circles = [
  'Bachelor-party',
  'Family-Reunion',
  'Spring-break-party',
  'Outdoor-adventure',
  'Class-reunion',
  'Sports-team-travel',
  'Culture-trips',
  'Bachelorette-party',
]

// Every building is drawn at four hours. Those of one landscape begin at different ones, to differ by their light too.
const HOURS = 4
const more = { ...alpine, ...urban, ...seaside, ...towns }
const firstHours = {
  ...{ castle: 0, lakeLodge: 1, inn: 2, terraces: 3, cabins: 5 },
  ...{ spire: 5, sail: 0, brownstone: 1, bow: 3 },
  ...{ neon: 2, thatch: 4, bay: 5, surf: 1 },
  ...{ quay: 3, loggia: 4, gables: 1, rotunda: 2, porch: 3, motorLodge: 4 },
}

export const pictures = [
  ...numbered('hotel', hotels.length * HOURS, index => () => {
    const luck = chance(index * 13 + 5)
    const mood = moods[hours[(index + Math.floor(index / 6)) % 6]]
    return [
      turned(Math.floor(index / 6) % 2, heaven(mood, luck), hotels[index % 6](mood, luck)),
      air(w, h, mood, 240, 120, 0.16),
    ]
  }),
  ...Object.entries({ ...houses, ...more }).flatMap(([name, draw], order) =>
    numbered(`hotel-${name}`, HOURS, index => () => {
      const luck = chance(index * 17 + order * 5 + 3)
      const mood = moods[hours[(index + (firstHours[name] ?? order * 2)) % 6]]
      return [turned(index % 2, heaven(mood, luck), draw(mood, luck)), air(w, h, mood, 240, 120, 0.16)]
    }),
  ),
  // Twelve by the sea, the same in a town, and the same in the mountains.
  ...numbered('room', 36, index => () => room(index % 12, outlooks[Math.floor(index / 12)])),
  ...numbered('room-family', 6, index => () => familyRoom(index % 2, outlooks[Math.floor(index / 2)])),
  ...numbered('bath', 6, index => () => bath(index % 2, outlooks[Math.floor(index / 2)])),
  ...numbered('leisure', 36, number => () => {
    const index = number % 12
    const mood = moods[hours[(index * 2 + Math.floor(index / 3)) % 6]]
    const scene = leisure[index % 6](mood, chance(index * 19 + 2), outlooks[Math.floor(number / 12)])
    return [turned(index > 5, scene), air(w, h, mood, 240, 140, 0.14)]
  }),
  ...numbered('place', 24, index => () => {
    const mood = moods[hours[(index + Math.floor(index / 8) * 2) % 6]]
    return [
      turned(Math.floor(index / 8) % 2, places[index % 8](mood, chance(index * 23 + 9))),
      air(w, h, mood, 240, 130, 0.16),
    ]
  }),
  ...Object.entries(activities).flatMap(([name, draw], order) =>
    numbered(
      `activity-${name}`,
      2,
      index => () => {
        const mood = moods[hours[(order + index * 3) % 5]]
        const scene = draw(mood, chance(order * 29 + index * 11 + 4))
        return [turned(index, move(0, -LOWER, 1, scene)), air(w, h - LOWER, mood, 240, 100, 0.14)]
      },
      { size: [w, h - LOWER] },
    ),
  ),
  // Cut out, the way rental companies show them.
  ...numbered(
    'car',
    cars.length,
    index => () => {
      const [colour, shape] = cars[index]
      return car(172, 186, 304, colour, { shape, roof: index === 1 || index === 7, fade: 0.01 })
    },
    { size: [345, 212], scale: 2 },
  ),
  ...numbered('person', faces.length, index => () => portrait(faces[index]), {
    size: [200, 200],
    scale: 1.28,
    quality: 82,
  }),
  ...times(8, index => photo(`circle-0${index + 1}`, () => themes[circles[index]](w, h), { quality: 66 })),
]
