// What hotels of all styles are built of.
import { down, ellipse, fade, ink, mix, path, rect, slanted, stroke, times } from '../../vocabulary/paint.mjs'
import { moods } from '../../vocabulary/sky.mjs'
import { h, halo, w } from './frame.mjs'

export const pool = (x, y, width, height, mood) => [
  ellipse(x, y + 5, width * 0.52, height * 0.54, '#fff1dc'),
  ellipse(x, y + 5, width * 0.52, height * 0.54, fade('#7a4a62', 0.05, 0.4)),
  ellipse(x, y, width * 0.5, height * 0.5, down('#9fe8e6', '#1fb0bf', '#047f97')),
  times(9, index =>
    ellipse(
      x + (index - 4) * width * 0.085,
      y - height * 0.2 + (index % 3) * height * 0.2,
      width * 0.06,
      1.3,
      mood.sun,
      { opacity: 0.6 },
    ),
  ),
]

/** What a wall or a roof of this colour looks like then. */
export const atHour = (colour, mood) => mix(colour, mood.shade, mood === moods.night ? 0.45 : 0.1)

// Slabs with balconies; the glass takes the colour of the hour.
export const block = (x, y, width, height, wall, mood, luck, floors = Math.round(height / 22)) => {
  const tone = atHour(wall, mood)
  const step = height / floors
  return [
    rect(x, y - height, width, height, sunlit(tone, mood)),
    rect(x - 5, y - height - 6, width + 10, 8, mix(tone, '#ffffff', 0.35), { rx: 2 }),
    times(floors, floor => {
      const top = y - height + floor * step + step * 0.16
      const bays = Math.max(3, Math.round(width / 30))
      return [
        times(bays, bay =>
          rect(
            x + (bay + 0.14) * (width / bays),
            top,
            (width / bays) * 0.72,
            step * 0.62,
            luck.maybe(mood === moods.night || mood === moods.dusk ? 0.7 : 0.35)
              ? down('#fff0c0', '#ffc566')
              : down(mood.sky[1], mood.sky[2]),
            { rx: 1.5 },
          ),
        ),
        rect(x - 3, top + step * 0.5, width + 6, step * 0.14, mix(tone, '#ffffff', 0.5)),
        rect(x - 3, top + step * 0.64, width + 6, step * 0.08, mood.shade, { opacity: 0.18 }),
      ]
    }),
    rect(x + width * 0.86, y - height, width * 0.14, height, mood.shade, { opacity: 0.16 }),
  ]
}
/** A wall that the light comes along. */
export const sunlit = (tone, mood) => slanted(mix(tone, mood.light, 0.35), tone, mix(tone, mood.shade, 0.2))

export const entrance = (x, y, width, mood) => [
  rect(x - width / 2, y - 34, width, 34, down('#fff3c9', '#ffc05e')),
  times(4, index => rect(x - width / 2 + (index * width) / 3 - 1, y - 34, 2, 34, mood.shade, { opacity: 0.5 })),
  path(`M${x - width * 0.7} ${y - 36}H${x + width * 0.7}L${x + width * 0.62} ${y - 44}H${x - width * 0.62}z`, ink.cyan),
  halo(x, y - 14, width),
]
export const cobbles = (mood, y) => [
  rect(0, y, w, h - y + 4, down(mix('#e9c9a0', mood.shade, 0.15), mix('#a87a6a', mood.shade, 0.35))),
  times(7, row => stroke(`M0 ${y + 6 + row * row * 1.5}H480`, '#7a4a52', 1, { opacity: 0.16 })),
]

/** How many windows have a light on. */
export const awake = mood => (mood === moods.night || mood === moods.dusk ? 0.7 : 0.35)

export const glassOf = (mood, luck) =>
  luck.maybe(awake(mood)) ? down('#fff0c0', '#ffc566') : down(mood.sky[1], mood.sky[2])

export const arch = (x, y, width, height, fill) =>
  path(`M${x} ${y}v${-height + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${y}z`, fill)

export const shuttered = (x, y, size, shutters, mood, luck) => [
  rect(x, y, size * 0.6, size, glassOf(mood, luck), { rx: 1.5 }),
  stroke(`M${x + size * 0.3} ${y}v${size}`, '#fffaf0', 1.4),
  [x - size * 0.34, x + size * 0.62].map(left => rect(left, y, size * 0.32, size, shutters, { rx: 1 })),
  rect(x - size * 0.1, y + size, size * 0.8, 4, '#7a4438'),
  times(4, index =>
    ellipse(x + size * 0.06 + index * size * 0.16, y + size - 1, 3.4, 3, index % 2 ? ink.coral : '#2f8f6b'),
  ),
]

/**
 * A wall that runs away from us, from its near edge to its far one, each as [x, top, foot]. It is drawn on by shares
 * of its length and height: what is further away comes out smaller.
 */
export const receding = ([x1, top1, foot1], [x2, top2, foot2]) => {
  const ratio = (foot1 - top1) / (foot2 - top2)
  const at = (along, down) => {
    const t = (along * ratio) / (along * ratio + 1 - along)
    const [top, foot] = [top1 + (top2 - top1) * t, foot1 + (foot2 - foot1) * t]
    return `${x1 + (x2 - x1) * t} ${top + (foot - top) * down}`
  }
  return (along, down, length, height, fill, more) =>
    path(
      `M${at(along, down)}L${at(along + length, down)}L${at(along + length, down + height)}L${at(along, down + height)}z`,
      fill,
      more,
    )
}

export const warm = () => down('#fff3c9', '#ffc05e')
