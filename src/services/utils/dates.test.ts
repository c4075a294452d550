import { execFileSync } from 'node:child_process'
import { join } from 'node:path'

import { getDealsDate } from './dates'

// Node reads the time zone at start, so each one needs its own process.
const runTable = (TZ: string) => {
  const file = join(__dirname, 'dates.table.ts')
  return JSON.parse(
    execFileSync(process.execPath, ['--import', 'tsx', file], { env: { ...process.env, TZ }, encoding: 'utf8' }),
  ) as { offset: number; table: [unknown, unknown][] }
}

test.each([
  ['Pacific/Honolulu', 600],
  ['America/Los_Angeles', 480],
  ['Atlantic/Azores', 60],
  ['Europe/London', 0],
  ['Europe/Moscow', -180],
  ['Asia/Kolkata', -330],
  ['Australia/Sydney', -660],
  ['Pacific/Auckland', -780],
])('dates hold in %s', (zone, minutesBehindUtc) => {
  const { offset, table } = runTable(zone)
  expect(offset).toBe(minutesBehindUtc)
  expect(table.map(([said]) => said)).toEqual(table.map(([, expected]) => expected))
})

test('the deals window crosses the end of a month', () => {
  jest.useFakeTimers({ now: new Date(2024, 0, 30, 23) })
  expect(getDealsDate()).toBe('Feb 1 - Feb 6')
  jest.useRealTimers()
})
