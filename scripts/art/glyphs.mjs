/**
 * Generates the glyph font and the table of its characters. Run it after changing the list or a drawing: node
 * scripts/art/glyphs.mjs
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import subsetFont from 'subset-font'
import svg2ttf from 'svg2ttf'

const require = createRequire(import.meta.url)
const root = fileURLToPath(new URL('../../', import.meta.url))
const ownDrawings = fileURLToPath(new URL('glyphs/', import.meta.url))
const lucideDrawings = `${dirname(require.resolve('lucide-static/package.json'))}/icons/`

/** Drawings use a grid of 24, the font one of 1024. */
const GRID = 24
const EM = 1024
const STROKE = 1.75
/** Distance of the em square's lower edge from the baseline, so that a glyph fills its line exactly. */
const DESCENT = 64
const FIRST_CODE = 0xe900

/**
 * Glyph name → drawing: a Lucide icon, or with "./" our own. `code` is set where it must not change; the others get the
 * next free one in this order, so add new names at the end. A second drawing is a second colour layer with a character
 * of its own.
 */
const glyphs = {
  Acquaintances: { code: 0xe900, art: 'users-round' },
  Vector: { code: 0xe901, art: 'check', width: 1408 },
  AddCircle: { code: 0xe902, art: 'circle-plus' },
  AddSquare: { code: 0xe903, art: 'square-plus' },
  Adventure: { code: 0xe904, art: 'mountain-snow' },
  airplane: { code: 0xe905, art: 'plane', width: 1058 },
  MinusSquare: { code: 0xe906, art: 'square-minus' },
  RadioDisabled: { code: 0xe949, art: ['circle', './radio-dot'] },
  CheckDisabled: { code: 0xe94b, art: ['./checkbox', 'check'] },
  Alert: 'bell',
  AlertCircle: 'circle-alert',
  ArrowDown: 'chevron-down',
  ArrowLeft: 'chevron-left',
  ArrowUp: 'chevron-up',
  Bicycle: 'bike',
  Calendar: 'calendar',
  Camera: 'camera',
  Checkbox: './checkbox',
  CheckboxChecked: './checkbox-checked',
  Close: 'x',
  Culture: 'landmark',
  EventTrip: 'music',
  Explore: 'map-pin',
  Eye: 'eye',
  EyeSlash: 'eye-off',
  FamilyLove: './family',
  Group: './group',
  HeartDefault: 'heart',
  HeartFilled: './heart-filled',
  Home: 'house',
  InfoCircle: 'info',
  LoveCheck: './heart-checked',
  Menu: 'menu',
  Plane: './plane-filled',
  RadioButton: 'circle',
  RadioChecked: './radio-checked',
  Retreat: './lotus',
  Reunion: 'graduation-cap',
  Search: 'search',
  Send: 'send',
  SpringBreak: 'tree-palm',
  Timer: 'clock',
  Trash: 'trash-2',
  UserCircleAdd: 'user-round-plus',
  Wedding: './wedding-rings',
  Stays: 'bed-double',
  Flights: 'plane-takeoff',
  ActivitiesExplore: 'ticket',
  CarExplore: 'car',
  Traveler: 'user-round',
  Seat: 'armchair',
  ArrowRight: 'chevron-right',
}

const PathKit = await require('pathkit-wasm/bin/pathkit.js')({
  wasmBinary: await readFile(require.resolve('pathkit-wasm/bin/pathkit.wasm')),
})

const number = (attributes, name) => Number(attributes[name] ?? 0)

