// What all sample photos share: their size, the hours they are taken at and the sky over them.
import { circle, glow, group } from '../../vocabulary/paint.mjs'
import { cloud, moods, moon, sky, stars, sun } from '../../vocabulary/sky.mjs'

export const [w, h] = [480, 360]
export const hours = ['golden', 'day', 'dusk', 'morning', 'rose', 'night']
// The sun stands where the hour has it: high by day, near the horizon when the sky is red.
export const heaven = (
  mood,
  luck,
  sunX = luck.between(70, 410),
  sunY = mood === moods.day || mood === moods.morning ? luck.between(64, 110) : luck.between(140, 176),
) => [
  sky(w, 280, mood),
  mood === moods.night && [stars(w, 170, luck.whole(1, 90), 55), moon(sunX, 66, 15)],
  mood !== moods.night && sun(sunX, sunY, luck.between(17, 25), mood, 8),
  cloud(luck.between(40, 200), luck.between(70, 120), luck.between(120, 190), mood.cloud, luck.whole(1, 50), 0.7),
  cloud(luck.between(260, 440), luck.between(60, 140), luck.between(100, 180), mood.cloud, luck.whole(1, 50), 0.55),
]

// The same corner seen the other way round is another photo.
export const turned = (mirrored, ...content) =>
  mirrored ? group({ transform: `translate(${w} 0) scale(-1 1)` }, content) : content

export const halo = (x, y, r, colour = '#ffc766') => circle(x, y, r, glow([0, colour, 0.45], [1, colour, 0]))
