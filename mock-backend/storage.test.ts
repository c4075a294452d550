import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import type * as Files from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { openStorage, readCollections } from './storage'

jest.mock('node:fs/promises', () => ({ ...jest.requireActual<typeof Files>('node:fs/promises') }))
const files = jest.requireMock<typeof Files>('node:fs/promises')

const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('loses nothing that was confirmed when the process is killed in the middle of writing', async () => {
  const file = join(folder, 'killed.json')
  // Each confirmed record is reported. They are long enough for every write to be hit, and to call for a new file.
  const program = `
    const { openStorage } = require('./mock-backend/storage.ts')
    const { db, save } = openStorage(${JSON.stringify(file)})
    const records = db.collection('records')
    const add = async id => {
      records['r' + id] = 'x'.repeat(400_000)
      await save()
      process.stdout.write(id + '\\n')
      void add(id + 2)
    }
    void add(Object.keys(records).length * 2)
    void add(Object.keys(records).length * 2 + 1)
  `
  for (let round = 0; round < 5; round++) {
    const writer = spawn(process.execPath, ['--import', 'tsx', '--eval', program])
    let output = ''
    const enough = new Promise<void>(resolve =>
      writer.stdout.on('data', text => {
        output += text
        if (output.split('\n').length > 6) setTimeout(resolve, round * 7)
      }),
    )
    await enough
    writer.kill('SIGKILL')
    await new Promise(resolve => writer.once('close', resolve))

    const records = openStorage(file).db.collection('records')
    const confirmed = output.split('\n').slice(0, -1)
    expect(confirmed.filter(id => !records[`r${id}`])).toEqual([])
    expect(Object.values(records).every(text => String(text).length === 400_000)).toBe(true)
  }
}, 60_000)

test('a save that comes during a write waits for the one that holds its change', async () => {
  const file = join(folder, 'shared.json')
  const { db, save } = openStorage(file)
  const records = db.collection<number>('records')
  const saves = []
  for (let i = 0; i < 50; i++) {
    records[`r${i}`] = i
    saves.push(save())
  }
  await Promise.all(saves)
  expect(Object.keys(openStorage(file).db.collection('records'))).toHaveLength(50)
  expect(openStorage(file).db.collection('records').constructor).toBeUndefined()
})

test('a record that can’t be written keeps nobody else’s from being saved', async () => {
  const file = join(folder, 'broken.json')
  const { db, save } = openStorage(file)
  const records = db.collection<unknown>('records')
  records.grown = 'as it was'
  await save()

  const endless: { next?: object } = {}
  endless.next = endless
  Object.assign(records, { grown: endless, added: endless, other: 'new' })
  const told = jest.spyOn(console, 'error').mockImplementation(() => {})
  await save()
  expect(told).toHaveBeenCalledTimes(2)
  expect({ ...openStorage(file).db.collection('records') }).toEqual({ grown: 'as it was', other: 'new' })
})

test('a request whose changes can’t be written is undone, with those that were waiting behind it', async () => {
  const file = join(folder, 'full.json')
  const { db, handle, whenSaved } = openStorage(file)
  const trips = db.collection<{ name: string }>('trips')
  const told: string[] = []
  const change = (id: string, name: string) =>
    handle(async () => {
      whenSaved(() => told.push(name))
      trips[id] = { ...trips[id], name }
    })
  await change('old', 'Rome')

  jest.spyOn(files, 'appendFile').mockImplementationOnce(async (_, line) => {
    writeFileSync(file, String(line).slice(0, 9), { flag: 'a' })
    throw new Error('ENOSPC: no space left on device')
  })
  const results = await Promise.allSettled([change('old', 'Paris'), change('new', 'Oslo'), change('old', 'Bern')])
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected'])
  expect({ ...trips }).toEqual({ old: { name: 'Rome' } })

  // The second changes back what the first still writes.
  const first = change('old', 'Lima')
  await new Promise(begun => process.nextTick(begun))
  await Promise.all([first, change('old', 'Rome'), change('new', 'Oslo')])
  const expected = { old: { name: 'Rome' }, new: { name: 'Oslo' } }
  expect({ ...trips }).toEqual(expected)
  expect({ ...readCollections(file).trips }).toEqual(expected)
  expect(told.sort()).toEqual(['Lima', 'Oslo', 'Rome', 'Rome'])
})

test('only what has changed is written, wherever it was changed', async () => {
  const file = join(folder, 'lean.json')
  const { db, handle, save } = openStorage(file)
  const trips = db.collection<{ days?: { name: string }[] }>('trips')
  Object.assign(trips, { rome: { days: [{ name: 'Monday' }] }, oslo: {}, bern: {} })
  await save()
  const lineAfter = async (act: () => void, onlyReads = false) => {
    const earlier = readFileSync(file, 'utf8')
    await handle(async () => act(), onlyReads)
    return readFileSync(file, 'utf8').slice(earlier.length)
  }
  expect(await lineAfter(() => void Object.values(trips).length)).toBe('')
  expect(
    await lineAfter(() => {
      delete trips.oslo
      for (const { days } of Object.values(trips)) if (days?.[0]) days[0].name = 'Sunday'
    }),
  ).toBe('\n{"trips":{"oslo":null,"rome":{"days":[{"name":"Sunday"}]}}}')
  expect(await lineAfter(() => void (trips.lima = {}), true)).toBe('\n{"trips":{"lima":{}}}')
  const later = openStorage(file)
  const found = later.db.collection('trips')
  expect({ ...found }).toEqual({ rome: { days: [{ name: 'Sunday' }] }, bern: {}, lima: {} })

  const earlier = readFileSync(file, 'utf8')
  found.bonn = {}
  await later.save()
  expect(readFileSync(file, 'utf8')).toBe(`${earlier}\n{"trips":{"bonn":{}}}`)
})

test('records that share something are found together, whatever has come, gone or been undone since', async () => {
  const { db, handle } = openStorage(join(folder, 'groups.json'))
  const guests = db.collection<{ trip: string }>('guests')
  const tripOf = ({ trip }: { trip: string }) => trip
  const inRome = () => db.group('guests', tripOf, 'Rome').length
  Object.assign(guests, { ada: { trip: 'Rome' }, ben: { trip: 'Oslo' } })
  expect([inRome(), db.group('guests', tripOf, 'Bern')]).toEqual([1, []])
  guests.ben = { trip: 'Rome' }
  expect(inRome()).toBe(2)
  delete guests.ada
  expect(inRome()).toBe(1)

  jest.spyOn(files, 'appendFile').mockRejectedValueOnce(new Error('ENOSPC: no space left on device'))
  await expect(handle(async () => void (guests.cleo = { trip: 'Rome' }))).rejects.toThrow('ENOSPC')
  expect(inRome()).toBe(1)
})

test('a damaged file is named, and a line that was cut off is not missed', async () => {
  const file = join(folder, 'damaged.json')
  const whole = '{"trips":{"rome":{}}}'
  for (const text of ['', 'null', '{"trips":5}', whole.slice(0, -3), `${whole}\n{"tri\n${whole}`]) {
    writeFileSync(file, text)
    expect(() => openStorage(file)).toThrow(`${file} is damaged`)
  }
  writeFileSync(file, `${whole}\n{"trips":{"os`)
  const { db, save } = openStorage(file)
  const trips = db.collection('trips')
  expect({ ...trips }).toEqual({ rome: {} })
  trips.bern = {}
  await save()
  expect({ ...readCollections(file).trips }).toEqual({ rome: {}, bern: {} })
})