/** Path data of an SVG element. */
const pathData = (tag, a) => {
  const n = name => number(a, name)
  if (tag === 'path') return a.d
  if (tag === 'line') return `M${n('x1')} ${n('y1')}L${n('x2')} ${n('y2')}`
  if (tag === 'polyline') return `M${a.points}`
  if (tag === 'polygon') return `M${a.points}Z`
  if (tag === 'rect') {
    const [x, y, w, h, r] = [n('x'), n('y'), n('width'), n('height'), n('rx') || n('ry')]
    const corner = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`
    return `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}Z`
  }
  const [rx, ry] = tag === 'circle' ? [n('r'), n('r')] : [n('rx'), n('ry')]
  const half = dx => `a${rx} ${ry} 0 0 1 ${dx} 0`
  return `M${n('cx') - rx} ${n('cy')}${half(2 * rx)}${half(-2 * rx)}Z`
}

/** Merges a drawing into one closed shape: strokes become outlines, white parts are cut out. */
const shapeOf = async drawing => {
  const file = drawing.startsWith('./') ? `${ownDrawings}${drawing.slice(2)}.svg` : `${lucideDrawings}${drawing}.svg`
  const svg = await readFile(file, 'utf8')
  const shape = PathKit.NewPath()
  const elements = svg.matchAll(/<(path|circle|ellipse|rect|line|polyline|polygon)\s([^>]*?)\/?>/g)
  for (const [, tag, text] of elements) {
    const attributes = Object.fromEntries(
      [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
    )
    const line = PathKit.FromSVGString(pathData(tag, attributes))
    const { fill = 'none', stroke, 'stroke-width': width = 2 } = attributes
    const operation = stroke === 'white' ? PathKit.PathOp.DIFFERENCE : PathKit.PathOp.UNION
    if (fill !== 'none') shape.op(line, operation)
    // Lucide's strokes are 2 wide and ours finer; a drawing's thinner lines shrink in proportion.
    const outline = line.stroke({
      width: (STROKE * width) / 2,
      join: PathKit.StrokeJoin.ROUND,
      cap: PathKit.StrokeCap.ROUND,
      precision: 0.01,
    })
    shape.op(outline, operation)
  }
  return shape
}

const flat = contour => {
  const points = []
  let last = [0, 0]
  for (const [verb, ...numbers] of contour) {
    const end = numbers.slice(-2)
    if (verb === PathKit.QUAD_VERB) {
      const [cx, cy] = numbers
      for (const t of [0.25, 0.5, 0.75]) {
        const mix = (a, b, c) => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c
        points.push([mix(last[0], cx, end[0]), mix(last[1], cy, end[1])])
      }
    }
    if (end.length === 2) points.push((last = end))
  }
  return points
}

const area = points =>
  points.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length]
    return sum + x * nextY - nextX * y
  }, 0) / 2

const isInside = ([x, y], points) =>
  points.reduce((inside, [ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length]
    return ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax ? !inside : inside
  }, false)

const reversed = contour => {
  const ends = contour.filter(([verb]) => verb !== PathKit.CLOSE_VERB).map(command => command.slice(-2))
  const back = contour.filter(([verb]) => verb !== PathKit.CLOSE_VERB && verb !== PathKit.MOVE_VERB).reverse()
  const steps = back.map(([verb, ...numbers], i) => [verb, ...numbers.slice(0, -2), ...ends[ends.length - 2 - i]])
  return [[PathKit.MOVE_VERB, ...ends.at(-1)], ...steps, [PathKit.CLOSE_VERB]]
}

/** Fonts fill by direction: outer contours and holes must run in opposite directions. */
const directed = shape => {
  const contours = []
  // The SVG text has arcs converted to curves, which fonts support.
  for (const command of PathKit.FromSVGString(shape.toSVGString()).toCmds()) {
    if (command[0] === PathKit.MOVE_VERB) contours.push([])
    contours.at(-1).push(command)
  }
  const outlines = contours.map(flat)
  return contours.flatMap((contour, i) => {
    const depth = outlines.filter((other, j) => j !== i && isInside(outlines[i][0], other)).length
    return area(outlines[i]) > 0 === (depth % 2 === 0) ? contour : reversed(contour)
  })
}

const fontPath = (shape, width) => {
  const scale = EM / GRID
  const x = value => Math.round(value * scale + (width - EM) / 2)
  const y = value => Math.round(EM - DESCENT - value * scale)
  const letters = {
    [PathKit.MOVE_VERB]: 'M',
    [PathKit.LINE_VERB]: 'L',
    [PathKit.QUAD_VERB]: 'Q',
    [PathKit.CLOSE_VERB]: 'Z',
  }
  return directed(shape)
    .map(([verb, ...numbers]) => {
      if (!letters[verb]) throw new Error(`A glyph has a curve that the font can't hold (verb ${verb}).`)
      return letters[verb] + numbers.map((value, i) => (i % 2 ? y(value) : x(value))).join(' ')
    })
    .join('')
}

