/**
 * Generates the small marks at three times their displayed size, and the app's icons: node scripts/art/marks.mjs
 * [--sheet all.png], which also saves a contact sheet.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'

import { centredSign, logo } from './marks/brand.mjs'
import { drawn } from './marks/drawn.mjs'

const require = createRequire(import.meta.url)
const root = fileURLToPath(new URL('../../', import.meta.url))
const lucideDrawings = `${dirname(require.resolve('lucide-static/package.json'))}/icons/`

const white = '#ffffff'
const cyan = '#019aa7'
const orange = '#f66200'
const navy = '#021d49'
const black = '#2e2e30'
const gray = '#6e7177'
const red = '#ff503d'
const green = '#00bd4b'

/** A Lucide icon in one colour with the stroke width of the glyph font. `fill` colours the enclosed area. */
const icon = (name, color, size = 24, { stroke = 1.75, fill = 'none' } = {}) => ({
  icon: name,
  color,
  size: [size, size],
  stroke,
  fill,
})

const motifs = require('@iconify-json/fluent-emoji/icons.json').icons
const emoji = (name, size) => ({
  size: [size, size],
  draw: `<g transform="scale(${size / 32})">${motifs[name].body}</g>`,
})

const marks = {
  logo: { size: [160, 20], draw: logo(160, 20, { left: cyan, right: orange, word: navy }) },
  'logo-white': { size: [194, 43], draw: logo(194, 43, { left: white, right: white, word: white }) },

  themeTab: icon('compass', gray),
  themeTabActive: icon('compass', cyan),
  CirclesTab: icon('users', gray),
  CirclesTabActive: icon('users', cyan),

  email: icon('mail', cyan),

  // Search tiles and tabs
  'Icon-stays': icon('bed-double', white, 30),
  Flights: icon('plane-takeoff', white, 30),
  ActivitiesExplore: icon('ticket', white, 30),
  CarExplore: icon('car', white, 30),

  // Hotels and rooms
  MoreButton: icon('ellipsis', black, 20, { stroke: 2.5 }),
  'medal-star': icon('award', '#f58a14', 48, { stroke: 1.5, fill: '#fff2c9' }),
  'loop-matches': icon('refresh-cw', orange, 40, { stroke: 1.5 }),
  'room-bed': icon('bed-double', gray, 24),
  'room-air': icon('air-vent', gray, 24),
  'room-minibar': icon('martini', gray, 24),
  'room-wifi': icon('wifi', gray, 24),
  person: icon('user', gray, 16, { fill: gray }),

  filterIcon: icon('sliders-horizontal', gray, 20),
  filterActive: icon('sliders-horizontal', orange, 20),
  mapHeader: icon('map', gray, 20),
  mapHeaderActive: icon('map', orange, 20),
  sortBtn: icon('arrow-up-down', gray, 20),
  'setting-2': icon('settings', black, 20),

  star: icon('star', '#ffb600', 18, { fill: '#ffb600' }),
  StarGray: icon('star', '#d5d7da', 18, { fill: '#d5d7da' }),

  stays: icon('bed-double', black, 32),
  staysActive: icon('bed-double', cyan, 32),
  FlightBlack: icon('plane', black, 32),
  airplaneActive: icon('plane', cyan, 32),
  ActivityBlack: icon('ticket', black, 32),
  ActivityActive: icon('ticket', cyan, 32),
  carBlack: icon('car', black, 32),
  CarActive: icon('car', cyan, 32),

  'Empty-search': icon('search-x', cyan, 40, { stroke: 1.5 }),

  infoCircle: icon('info', cyan, 20),
  infoCircleRed: icon('info', red, 16, { stroke: 2 }),
  alertRed: icon('circle-alert', red),
  'dollar-circle': icon('circle-dollar-sign', cyan),
  'document-copy': icon('copy', cyan),
  'tick-circle': icon('circle-check', green),
  'tick-cyan': icon('circle-check', cyan, 32),
  TickGreen: icon('check', green, 24, { stroke: 2.5 }),
  TickWhite: icon('check', white, 28, { stroke: 2.5 }),
  TickCyan: icon('check', cyan, 28, { stroke: 2.5 }),
  alertsBig: icon('bell', white, 71, { stroke: 1.25 }),

  // Saving offers, and the checkout of a group plan
  'document-like': icon('clipboard-list', cyan, 26),
  'document-like-filled': icon('clipboard-check', cyan, 26, { fill: '#cceaed' }),
  'tripplan-added': icon('clipboard-check', cyan, 20),
  'add-circle': icon('circle-plus', cyan, 20),
  edit: icon('pencil', cyan, 20),

  // Flight results, their order and times of day
  'arrow-right': icon('move-right', '#91959c', 16),
  'user-dark': icon('user', black, 16, { fill: black }),
  SortByDefault: icon('arrow-up-down', white, 16, { stroke: 2.25 }),
  SortByGray: icon('arrow-up-down', gray, 16, { stroke: 2.25 }),
  'early-morning': icon('sunrise', orange),
  sun: icon('sun', '#f5a300', 24, { fill: '#ffe29a' }),
  'sun-behind-fog': icon('haze', '#f5a300'),
  moon: icon('moon', '#1e4b95', 24, { fill: '#b0c8ef' }),

  // Rental cars
  suitcase: icon('luggage', gray, 20),
  'air-condition': icon('snowflake', gray, 20),
  speedometer: icon('gauge', gray, 20),
  'close-circle': icon('circle-x', '#91959c', 28, { stroke: 1.5 }),
  security: icon('shield-check', white, 28),
  ShareBlack: icon('share', black, 30),

  // Activities and tickets
  location: icon('map-pin', cyan),
  clock: icon('clock', cyan),
  ticket: icon('ticket', cyan),
  globe: icon('globe', cyan),
  'smart-phone': icon('smartphone', cyan),
  moneys: icon('banknote', cyan),
  'send-2': icon('navigation', cyan),
  messages: icon('messages-square', cyan),
  'open-link': icon('external-link', cyan, 18),

  // Votes on stays
  'like-gray': icon('thumbs-up', '#91959c', 24, { fill: '#e6e8ea' }),
  'like-cyan': icon('thumbs-up', cyan, 24, { fill: '#cceaed' }),
  'open-booking': icon('arrow-up-right', white, 24, { stroke: 2.25 }),
  'like-yellow': icon('thumbs-up', '#e59a00', 24, { fill: '#ffd766' }),

  // The trip's overview
  'overview-calendar': icon('calendar-days', orange, 32),
  'overview-plan': icon('clipboard-list', orange, 32),
  'overview-travelers': icon('users-round', orange, 32),
  'overview-receipt': icon('receipt-text', orange, 32),
  'overview-search': icon('search', orange, 32),
  'link-circle': icon('link', cyan, 20),

  'messages-gray': icon('messages-square', '#91959c', 104, { stroke: 1.25 }),

  'waving-hand': emoji('waving-hand', 48),
  'star-struck': emoji('star-struck', 50),

  // Fares, passengers and luggage
  'not-included': icon('x', '#91959c', 24, { stroke: 2.5 }),
  leaf: icon('leaf', green, 16, { stroke: 2 }),
  warning: icon('triangle-alert', orange, 28),
  traveler: icon('user-round', gray, 32),
  'traveler-complete': icon('user-round-check', cyan, 32),
  message: icon('message-square', gray, 32),
  'messages-complete': icon('messages-square', cyan, 32),
  'cabin-bag': icon('backpack', gray, 28),
  'checked-bag': icon('luggage', gray, 28),

  // Menu and settings
  user2: icon('user-round', gray),
  'icon-lock': icon('lock-keyhole', gray),
  'icon-profile': icon('id-card', gray),
  'icon-life': icon('life-buoy', gray),
  'icon-info': icon('info', gray),
  'icon-logout': icon('log-out', gray),
  'user-group': icon('users-round', gray),
  'check-gray': icon('file-check', gray),
  'key-gray': icon('key-round', gray),

  // Profiles
  cake: icon('cake', cyan),
  clock: icon('clock', cyan),
  'info-circle-blue': icon('info', '#2f80ed', 27),

  ...drawn,
}

