import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

import { bin, buildWeb, exportApp, fail, install, root, run } from './prepare.mjs'

// Checks everything: lint, types, unit tests, the web and Android builds, then the journeys in a browser.
install()
const { findChromium } = await import('./chromium.mjs')
const chromium = await findChromium()
if (!chromium) fail('The browser journeys need Chromium: install it, or name it in CHROMIUM_PATH.')

const results = []
const note = (name, passed, startedAt) => {
  results.push(passed)
  console.log(`\n${passed ? '✓' : '✗'} ${name} (${((Date.now() - startedAt) / 1000).toFixed(0)} s)`)
}

// Steps run side by side; what each one prints comes whole when it ends.
const step = async (name, command, args, env = {}) => {
  const startedAt = Date.now()
  const { code, output } = await run(command, args, { env: { ...process.env, ...env } })
  process.stdout.write(output)
  note(name, code === 0, startedAt)
}

const build = async (name, work) => {
  const startedAt = Date.now()
  const passed = (await work()) === 0
  note(name, passed, startedAt)
  return passed
}

// What a browser must download before it can draw the first screen.
const checkFirstDownload = () => {
  const page = readFileSync(path.join(root, 'dist', 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, source]) => source)
  const bytes = scripts.reduce((sum, source) => sum + gzipSync(readFileSync(path.join(root, 'dist', source))).length, 0)
  const kilobytes = Math.round(bytes / 1024)
  console.log(`\nScripts before the first screen: ${kilobytes} KB gzip (aim 250, limit 300)`)
  note('first download', scripts.length > 0 && kilobytes <= 300, Date.now())
}

const android = mkdtempSync(path.join(tmpdir(), 'wenlow-android-'))
const [, , , , webBuilt] = await Promise.all([
  step('lint', bin('eslint'), ['.']),
  step('imports', bin('depcruise'), ['src']),
  step('types', bin('tsc'), ['--noEmit', '-p', '.']),
  step('unit tests', bin('jest'), ['--maxWorkers=3']),
  build('web build', buildWeb),
  build('Android build', () => exportApp('android', android)),
])
rmSync(android, { recursive: true, force: true })

if (webBuilt) {
  checkFirstDownload()
  const journeys = readdirSync(path.join(root, 'journeys')).filter(name => name.endsWith('.test.ts'))
  await step(
    'browser journeys',
    process.execPath,
    ['--import', 'tsx', '--test', '--test-concurrency=4', ...journeys.map(name => path.join('journeys', name))],
    { CHROMIUM_PATH: chromium },
  )
}

const passed = results.filter(Boolean).length
console.log(`\n${passed} passed, ${results.length - passed} failed`)
process.exit(passed === results.length && webBuilt ? 0 : 1)
