// The ground of every picture: colours, light and the few SVG helpers that the rest of the vocabulary draws with.
// A picture is drawn between `beginSheet` and `finishSheet`; gradients and filters gather on the sheet meanwhile.

export const ink = {
  cyan: '#019aa7',
  lagoon: '#69ceda',
  foam: '#ccebed',
  deep: '#00727f',
  navy: '#021d49',
  night: '#0a1433',
  royal: '#1e4b95',
  orange: '#f66200',
  peach: '#ffc39b',
  amber: '#ffb600',
  cream: '#fff1cf',
  coral: '#ff6f55',
  plum: '#5a3a72',
  leaf: '#2f8f6b',
  sand: '#f3cf9a',
  white: '#ffffff',
}

const round = value => (typeof value === 'number' ? Math.round(value * 100) / 100 : value)

let defs = []

export const beginSheet = () => {
  defs = []
}

export const finishSheet = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
  `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
  `<defs>${defs.join('')}</defs>${[content].flat(9).join('')}</svg>`

const define = (tag, attributes, content) => {
  const id = `d${defs.length}`
  defs.push(shape(tag, { id, ...attributes }, content))
  return `url(#${id})`
}

export const shape = (tag, attributes, ...content) => {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${round(value)}"`)
    .join('')
  return `<${tag}${written}>${content.flat(9).join('')}</${tag}>`
}

export const group = (attributes, ...content) => shape('g', attributes, content)
export const rect = (x, y, width, height, fill, more) => shape('rect', { x, y, width, height, fill, ...more })
export const circle = (cx, cy, r, fill, more) => shape('circle', { cx, cy, r, fill, ...more })
export const ellipse = (cx, cy, rx, ry, fill, more) => shape('ellipse', { cx, cy, rx, ry, fill, ...more })
export const path = (d, fill, more) => shape('path', { d, fill, ...more })
export const stroke = (d, colour, width, more) =>
  path(d, 'none', {
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  })
export const move = (x, y, scale, ...content) =>
  group({ transform: `translate(${round(x)} ${round(y)}) scale(${[scale].flat().map(round).join(' ')})` }, content)

// Stops are colours, spread evenly, or [offset, colour, opacity].
const stops = list =>
  list.map((stop, index) => {
    const [offset, colour, opacity] = Array.isArray(stop) ? stop : [index / (list.length - 1), stop]
    return shape('stop', { offset, 'stop-color': colour, 'stop-opacity': opacity })
  })

export const down = (...list) => define('linearGradient', { x1: 0, y1: 0, x2: 0, y2: 1 }, stops(list))
export const across = (...list) => define('linearGradient', { x1: 0, y1: 0, x2: 1, y2: 0 }, stops(list))
export const slanted = (...list) => define('linearGradient', { x1: 0, y1: 0, x2: 1, y2: 1 }, stops(list))
export const glow = (...list) => define('radialGradient', { cx: 0.5, cy: 0.5, r: 0.5 }, stops(list))
/** Light that thins out so evenly that nobody sees where it ends. */
export const aura = (x, y, width, height, colour = '#bfe8ec', strength = 0.9) => {
  const parts = [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1]
  const light = glow(...parts.map(part => [part, colour, strength * ((1 + Math.cos(Math.PI * part)) / 2)]))
  return ellipse(x, y, width, height, light)
}
export const fade = (colour, from = 1, to = 0) => down([0, colour, from], [1, colour, to])

const filter = (content, room = '-30%') =>
  define('filter', { x: room, y: room, width: '160%', height: '160%', 'color-interpolation-filters': 'sRGB' }, content)

export const blur = (x, y = x) =>
  filter(shape('feGaussianBlur', { stdDeviation: `${x} ${y}` }), '-50%').replace('160%', '200%')

export const clip = content => define('clipPath', {}, content)

// Light that falls on the edge of whatever is drawn under it: the shape minus itself, moved away from the light.
// It is what makes figures, trees and houses of one picture stand in the same sun.
export const lit = (dx, dy, colour = '#ffd98a', strength = 0.9, softness = 0.3) =>
  filter([
    shape('feOffset', { in: 'SourceAlpha', dx: -dx, dy: -dy, result: 'moved' }),
    shape('feGaussianBlur', { in: 'moved', stdDeviation: softness, result: 'soft' }),
    shape('feComposite', { in: 'SourceAlpha', in2: 'soft', operator: 'out', result: 'edge' }),
    shape('feFlood', { 'flood-color': colour, 'flood-opacity': strength, result: 'light' }),
    shape('feComposite', { in: 'light', in2: 'edge', operator: 'in', result: 'rim' }),
    shape('feMerge', {}, shape('feMergeNode', { in: 'SourceGraphic' }), shape('feMergeNode', { in: 'rim' })),
  ])

const channels = colour => [1, 3, 5].map(at => parseInt(colour.slice(at, at + 2), 16))

export const mix = (from, to, share) => {
  const end = channels(to)
  return `#${channels(from)
    .map((value, index) =>
      Math.round(value + (end[index] - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}

// A small repeatable source of chance, so that a picture comes out the same on every machine.
export const chance = seed => {
  let state = (seed * 2654435761) >>> 0 || 1
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0
    let value = Math.imul(state ^ (state >>> 15), state | 1)
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61)
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296
  }
  return {
    next,
    between: (low, high) => low + next() * (high - low),
    whole: (low, high) => Math.floor(low + next() * (high - low + 1)),
    pick: list => list[Math.floor(next() * list.length)],
    maybe: share => next() < share,
  }
}

export const times = (count, make) => Array.from({ length: count }, (_, index) => make(index))

// A soft curve through the given points.
export const curve = points => {
  const at = index => points[Math.max(0, Math.min(points.length - 1, index))]
  return points
    .map(([x, y], index) => {
      if (index === 0) return `M${round(x)} ${round(y)}`
      const [before, from, next] = [at(index - 2), at(index - 1), at(index + 1)]
      const first = [from[0] + (x - before[0]) / 6, from[1] + (y - before[1]) / 6]
      const second = [x - (next[0] - from[0]) / 6, y - (next[1] - from[1]) / 6]
      return `C${[...first, ...second, x, y].map(round).join(' ')}`
    })
    .join('')
}
