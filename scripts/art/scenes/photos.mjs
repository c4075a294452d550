// What the local backend shows as photos of hotels, rooms, places, cars and people: each composed anew from its number.
import { chance, down, ink, mix, rect, stroke, times } from '../vocabulary/paint.mjs'
import { air, moods } from '../vocabulary/sky.mjs'
import { layers, mountains, sea } from '../vocabulary/land.mjs'
import { faces, portrait } from '../vocabulary/portrait.mjs'
import { car } from '../vocabulary/things.mjs'
import { h, heaven, hours, turned, w } from './photos/frame.mjs'
import { hotels } from './photos/hotels.mjs'
import { leisure } from './photos/leisure.mjs'
import { places } from './photos/places.mjs'
import { room } from './photos/rooms.mjs'
import { scenes as themes } from './themes.mjs'

const carColours = [
  ink.cyan,
  ink.orange,
  '#f4f6f8',
  ink.amber,
  '#1e4b95',
  ink.coral,
  '#3a4458',
  '#2f8f6b',
  '#c9d2da',
  '#8a2440',
]

const photo = (name, draw, more) => ({
  name,
  size: [w, h],
  scale: 1.6667,
  quality: 74,
  folder: 'backend/photos',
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

export const pictures = [
  ...numbered('hotel', 24, index => () => {
    const luck = chance(index * 13 + 5)
    const mood = moods[hours[(index + Math.floor(index / 6)) % 6]]
    return [
      turned(Math.floor(index / 6) % 2, heaven(mood, luck), hotels[index % 6](mood, luck)),
      air(w, h, mood, 240, 120, 0.16),
    ]
  }),
  ...numbered('room', 12, room),
  ...numbered('leisure', 12, index => () => {
    const mood = moods[hours[(index * 2 + Math.floor(index / 3)) % 6]]
    return [
      turned(index > 5, leisure[index % 6](mood, chance(index * 19 + 2))),
      air(w, h, mood, 240, 140, 0.14),
    ]
  }),
  ...numbered('place', 24, index => () => {
    const mood = moods[hours[(index + Math.floor(index / 8) * 2) % 6]]
    return [
      turned(Math.floor(index / 8) % 2, places[index % 8](mood, chance(index * 23 + 9))),
      air(w, h, mood, 240, 130, 0.16),
    ]
  }),
  ...numbered('car', 10, index => () => {
    const luck = chance(index * 29 + 4)
    const mood = moods[hours[index % 5]]
    return [
      heaven(mood, luck),
      index % 2
        ? mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.25), mood.haze, index + 3)
        : [
            layers(w, 200, 8, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, index + 3),
            sea(w, 214, 270, mood, { sunX: 240 }),
          ],
      rect(0, 246, w, 120, down(mix('#b9c3c4', mood.shade, 0.12), mix('#56697c', mood.shade, 0.3))),
      rect(0, 242, w, 6, '#fff6e4', { opacity: 0.8 }),
      stroke('M0 340H480', '#ffffff', 3.4, { 'stroke-dasharray': '40 30', opacity: 0.65 }),
      car(240, 322, 340, carColours[index], {
        shape: ['sedan', 'suv', 'hatch', 'open', 'van'][index % 5],
        roof: index === 1 || index === 7,
        lamps: mood === moods.dusk,
      }),
      air(w, h, mood, 240, 130, 0.14),
    ]
  }),
  ...numbered('person', 12, index => () => portrait(faces[index]), {
    size: [200, 200],
    scale: 1.28,
    quality: 82,
  }),
  ...times(8, index => photo(`circle-0${index + 1}`, () => themes[circles[index]](w, h), { quality: 66 })),
]
