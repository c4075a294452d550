import assert from 'node:assert/strict'
import { test } from 'node:test'
import { parseArgs } from 'node:util'

import type { Page, Request } from 'playwright-core'

import { type Person, samplePeople } from '../../mock-backend/samplePeople'
import { logIn } from './logIn'
import { inView, press } from './pageActions'
import { draw } from './slowNetwork'
import { openTestEnvironment } from './testEnvironment'

// Presses random controls on a slow network and reports errors: node --import tsx e2e/browser/monkey.ts --seed 5
// --minutes 10
const { values } = parseArgs({
  options: {
    /** Seed of the first round. Each error names its round's seed, which reproduces it. */
    seed: { type: 'string', default: '1' },
    minutes: { type: 'string', default: '10' },
    /** Number of simultaneous users, who share trips and circles. */
    people: { type: 'string', default: '2' },
    /** Per user and round. */
    presses: { type: 'string', default: '80' },
    /** Longest round trip of a request. */
    ms: { type: 'string', default: '3000' },
  },
})
const ms = Number(values.ms)
const { planner, traveller, maya, liam } = samplePeople
const walkers = [planner, traveller, maya, liam].slice(0, Number(values.people))

const tabs = ['Home', 'Themes', 'Circles', 'Trips', 'Alerts', 'Menu']
const typed = ['Ann', 'Rome', 'Lake Trip', 'maya@example.com', '4155550111', '12']
/** Longest time a page may load. */
const LONGEST_MS = 60_000
/** Entry points, in turn: what to press, and what to type after "…". Random presses never complete a search. */
const beginnings: (string | RegExp)[][] = [
  [],
  ['Stays', /^Destination/, '…Rome', /^Rome/, 'Search'],
  [
    'Flights',
    'Where from?',
    '…Chicago',
    /^Chicago/,
    'Where to?',
    '…London',
    /^London/,
    'Select dates',
    'Done',
    'Search',
  ],
  ['Activities', /^Destination/, '…Rome', /^Rome/, 'Select dates', 'Select dates', 'Search'],
  [
    'Cars',
    'Pick-up',
    '…Los Ang',
    /^Los Angeles International/,
    /^Select Dates/,
    'Done',
    /^Time/,
    'Done',
    /^Time$/,
    'Done',
    'Search',
  ],
]
/** Controls that would end the run. A headless browser accepts no presses after opening another program. */
const leaves = /^(Logout|Delete Account|\+1 800|support@)/
/** Texts that change by themselves or show only once per device. */
const passes = /^([\ue000-\uf8ff]*|New|\d+[smhd]|You have .* waiting for you!)$/
const alarm = /^Error\b.*|.*(went wrong|couldn.t be).*/m

/** Controls whose centre isn't covered. */
const inReach = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('a, button, input, textarea, [tabindex]')].flatMap(element => {
      const { x, y, width, height } = element.getBoundingClientRect()
      const middle = [x + width / 2, y + height / 2] as const
      const isField = element.matches('input:not([type=file]), textarea')
      const canPress = isField || getComputedStyle(element).cursor === 'pointer'
      if (!canPress || !element.contains(document.elementFromPoint(...middle))) return []
      const name = element.ariaLabel || element.innerText || element.getAttribute('placeholder') || ''
      // Glyphs are characters of an icon font.
      return {
        name: name.replace(/[\s\ue000-\uf8ff]+/g, ' ').trim(),
        isField,
        isTab: element.role === 'tab',
        middle,
        size: width * height,
      }
    }),
  )

/** Reopens the app if Back has left it. */
const goBack = async (page: Page) => {
  await page.goBack({ waitUntil: 'commit' })
  await page.waitForTimeout(300)
  if (page.url() === 'about:blank') await page.goForward()
}

const textOf = (page: Page) => page.locator('body').innerText()

