import { readdirSync, readFileSync } from 'node:fs'
import { availableParallelism, totalmem } from 'node:os'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

import { bin, buildPhone, buildWeb, fail, install, phoneBuild, root, run } from './prepare.mjs'

// npm test [-- CHECK …]
install()

const FIRST_PAGE_LIMIT_KB = 115
/** Estimated need of one check. */
const STEP_CORES = 2
const STEP_BYTES = 3 * 1024 ** 3
/** Ends a browser test file that hangs. */
const BROWSER_TEST_TIMEOUT_MS = 480_000
const lanes = Math.max(2, Math.floor(Math.min(availableParallelism() / STEP_CORES, totalmem() / STEP_BYTES)))

const results = []

/** Prints a check's output when it ends, so that parallel checks don't mix. */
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

const runOnAndroid = async () => {
  const code = await buildPhone('android')
  return (
    code || tool(process.execPath, ['--import', 'tsx', 'e2e/mock-phone/runFlow.mjs', phoneBuild('android'), 'stay'])
  )
}

/** Limits the download that the first screen needs, and lists the chunks that load later. */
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

const runBrowserTests = async () => {
  const { findChromium } = await import('../e2e/chromium.mjs')
  const chromium = await findChromium()
  if (!chromium) fail('The browser tests need Chromium: install it, or name it in CHROMIUM_PATH.')
  const folder = path.join('e2e', 'browser')
  const files = readdirSync(path.join(root, folder)).filter(name => name.endsWith('.test.ts'))
  const options = [
    '--import',
    'tsx',
    '--test',
    `--test-concurrency=${lanes}`,
    `--test-timeout=${BROWSER_TEST_TIMEOUT_MS}`,
  ]
  return tool(process.execPath, [...options, ...files.map(name => path.join(folder, name))], {
    CHROMIUM_PATH: chromium,
  })
}

// Ordered by duration, the longest first.
const checks = {
  build: buildWeb,
  units: () => tool(bin('jest'), ['--silent', `--maxWorkers=${lanes}`]),
  android: runOnAndroid,
  types: () => tool(bin('tsc'), ['--noEmit', '-p', '.']),
  lint: () => tool(bin('eslint'), ['.']),
  imports: () => tool(bin('depcruise'), ['src']),
  format: () => tool(bin('biome'), ['check', '.']),
}
// They need the web build, and run alone, since they are sensitive to load.
const checksOfBuild = { size: checkFirstPage, e2e: runBrowserTests }

const known = [...Object.keys(checks), ...Object.keys(checksOfBuild)]
const named = process.argv.slice(2)
const unknown = named.filter(name => !known.includes(name))
if (unknown.length) fail(`There is no check called ${unknown.join(', ')}. There are: ${known.join(', ')}.`)
const isWanted = name => !named.length || named.includes(name)
const laterChecks = Object.entries(checksOfBuild).filter(([name]) => isWanted(name))

const waiting = Object.entries(checks).filter(([name]) => isWanted(name) || (name === 'build' && laterChecks.length))
let isBuilt = false
const work = async () => {
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    const passed = await check(...next)
    if (next[0] === 'build') isBuilt = passed
  }
}
await Promise.all(Array.from({ length: lanes }, work))
if (isBuilt) for (const later of laterChecks) await check(...later)

const passed = results.filter(Boolean).length
console.log(`\n${passed} passed, ${results.length - passed} failed`)
process.exit(passed === results.length ? 0 : 1)
