import { mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'

import { Camera } from './camera.mjs'
import { isIphone } from './device.mjs'
import { flows } from './flows.mjs'
import { Phone } from './phone.mjs'
import { User } from './user.mjs'

// node --import tsx e2e/mock-phone/runFlow.mjs BUILD FLOW [SCREENSHOTS]: runs an exported Android bundle, or with
// PHONE=ios the iOS one, through a flow. SLOW_LINE=1 delays requests; other numbers are other seeds.
process.env.TZ ??= 'America/New_York'
const [build, flow, pictures] = process.argv.slice(2)
const { as, run, ...options } = flows[flow]

// A static import would resolve the mock backend's files incorrectly.
const { startServer } = await import('../../mock-backend/server.ts')
const { samplePassword } = await import('../../mock-backend/services/identity/accounts.ts')

const scripts = path.join(build, '_expo', 'static', 'js', isIphone ? 'ios' : 'android')
const folder = mkdtempSync(path.join(tmpdir(), 'wenlow-phone-'))
const backend = await startServer({ port: 0, dataFile: path.join(folder, 'data.json') })
const phone = new Phone(path.join(scripts, readdirSync(scripts)[0]), backend.url, options)
const user = new User(phone)
const camera = new Camera(phone, build)

if (pictures) mkdirSync(pictures, { recursive: true })
const shot = async name => {
  await user.settle()
  user.checkLowerEdge()
  if (pictures) await camera.take(path.join(pictures, `${name}.png`))
}
const signIn = async name => {
  await user.press('Log in')
  await user.press('Use phone / email')
  await user.press('EMAIL')
  await user.type('Email*', `${name}@example.com`)
  await user.type('Password*', samplePassword())
  await user.press('Log In', 'button')
  // Invitations open on Home by themselves; new users have none.
  if (name !== 'new') await user.press('Close', 'button')
}
const codeFor = async to => {
  let code
  const readOutbox = async () => {
    const reply = await fetch(`${backend.url}/dev/outbox?to=${encodeURIComponent(to)}`)
    code = (await reply.json()).find(message => message.code)?.code
    return code
  }
  // On a slow network the app's page for the code can open before the code is sent.
  await user.waitUntil(readOutbox, `No code was sent to ${to}.`)
  return code
}

try {
  phone.start()
  if (as) await signIn(as)
  await run(Object.assign(user, { codeFor, shot }))
  phone.loadAll()
  for (const { title, message } of phone.alerts) phone.report(`An alert waits: ${title}. ${message}`)
} catch (error) {
  phone.report(`${error.message}\nOn the screen: ${user.texts().join(' | ')}`)
  // If the screenshot itself failed, this one fails too.
  if (pictures) await camera.take(path.join(pictures, `${flow}-failed.png`)).catch(phone.report)
}
for (const warning of phone.warnings) console.log(`- ${warning.slice(0, 500)}`)
for (const refused of phone.network.refused) console.log(`- Refused: ${refused}`)
for (const problem of phone.problems) console.error(problem.slice(0, 2000))
await camera.close()
await backend.close()
rmSync(folder, { recursive: true, force: true })
process.exit(phone.problems.length ? 1 : 0)