const records = Object.entries(glyphs).map(([name, entry]) => {
  const { code, width, art } = typeof entry === 'string' ? { art: entry } : entry
  return { name, code, width, layers: [art].flat() }
})
const taken = new Set(records.flatMap(({ code, layers }) => (code ? layers.map((_, layer) => code + layer) : [])))
let free = FIRST_CODE
for (const record of records) {
  while (taken.has(free)) free++
  record.code ??= free
  record.layers.forEach((_, layer) => taken.add(record.code + layer))
}

const characters = []
for (const { name, code, width = EM, layers } of records) {
  for (const [layer, drawing] of layers.entries()) {
    const d = fontPath(await shapeOf(drawing), width)
    if (!d) throw new Error(`The glyph ${name} is empty.`)
    const glyphName = layer ? `${name}-${layer + 1}` : name
    characters.push(`<glyph glyph-name="${glyphName}" unicode="&#${code + layer};" horiz-adv-x="${width}" d="${d}"/>`)
  }
}

const svgFont = `<?xml version="1.0"?><svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="icomoon" horiz-adv-x="${EM}">
<font-face font-family="icomoon" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="-${DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${characters.join('\n')}
</font></defs></svg>`
// The fixed time stamp keeps the file unchanged if the font is.
const ttf = Buffer.from(svg2ttf(svgFont, { ts: 0, version: '1.0' }).buffer)

const table = records.map(({ name, code, width, layers }) => {
  const codes = layers.length > 1 ? `, codes: [${layers.map((_, layer) => hex(code + layer)).join(', ')}]` : ''
  const icon = width ? `icon: { width: ${width} }, ` : ''
  return `    { ${icon}properties: { name: '${name}', code: ${hex(code)}${codes} } },`
})
function hex(code) {
  return `0x${code.toString(16)}`
}

await mkdir(`${root}assets/fonts`, { recursive: true })
await mkdir(`${root}public/fonts`, { recursive: true })
await writeFile(`${root}assets/fonts/icomoon.ttf`, ttf)
const everyCharacter = String.fromCodePoint(...taken)
await writeFile(`${root}public/fonts/icomoon.woff2`, await subsetFont(ttf, everyCharacter, { targetFormat: 'woff2' }))
await writeFile(
  `${root}src/ui/icon/icoMoonSelection.ts`,
  `// Generated by scripts/art/glyphs.mjs together with the font.
export const icoMoonSelection = {
  IcoMoonType: 'selection',
  icons: [
${table.join('\n')}
  ],
  height: ${EM},
  metadata: { name: 'icomoon' },
  preferences: {
    showGlyphs: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: 'icomoon', majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: ${EM}, baseline: ${(DESCENT / EM) * 100}, whitespace: 50 },
      embed: false,
      noie8: true,
      ie7: false,
      showMetrics: false,
    },
    imagePref: {
      prefix: 'icon-',
      png: true,
      useClassSelector: true,
      color: 0,
      bgColor: 16777215,
      classSelector: '.icon',
      name: 'icomoon',
    },
    historySize: 50,
    showCodes: true,
    gridSize: 16,
    showLiga: false,
  },
} as const
`,
)
console.log(`${records.length} glyphs, ${ttf.length} bytes`)
