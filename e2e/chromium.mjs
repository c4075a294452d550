import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe']

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name)))
    .find(file => existsSync(file))

const quietly = (command, args) => spawnSync(command, args, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0

/** Path of a Chromium: CHROMIUM_PATH, PATH, Debian's packages, or Playwright's own. */
export const findChromium = async () => {
  const found = process.env.CHROMIUM_PATH ?? onPath()
  if (found) return found
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …')
    if (quietly('apt-get', ['update', '-qq']) && quietly('apt-get', ['install', '-y', '-qq', 'chromium']))
      return onPath()
  }
  const { chromium } = await import('playwright-core')
  const own = chromium.executablePath()
  if (existsSync(own)) return own
  console.log('Downloading Chromium …')
  return quietly('npx', ['playwright-core', 'install', 'chromium']) ? own : undefined
}
