/**
 * Makes the picture of all flags and the list of countries that goes with it, for the phone field.
 * Run it after an update of the phone library: node scripts/art/flags.mjs
 */
import { writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { fileURLToPath } from 'node:url'

import { getCountries } from 'libphonenumber-js/min'
import sharp from 'sharp'

const require = createRequire(import.meta.url)
const { icons, aliases = {} } = require('@iconify-json/circle-flags/icons.json')
const root = fileURLToPath(new URL('../../', import.meta.url))

const COLUMNS = 16
/** Twice the size at which a flag is drawn. */
const SIZE = 48

const shortNames = { HK: 'Hong Kong', MO: 'Macao', PS: 'Palestine', CD: 'Congo (DRC)', CG: 'Congo (Republic)' }
const names = new Intl.DisplayNames('en', { type: 'region' })
const countries = getCountries()
  .map(code => ({ code, name: shortNames[code] ?? names.of(code).replace('’', "'") }))
  .sort((a, b) => a.name.localeCompare(b.name, 'en'))

const drawing = code => {
  const { body } = icons[code] ?? icons[aliases[code].parent]
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="512" height="512">${body}</svg>`,
  )
}

const flags = await Promise.all(
  countries.map(async ({ code }, index) => ({
    input: await sharp(drawing(code.toLowerCase())).resize(SIZE).png().toBuffer(),
    left: (index % COLUMNS) * SIZE,
    top: Math.floor(index / COLUMNS) * SIZE,
  })),
)
const rows = Math.ceil(countries.length / COLUMNS)
await sharp({ create: { width: COLUMNS * SIZE, height: rows * SIZE, channels: 4, background: '#ffffff00' } })
  .composite(flags)
  .webp({ quality: 70, alphaQuality: 80, effort: 6 })
  .toFile(`${root}assets/marks/flags.webp`)

const lines = countries.map(({ code, name }) => `  ['${code}', ${name.includes("'") ? `"${name}"` : `'${name}'`}],`)
await writeFile(
  `${root}src/ui/fields/phoneCountries.ts`,
  `import type { CountryCode } from 'libphonenumber-js/min'

// Made by scripts/art/flags.mjs together with the picture of the flags, which stand in it in this order.
export const FLAG_COLUMNS = ${COLUMNS}
export const FLAG_ROWS = ${rows}

export const phoneCountries: [code: CountryCode, name: string][] = [
${lines.join('\n')}
]
`,
)
