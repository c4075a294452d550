import { spawnSync } from 'node:child_process'
import path from 'node:path'

import { buildPhone, fail, install, phoneBuild } from './prepare.mjs'

// npm run phone [-- [ios] [slow] FLOW …]: runs the Android or iOS bundle through all or the named flows of
// e2e/mock-phone/flows.mjs and saves screenshots. "slow" delays requests; slow=2, slow=3 … use other seeds.
install()
const { flows } = await import('../e2e/mock-phone/flows.mjs')
const words = process.argv.slice(2)
const platform = words.includes('ios') ? 'ios' : 'android'
const slow = words.find(word => /^slow(=\d+)?$/.test(word))
const named = words.filter(word => word !== platform && word !== slow)
const unknown = named.filter(name => !flows[name])
if (unknown.length) fail(`There is no flow called ${unknown.join(', ')}. There are: ${Object.keys(flows).join(', ')}.`)

console.log('Building the app if it has changed …')
if ((await buildPhone(platform)) !== 0) fail('The app could not be built; see the error above.')
const pictures = path.join('.expo', `${platform}-pictures`)
const failed = (named.length ? named : Object.keys(flows)).filter(flow => {
  console.log(`\n${flow}`)
  const args = ['--import', 'tsx', 'e2e/mock-phone/runFlow.mjs', phoneBuild(platform), flow, pictures]
  const env = { ...process.env, PHONE: platform, ...(slow && { SLOW_LINE: slow.split('=')[1] ?? '1' }) }
  return spawnSync(process.execPath, args, { env, stdio: 'inherit' }).status !== 0
})
console.log(`\nScreenshots: ${pictures}`)
if (failed.length) fail(`Failed: ${failed.join(', ')}`)