/** Presses random controls of a page and returns the errors. */
const walk = async (page: Page, seed: number, person: Person) => {
  const trail: string[] = []
  const faults = new Set<string>()
  const note = (fault: string) => {
    if (faults.has(fault)) return
    faults.add(fault)
    console.log(`\n${person.firstName}, seed ${seed}: ${fault}\n  after ${trail.slice(-15).join(' → ')}`)
  }
  const calls = new Set<Request>()
  page.on('request', call => /\/(api|identity)\//.test(call.url()) && calls.add(call))
  for (const ended of ['requestfinished', 'requestfailed'] as const)
    page.on(ended as 'request', call => calls.delete(call))
  page.on('pageerror', error => note(`page error: ${error.stack}`))
  page.on(
    'console',
    message => message.type() === 'error' && note(`console: ${message.text()} ${message.location().url}`),
  )
  page.on('filechooser', chooser => void chooser.setFiles('assets/pictures/Class-trip.webp'))
  page.context().on('page', other => void other.close())

  let drawn = 0
  const random = () => draw(seed, person.userId, ++drawn)
  const oneOf = <Thing>(things: Thing[]) => things[Math.floor(random() * things.length)]!

  const waysOn = async () => {
    const start = Date.now()
    for (;;) {
      // On a busy machine Back may leave the app later than `goBack` waits.
      if (page.url() === 'about:blank') await page.goForward()
      const ways = (await inReach(page)).filter(({ name }) => !leaves.test(name))
      const isLate = Date.now() - start > LONGEST_MS
      if (isLate) note('there is no way on')
      // This sheet has no controls; Back closes it.
      const isText = await page.getByRole('dialog', { name: 'Your trip planner' }).isVisible()
      if (ways.length || isLate || isText) return ways
      await page.waitForTimeout(500)
    }
  }

  const step = async () => {
    await page.waitForTimeout(random() ** 3 * ms)
    if (random() < 0.2) await page.mouse.wheel(0, 600)
    const things = await waysOn()
    if (!things.length || random() < 0.1) {
      trail.push('Back')
      return goBack(page)
    }
    const timesPressed = ({ name }: { name: string }) => trail.filter(done => done === name).length
    // Prefers controls that were pressed rarely.
    const [rarest] = [oneOf(things), oneOf(things), oneOf(things)].sort((a, b) => timesPressed(a) - timesPressed(b))
    const { name, isField, middle } = random() < 0.2 ? things.at(-1)! : rarest!
    trail.push(name)
    await page.mouse.click(...middle)
    if (isField) await page.keyboard.type(oneOf(typed))
  }

  /** The page's text once it has stopped changing. Overlays that opened by themselves are closed. */
  const settled = async (): Promise<string> => {
    const start = Date.now()
    for (let before = '', now = await textOf(page); before !== now || calls.size; now = await textOf(page)) {
      if (Date.now() - start > LONGEST_MS) {
        note(`it never comes to rest: ${[...calls].map(call => call.url()).join(' ')}`)
        break
      }
      before = now
      await page.waitForTimeout(700)
    }
    if (!(await page.getByRole('dialog').filter({ visible: true }).count())) return textOf(page)
    await goBack(page)
    return settled()
  }

  /** The texts of all tabs, and of the first trip and circle. */
  const readAll = async () => {
    const said: Record<string, string[]> = {}
    const read = async (name: string) => {
      const lines = (await settled()).split('\n')
      said[name] = lines.filter(line => !passes.test(line))
    }
    const innerTabs = async () => (await inReach(page)).filter(({ name, isTab }) => isTab && !tabs.includes(name))
    const isOnTabs = async () => (await inReach(page)).some(({ name }) => name === 'Themes')
    for (await settled(); !(await isOnTabs()); await settled()) await goBack(page)
    for (const tab of tabs) {
      await press(page, tab, 'tab')
      await settled()
      const [all] = await innerTabs()
      if (all) await page.mouse.click(...all.middle)
      await read(tab)
      if (!['Circles', 'Trips'].includes(tab)) continue
      // Lists keep their scroll position, but not after a reload.
      await page.mouse.move(195, 500)
      await page.mouse.wheel(0, -10_000)
      await settled()
      const [card] = (await inReach(page)).sort((one, other) => other.size - one.size)
      await page.mouse.click(...card!.middle)
      await settled()
      for (const inner of await innerTabs()) {
        await page.mouse.click(...inner.middle)
        await read(`${tab} → ${inner.name.replace(/ \(\d+\)/, '')}`)
      }
      await goBack(page)
    }
    return said
  }

  for (const next of beginnings[(seed + walkers.indexOf(person)) % beginnings.length]!) {
    if (typeof next === 'string' && next.startsWith('…')) await inView(page.getByRole('textbox')).fill(next.slice(1))
    else await press(page, next)
  }
  for (let presses = 0; presses < Number(values.presses); presses++) {
    await step()
    const words = alarm.exec(await textOf(page))
    if (words) note(`it says “${words[0]}”`)
  }
  const before = await readAll()
  await page.reload()
  await page.getByRole('tab', { name: 'Themes' }).waitFor()
  for (const [name, lines] of Object.entries(await readAll())) {
    const old = before[name] ?? []
    const gone = old.filter(line => !lines.includes(line))
    const come = lines.filter(line => !old.includes(line))
    if (gone.length || come.length) note(`${name} says “${gone.join(' / ')}”, and after a reload “${come.join(' / ')}”`)
  }
  await page.close()
  return faults.size
}

const end = Date.now() + Number(values.minutes) * 60_000
const walkOn = async (seed: number) => {
  await test(`seed ${seed}`, async () => {
    const env = await openTestEnvironment({ line: { ms, seed } })
    const found = await Promise.all(walkers.map(async one => walk(await logIn(env, one.email), seed, one)))
    assert.deepEqual(
      found,
      walkers.map(() => 0),
    )
  })
  if (Date.now() < end) await walkOn(seed + 1)
}
void walkOn(Number(values.seed))