const appIcons = {
  icon: {
    size: [1024, 1024],
    draw: `<rect width="1024" height="1024" fill="${cyan}"/>${centredSign(1024, 0.62, { left: white, right: white })}`,
  },
  // Android crops it to various shapes; only the middle two thirds are always visible.
  'adaptive-icon': { size: [1024, 1024], draw: centredSign(1024, 0.46, { left: white, right: white }) },
  // Android uses the alpha channel only and tints it.
  'notification-icon': { size: [96, 96], draw: centredSign(96, 0.84, { left: white, right: white }) },
  favicon: {
    size: [96, 96],
    draw: `<rect width="96" height="96" rx="22" fill="${cyan}"/>${centredSign(96, 0.74, { left: white, right: white })}`,
  },
  splash: { size: [600, 600], draw: centredSign(600, 0.6, { left: cyan, right: orange }) },
}

const contentOf = async mark => {
  if (mark.draw) return mark.draw
  const svg = await readFile(`${lucideDrawings}${mark.icon}.svg`, 'utf8')
  const shapes = svg.slice(svg.indexOf('>', svg.indexOf('<svg')) + 1, svg.lastIndexOf('</svg>'))
  const [size] = mark.size
  return `<g transform="scale(${size / 24})" color="${mark.color}" fill="${mark.fill}" stroke="${mark.color}" stroke-width="${mark.stroke}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`
}

