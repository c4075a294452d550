/** Side length in units of the picture. */
export const TILE = 480

// Each street leaves the tile where it enters on the opposite side, so that tiles join.
const avenues = ['M0 150C120 130 360 172 480 150', 'M310 0C296 160 326 320 310 480']
const streets = ['M0 340C160 352 320 326 480 340', 'M110 0C120 160 98 320 110 480']
const lanes = [
  'M0 50C160 58 320 44 480 50',
  'M0 245C160 238 320 256 480 245',
  'M0 425C160 432 320 416 480 425',
  'M30 0C36 160 22 320 30 480',
  'M205 0C212 160 196 320 205 480',
  'M400 0C408 160 390 320 400 480',
]
const lines = (paths: string[], color: string, width: number) =>
  `<path d="${paths.join('')}" fill="none" stroke="${color}" stroke-width="${width}"/>`

const picture = [
  `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}">`,
  '<rect width="480" height="480" fill="#f3f1ec"/>',
  '<path d="M120 255L197 250L200 330L116 332Z" fill="#d5ead0"/>',
  '<path d="M322 62L392 58L396 138L318 142Z" fill="#d5ead0"/>',
  '<path d="M415 355C440 345 462 360 458 385C452 412 420 412 412 392Z" fill="#b5dcec"/>',
  lines(lanes, '#ffffff', 4),
  lines(streets, '#e3ded4', 10),
  lines(streets, '#ffffff', 8),
  lines(avenues, '#eecf8e', 13),
  lines(avenues, '#fbe6b4', 10),
  '</svg>',
].join('')

/** Streets, a park and a pond, as a repeating background. */
export const tilePicture = `url("data:image/svg+xml,${encodeURIComponent(picture)}")`
