// Draws the app's pictures and the local backend's sample photos from their scenes.
//   node scripts/art/render.mjs                     everything
//   node scripts/art/render.mjs start-background    the named pictures (a trailing * stands for any ending)
//   … --sheet grid.png                              also lays them side by side, to compare them
import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'

import { beginSheet, finishSheet } from './vocabulary/paint.mjs'

const here = dirname(fileURLToPath(import.meta.url))
const root = join(here, '../..')

const scenes = async () => {
  const files = (await readdir(join(here, 'scenes'))).filter(file => file.endsWith('.mjs')).sort()
  const modules = await Promise.all(files.map(file => import(`./scenes/${file}`)))
  return modules.flatMap(module => module.pictures)
}

const render = async ({
  name,
  size: [width, height],
  scale = 3,
  folder = 'assets/pictures',
  format = 'webp',
  quality = 80,
  draw,
}) => {
  beginSheet()
  const svg = finishSheet(width, height, draw(width, height))
  // Small pictures are drawn larger first: light on the edges of their shapes comes out smooth.
  const finer = width <= 100 ? 3 : 1
  const options = {
    fitTo: { mode: 'width', value: Math.round(width * scale * finer) },
    font: { loadSystemFonts: false },
  }
  const drawn = sharp(new Resvg(svg, options).render().asPng()).resize(Math.round(width * scale))
  const file = join(root, folder, `${name}.${format}`)
  await mkdir(dirname(file), { recursive: true })
  const bytes =
    format === 'png'
      ? await drawn.png({ palette: false }).toBuffer()
      : await drawn.webp({ quality, alphaQuality: 85, effort: 6 }).toBuffer()
  await writeFile(file, bytes)
  console.log(`${name.padEnd(28)} ${(bytes.length / 1024).toFixed(1)} KB`)
  return { name, bytes }
}

const contactSheet = async (drawn, file) => {
  const [cell, columns] = [drawn.length > 12 ? 320 : 480, Math.min(drawn.length, drawn.length > 12 ? 5 : 3)]
  const tiles = await Promise.all(
    drawn.map(async ({ bytes }, index) => ({
      input: await sharp(bytes)
        .resize(cell - 8, cell - 8, { fit: 'contain', background: '#f1f2f3' })
        .png()
        .toBuffer(),
      left: (index % columns) * cell + 4,
      top: Math.floor(index / columns) * cell + 4,
    })),
  )
  const grid = {
    width: columns * cell,
    height: Math.ceil(drawn.length / columns) * cell,
    channels: 3,
    background: '#f1f2f3',
  }
  await sharp({ create: grid }).composite(tiles).png().toFile(file)
}

const words = process.argv.slice(2)
const sheetAt = words.indexOf('--sheet')
const sheet = sheetAt < 0 ? undefined : words.splice(sheetAt, 2)[1]
const wanted = ({ name }) =>
  words.length === 0 || words.some(word => (word.endsWith('*') ? name.startsWith(word.slice(0, -1)) : name === word))

const chosen = (await scenes()).filter(wanted)
if (chosen.length === 0) throw new Error(`No picture is called ${words.join(', ')}`)
const drawn = []
for (const picture of chosen) drawn.push(await render(picture))
if (sheet) await contactSheet(drawn, sheet)
