/**
 * Generates the browser's font files, reduced to Latin letters and the weights that the app uses. Run it after an
 * update of the typeface: node scripts/art/typeface.mjs
 */
import { copyFile, mkdir, readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import subsetFont from 'subset-font'

const require = createRequire(import.meta.url)
const source = `${dirname(require.resolve('@fontsource-variable/inter/package.json'))}/files/inter-`
const target = fileURLToPath(new URL('../../public/fonts/inter-', import.meta.url))

const letters = (first, last) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)).join('')
const text = letters(0x20, 0x7e) + letters(0xa0, 0xff) + letters(0x2010, 0x2027) + '€™−←→×'

await mkdir(dirname(target), { recursive: true })
const latin = await subsetFont(await readFile(`${source}latin-wght-normal.woff2`), text, {
  targetFormat: 'woff2',
  variationAxes: { wght: { min: 300, max: 700 } },
  keepFeatures: ['kern', 'mark', 'ccmp', 'tnum'],
})
await writeFile(`${target}latin.woff2`, latin)
// Browsers load it only for names such as Łukasz or Şebnem.
await copyFile(`${source}latin-ext-wght-normal.woff2`, `${target}latin-ext.woff2`)
console.log(`${latin.length} bytes`)
