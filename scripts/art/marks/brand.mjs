// The sign consists of two map pins side by side, whose points form a W.

const R = 10
const TIP = 19
/** Distance between the centres of the pins. */
const STEP = 15.6
/** Width of the stroke that rounds the corners. */
const ROUND = 2.6
const HOLE = 3.2

/** A drop around (x, R), smaller by half the stroke. */
const pin = x => {
  const r = R - ROUND / 2
  const tip = (TIP * r) / R
  const [dx, dy] = [r * Math.sqrt(1 - (r / tip) ** 2), (r * r) / tip]
  const at = (...numbers) => numbers.map(value => value.toFixed(2)).join(' ')
  return `M${at(x, R + tip)}L${at(x + dx, R + dy)}A${r} ${r} 0 1 0 ${at(x - dx, R + dy)}Z`
}

export const SIGN_WIDTH = 2 * R + STEP
export const SIGN_HEIGHT = R + (TIP * (R - ROUND / 2)) / R + ROUND / 2

let masks = 0
const cut = (content, holes) => {
  const id = `cut${++masks}`
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-2" y="-2" width="42" height="34">
    <rect x="-2" y="-2" width="42" height="34" fill="white"/>${holes}</mask><g mask="url(#${id})">${content}</g>`
}
const drop = (x, color, line = ROUND) =>
  `<path d="${pin(x)}" fill="${color}" stroke="${color}" stroke-width="${line}" stroke-linejoin="round"/>`
const hole = x => `<circle cx="${x}" cy="${R}" r="${HOLE}"/>`

/** Top left corner at 0 0. The right pin is in front, with a thin gap around it. */
export const sign = ({ left, right }) =>
  cut(drop(R, left), hole(R) + drop(R + STEP, 'black', ROUND + 2.4)) + cut(drop(R + STEP, right), hole(R + STEP))

const letters = [
  'M1.7 1.7 6.6 18.3 11.6 4.5 16.6 18.3 21.5 1.7',
  'M26.8 12.7h11.4a5.7 5.7 0 1 0-2.1 4.4',
  'M43.7 18.3V7.1M43.7 12.4a5.2 5.2 0 0 1 10.4 0v5.9',
  'M60.2 1.7v16.6',
  'M71.8 7.1a5.65 5.65 0 1 0 .01 0Z',
  'M82.4 7.1 86 18.3 90.2 8.6 94.4 18.3 98 7.1',
]
export const WORD_WIDTH = 99.7
export const WORD_HEIGHT = 20

export const word = color =>
  `<g fill="none" stroke="${color}" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round">${letters
    .map(d => `<path d="${d}"/>`)
    .join('')}</g>`

const place = (x, y, scale, content) => `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`

/** Sign and word side by side in a box of this size. */
export const logo = (width, height, colors) => {
  const signScale = height / SIGN_HEIGHT
  const signWidth = SIGN_WIDTH * signScale
  const space = height * 0.26
  const wordScale = Math.min((width - signWidth - space) / WORD_WIDTH, (height * 0.84) / WORD_HEIGHT)
  const start = (width - signWidth - space - WORD_WIDTH * wordScale) / 2
  return (
    place(start, 0, signScale, sign(colors)) +
    place(start + signWidth + space, (height - WORD_HEIGHT * wordScale) / 2, wordScale, word(colors.word))
  )
}

/** The sign centred in a square, with its width as a share of the side. */
export const centredSign = (size, share, colors) => {
  const scale = (size * share) / SIGN_WIDTH
  return place((size - SIGN_WIDTH * scale) / 2, (size - SIGN_HEIGHT * scale) / 2, scale, sign(colors))
}
