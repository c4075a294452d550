import { spawn, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)))

export const fail = message => {
  console.error(message)
  process.exit(1)
}

const checkNode = () => {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number)
  if (major < 20 || (major === 20 && minor < 19))
    fail(`Wenlow needs Node 20.19 or newer; this is ${process.versions.node}.`)
}

const hashOf = texts => texts.reduce((hash, text) => hash.update(text), createHash('sha256')).digest('hex')

const contains = (file, text) => existsSync(file) && readFileSync(file, 'utf8') === text

const packagesIn = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})

/** Optional packages may be missing, since most are for other systems. */
const hasAllPackages = () => {
  const installed = packagesIn(path.join(root, 'node_modules', '.package-lock.json'))
  return Object.entries(packagesIn(path.join(root, 'package-lock.json'))).every(
    ([place, { version, optional }]) =>
      place === '' || (installed[place] ? installed[place].version === version : optional),
  )
}

/** Installs the packages if the lock file lists one that is missing or has another version. */
export const install = () => {
  checkNode()
  if (hasAllPackages()) return
  console.log('Installing packages …')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (status !== 0) fail('The packages could not be installed; see the error above.')
}

const appSettings = ['.env', 'app.json', 'app.config.js', 'babel.config.js', 'metro.config.js', 'package-lock.json']
const appSources = ['src', 'assets', 'public', 'index.ts', ...appSettings]

const stateOf = file => {
  const stats = statSync(file)
  if (!stats.isDirectory()) return `${file}:${stats.size}:${stats.mtimeMs}\n`
  return readdirSync(file)
    .sort()
    .map(name => stateOf(path.join(file, name)))
    .join('')
}

/** Resolves with the exit code and the complete output. */
export const run = (command, args, options = {}) =>
  new Promise(resolve => {
    const child = spawn(command, args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'], ...options })
    const printed = []
    child.stdout.on('data', data => printed.push(data))
    child.stderr.on('data', data => printed.push(data))
    child.on('error', error => printed.push(Buffer.from(`${error}\n`)))
    child.on('close', code => resolve({ code: code ?? 127, output: Buffer.concat(printed) }))
  })

export const bin = name => path.join(root, 'node_modules', '.bin', name + (process.platform === 'win32' ? '.cmd' : ''))

// Removes unused exports, a third of the app behind the start screen. One setting needs the other.
const treeShaking = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' }

/** Prints output only on failure. */
const exportApp = async (platform, folder, options = []) => {
  const env = {
    ...process.env,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    CI: '1',
    ...(platform === 'web' && treeShaking),
  }
  const { code, output } = await run(bin('expo'), ['export', '-p', platform, '--output-dir', folder, ...options], {
    env,
  })
  if (code !== 0) process.stderr.write(output)
  return code
}

const scripts = path.join('_expo', 'static', 'js', 'web')

const shrinking = '--compress reduce_funcs=false --mangle --format ascii_only'.split(' ')

/** The bundler minifies each module separately, which takes longer and saves less. */
const shrinkScripts = async folder => {
  const files = readdirSync(path.join(folder, scripts)).map(name => path.join(folder, scripts, name))
  // The largest takes longest. All 80 at once would need several gigabytes of memory.
  files.sort((a, b) => statSync(b).size - statSync(a).size)
  const shrink = async () => {
    for (let file = files.shift(); file; file = files.shift()) {
      const { code, output } = await run(bin('terser'), [file, ...shrinking, '--output', file])
      if (code !== 0) {
        process.stderr.write(output)
        return code
      }
    }
    return 0
  }
  const codes = await Promise.all(Array.from({ length: availableParallelism() }, shrink))
  return codes.find(code => code !== 0) ?? 0
}

// The name contains a hash, so the page's preload link is completed after the build.
const nameAppScript = folder => {
  const app = readdirSync(path.join(folder, scripts)).find(name => /^App-.*\.js$/.test(name))
  const page = path.join(folder, 'index.html')
  const url = `/${scripts.split(path.sep).join('/')}/${app}`
  writeFileSync(page, readFileSync(page, 'utf8').replace('%APP_SCRIPT%', url))
}

const finishWeb = folder => {
  nameAppScript(path.join(root, folder))
  return shrinkScripts(path.join(root, folder))
}

// Read before `npm start` loads `.env`, which `npm test` doesn't: otherwise each would repeat the other's build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))

const buildIfChanged = async (platform, folder, options) => {
  const wanted = hashOf([...appSources.map(name => stateOf(path.join(root, name))), JSON.stringify(settings.sort())])
  const stamp = path.join(root, folder, '.built')
  if (contains(stamp, wanted)) return 0
  // An interrupted build leaves an incomplete folder.
  rmSync(stamp, { force: true })
  const code = (await exportApp(platform, folder, options)) || (platform === 'web' ? await finishWeb(folder) : 0)
  if (code !== 0) return code
  writeFileSync(stamp, wanted)
  return 0
}

/** Builds into `dist`, if the sources have changed. */
export const buildWeb = () => buildIfChanged('web', 'dist', ['--no-minify'])

/** Not minified, so that stack traces are readable. */
export const buildPhone = platform => buildIfChanged(platform, phoneBuild(platform), ['--no-bytecode', '--no-minify'])
export const phoneBuild = platform => path.join('.expo', `${platform}-build`)
