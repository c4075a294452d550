/*
 * Draws the logos of airlines and rental brands as PNG images. A gallery maps file names to
 * functions that build SVG text. A request looks up its name, runs that function, has `draw` turn
 * the text into PNG bytes and keeps them in `drawn`, which the two galleries share. The builders
 * return plain strings, so setting up the routes renders nothing.
 */
import { createRequire } from 'node:module'

import { Hono } from 'hono'

import { refuse } from './frame'
import { airlines } from './services/flights/airlines'

/**
 * CSS colours. The ground fills the circle or card, and the mark is drawn on it.
 */
type Colors = [ground: string, mark: string]

/** Loaded on demand, since it starts slower than the rest of the backend. */
const draw = (svg: string) => {
  // The `import` in the type vanishes when compiled, so the renderer loads when this `require`
  // runs, not when the module does.
  const load = createRequire(__filename)
  const { Resvg } = load('@resvg/resvg-js') as typeof import('@resvg/resvg-js')
  // With system fonts off, this is the one font available, so the `font-family` in `wordmark` has
  // to stay "Inter".
  const fontFiles = [load.resolve('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf')]
  return new Resvg(svg, { font: { loadSystemFonts: false, fontFiles } }).render().asPng()
}

const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`

/** Symbol on the tail in the ground colour, since many airlines share colours. */
const paintings = [
  () => '',
  (colour: string) => `<circle cx="82" cy="68" r="12" fill="${colour}"/>`,
  (colour: string) => `<path d="M30 92L112 66M30 108L112 82" stroke="${colour}" stroke-width="7"/>`,
  (colour: string) => `<path d="M112 30V110H78z" fill="${colour}" opacity=".55"/>`,
  (colour: string) => `<path d="M30 74Q64 56 76 72T116 66V80Q92 92 76 84T30 92z" fill="${colour}"/>`,
  (colour: string) => `<path d="M92 30L54 110M106 30L74 110" stroke="${colour}" stroke-width="6"/>`,
  (colour: string) => `<path d="M30 57H112M30 73H112M30 89H112" stroke="${colour}" stroke-width="6"/>`,
  (colour: string) => `<path d="M30 30H112V62H30z" fill="${colour}" opacity=".55"/>`,
]

/**
 * The place in the list selects the painting: with 8 paintings, airline 10 gets 10 % 8 = 2, the
 * two slanted stripes, and airlines 0 and 8 get a plain tail. Inserting an airline shifts the
 * paintings of those after it.
 */
const tail = ([ground, mark]: Colors, order: number) =>
  picture(
    144,
    144,
    `<clipPath id="fin"><path d="M38 102 L74 42 Q77 37 83 37 L101 37 Q106 37 105 42 L94 102 Z"/></clipPath>
     <circle cx="72" cy="72" r="70" fill="${ground}"/>
     <g clip-path="url(#fin)"><rect width="144" height="144" fill="${mark}"/>${paintings[order % paintings.length]?.(ground)}</g>
     <path d="M30 110 H114" stroke="${mark}" stroke-width="7" stroke-linecap="round" opacity=".55"/>`,
  )

/**
 * Names of more than 8 letters get a smaller font to fit beside the symbol: "Clearlane" (9) is set
 * at 31, "Sundrive" (8) at 37. The name goes into the SVG unescaped, so it must not contain "&" or
 * "<".
 */
const wordmark = (name: string, [ground, mark]: Colors) =>
  picture(
    300,
    90,
    `<rect width="300" height="90" rx="14" fill="${ground}"/>
     <path d="M22 56 a23 23 0 0 1 46 0" fill="none" stroke="${mark}" stroke-width="9" stroke-linecap="round"/>
     <circle cx="45" cy="56" r="7" fill="${mark}"/>
     <text x="182" y="57" text-anchor="middle" font-family="Inter" font-size="${name.length > 8 ? 31 : 37}"
       fill="#ffffff">${name}</text>`,
  )

/** Fictional companies, since real logos are trademarks. */
export const rentalBrands: Record<string, Colors> = {
  Northway: ['#1f4e79', '#ffb347'],
  Halden: ['#2f6b4f', '#d9f2a5'],
  Rivo: ['#c4453c', '#ffd9c9'],
  Clearlane: ['#0f7f8c', '#bdf0ee'],
  Sundrive: ['#d9822b', '#fff0c9'],
  Metroll: ['#4a3f8f', '#cfc8ff'],
  Alto: ['#26292e', '#ffcf4a'],
  Juniper: ['#557a2b', '#e6f5c8'],
  Bluefin: ['#2a6fc2', '#bfe1ff'],
}

/**
 * Keyed by the request's whole path, so equal file names in two galleries don't clash.
 */
const drawn = new Map<string, Uint8Array<ArrayBuffer>>()

/** Images by file name, rendered on the first request. */
const gallery = (folder: string, pictures: Map<string, () => string>) =>
  new Hono().get(`${folder}/:file`, c => {
    const address = c.req.path
    const svg = pictures.get(c.req.param('file')) ?? refuse(404, 'There is no such logo.')
    const bytes = drawn.get(address) ?? new Uint8Array(draw(svg()))
    drawn.set(address, bytes)
    return c.body(bytes, 200, { 'content-type': 'image/png', 'cache-control': 'public, max-age=86400' })
  })

export const airlineLogos = gallery(
  '/flights/carrier-48x48',
  new Map(airlines.map(({ code, colors }, order) => [`${code.toLowerCase()}.png`, () => tail(colors, order)])),
)

/**
 * The key of a brand is also its file name in lower case: "Northway" is served as `northway.png`.
 */
export const rentalLogos = gallery(
  '',
  new Map(
    Object.entries(rentalBrands).map(([name, colors]) => [`${name.toLowerCase()}.png`, () => wordmark(name, colors)]),
  ),
)
