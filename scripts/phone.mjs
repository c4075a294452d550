import { spawnSync } from 'node:child_process'
import path from 'node:path'

import { androidBuild, buildAndroid, fail, install } from './prepare.mjs'

// npm run phone               takes the Android app along all roads of journeys/bundle/roads.mjs, and takes pictures
// npm run phone -- stay car   only along these
install()
const { roads } = await import('../journeys/bundle/roads.mjs')
const named = process.argv.slice(2)
const unknown = named.filter(name => !roads[name])
if (unknown.length) fail(`There is no road called ${unknown.join(', ')}. There are: ${Object.keys(roads).join(', ')}.`)

console.log('Building the Android app if it has changed …')
if ((await buildAndroid()) !== 0) fail('The Android app could not be built; the reason stands above.')
const pictures = path.join('.expo', 'phone-pictures')
const failed = (named.length ? named : Object.keys(roads)).filter(road => {
  console.log(`\n${road}`)
  const args = ['--import', 'tsx', 'journeys/bundle/walk.mjs', androidBuild, road, pictures]
  return spawnSync(process.execPath, args, { stdio: 'inherit' }).status !== 0
})
console.log(`\nThe pictures lie in ${pictures}.`)
if (failed.length) fail(`Failed: ${failed.join(', ')}`)