const render = async (mark, scale) => {
  const [width, height] = mark.size
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${await contentOf(mark)}</svg>`
  const fontFiles = [require.resolve('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf')]
  const drawing = new Resvg(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Inter' },
  }).render()
  return sharp(drawing.asPng()).png({ compressionLevel: 9, effort: 10, palette: true, quality: 95 }).toBuffer()
}

const save = async (folder, list, scale) => {
  await mkdir(`${root}${folder}`, { recursive: true })
  const files = []
  for (const [name, mark] of Object.entries(list)) {
    const bytes = await render(mark, scale)
    await writeFile(`${root}${folder}/${name}.png`, bytes)
    files.push({ name, bytes, size: mark.size })
  }
  return files
}

const sheetOf = async (files, path) => {
  const [cell, columns] = [150, 9]
  const tiles = await Promise.all(
    files.map(async ({ bytes, size }, i) => {
      const [x, y] = [(i % columns) * cell, Math.floor(i / columns) * cell]
      const large = await sharp(bytes).resize(110, 90, { fit: 'inside' }).toBuffer()
      const real = await sharp(bytes)
        .resize(Math.min(Math.round(size[0]), 140))
        .toBuffer()
      return [
        { input: large, left: x + 8, top: y + 8 },
        { input: real, left: x + 8, top: y + 104 },
      ]
    }),
  )
  const height = Math.ceil(files.length / columns) * cell
  const ground = { width: cell * columns, height, channels: 3, background: '#b9dde0' }
  await sharp({ create: ground }).composite(tiles.flat()).png().toFile(path)
}

const files = await save('assets/marks', marks, 3)
files.push(...(await save('assets/app', appIcons, 1)))
console.log(`${files.length} marks, ${Math.round(files.reduce((sum, { bytes }) => sum + bytes.length, 0) / 1024)} KB`)
const sheetAt = process.argv.indexOf('--sheet')
if (sheetAt > 0) await sheetOf(files, process.argv[sheetAt + 1])
