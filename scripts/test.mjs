import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { availableParallelism, tmpdir, totalmem } from 'node:os'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

import { bin, buildWeb, exportApp, fail, install, root, run } from './prepare.mjs'

// Checks everything: lint, imports, types, unit tests, the web app, the Android app's start, then journeys in a browser.
install()
const { findChromium } = await import('./chromium.mjs')
const chromium = await findChromium()
if (!chromium) fail('The browser journeys need Chromium: install it, or name it in CHROMIUM_PATH.')

const FIRST_PAGE_LIMIT_KB = 130
/** What one step may need at once. */
const STEP_CORES = 2
const STEP_BYTES = 3 * 1024 ** 3
const lanes = Math.max(2, Math.floor(Math.min(availableParallelism() / STEP_CORES, totalmem() / STEP_BYTES)))

const results = []

/** Runs one check; what it prints comes whole when it ends. */
const check = async (name, work) => {
  const startedAt = Date.now()
  const passed = (await work()) === 0
  results.push(passed)
  console.log(`\n${passed ? '✓' : '✗'} ${name} (${((Date.now() - startedAt) / 1000).toFixed(0)} s)`)
  return passed
}

const tool = async (command, args, env = {}) => {
  const { code, output } = await run(command, args, { env: { ...process.env, ...env } })
  process.stdout.write(output)
  return code
}

const startOnAndroid = async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'wenlow-android-'))
  try {
    const code = await exportApp('android', folder, ['--no-bytecode', '--no-minify'])
    if (code !== 0) return code
    const scripts = path.join(folder, '_expo', 'static', 'js', 'android')
    return await tool(process.execPath, ['scripts/phoneBundle.mjs', path.join(scripts, readdirSync(scripts)[0])])
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}

/** What a browser must download before it can draw the first screen, and what follows behind it. */
const checkFirstPage = () => {
  const page = readFileSync(path.join(root, 'dist', 'index.html'), 'utf8')
  const scripts = path.join(root, 'dist', '_expo', 'static', 'js', 'web')
  const files = readdirSync(scripts).map(name => ({
    name: name.replace(/-[0-9a-f]{32}\.js$/, ''),
    isFirst: page.includes(`src="/_expo/static/js/web/${name}"`),
    kilobytes: gzipSync(readFileSync(path.join(scripts, name))).length / 1024,
  }))
  const first = files.filter(file => file.isFirst).reduce((sum, { kilobytes }) => sum + kilobytes, 0)
  console.log(`\nFirst page: ${first.toFixed(0)} KB gzip, at most ${FIRST_PAGE_LIMIT_KB}. Behind it:`)
  for (const { name, kilobytes } of files.filter(file => !file.isFirst).sort((a, b) => b.kilobytes - a.kilobytes))
    console.log(`${kilobytes.toFixed(0).padStart(6)} KB  ${name}`)
  return first > 0 && first <= FIRST_PAGE_LIMIT_KB ? 0 : 1
}

// The longest begin first, and no more run at once than the machine carries.
const waiting = [
  ['web build', buildWeb],
  ['unit tests', () => tool(bin('jest'), ['--silent', `--maxWorkers=${lanes}`])],
  ['start on Android', startOnAndroid],
  ['types', () => tool(bin('tsc'), ['--noEmit', '-p', '.'])],
  ['lint', () => tool(bin('eslint'), ['.'])],
  ['imports', () => tool(bin('depcruise'), ['src'])],
]
let webBuilt = false
const work = async () => {
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const passed = await check(...next)
    if (next[1] === buildWeb) webBuilt = passed
  }
}
await Promise.all(Array.from({ length: lanes }, work))

// Journeys have the machine to themselves: they wait for what people see.
if (webBuilt) {
  await check('first page', checkFirstPage)
  const journeys = readdirSync(path.join(root, 'journeys')).filter(name => name.endsWith('.test.ts'))
  await check('browser journeys', () =>
    tool(
      process.execPath,
      ['--import', 'tsx', '--test', `--test-concurrency=${lanes}`, ...journeys.map(name => path.join('journeys', name))],
      { CHROMIUM_PATH: chromium },
    ),
  )
}

const passed = results.filter(Boolean).length
console.log(`\n${passed} passed, ${results.length - passed} failed`)
process.exit(passed === results.length ? 0 : 1)
