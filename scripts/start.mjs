import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import { createServer } from 'node:net'

import { bin, buildWeb, fail, install, root } from './prepare.mjs'

install()
// Expo reads this file by itself; the mock backend needs it too.
if (existsSync('.env')) process.loadEnvFile('.env')

// npm start [-- --fresh --bare --data FILE] serves the built app and the mock backend on one address; npm run dev adds
// hot reload.
const isDev = process.argv.includes('--dev')
const options = process.argv.slice(2).filter(name => name !== '--dev')
const port = Number(process.env.PORT ?? 4000)
const metroPort = Number(process.env.METRO_PORT ?? 8081)

const isFree = candidate =>
  new Promise(resolve => {
    const probe = createServer()
    probe.once('error', () => resolve(false))
    probe.listen(candidate, process.env.HOST ?? '127.0.0.1', () => probe.close(() => resolve(true)))
  })

if (!Number.isInteger(port) || port < 1 || port > 65535)
  fail(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`)
if (!(await isFree(port)))
  fail(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm ${isDev ? 'run dev' : 'start'}`)

const children = []
const start = (name, args, env = {}) => {
  const child = spawn(bin(name), args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } })
  children.push(child)
  child.on('exit', code => {
    children.forEach(other => other.kill())
    process.exit(code ?? 0)
  })
}

if (isDev) {
  if (!(await isFree(metroPort))) fail(`Port ${metroPort} is taken; the bundler needs it.`)
  start('expo', ['start', '--port', String(metroPort)], { EXPO_NO_TELEMETRY: '1' })
} else {
  console.log('Building the web app if it has changed …')
  if ((await buildWeb()) !== 0) fail('The web app could not be built; see the error above.')
}
// Only now, so that Ctrl+C ends the build: the interrupted bundler exits with 0, as after a complete one.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => children.forEach(child => child.kill(signal)))
start('tsx', [
  'mock-backend/server.ts',
  '--port',
  String(port),
  ...(isDev ? ['--proxy', `http://127.0.0.1:${metroPort}`] : ['--web', 'dist']),
  ...options,
])
