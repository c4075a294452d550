import { spawn } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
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
  // Prints each confirmed record. Large records make writes slow enough to be interrupted.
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

test('a failed write fails its requests, and the next one holds their changes', async () => {
  const file = join(folder, 'full.json')
  const { db, handle, whenSaved } = openStorage(file)
  const trips = db.collection('trips')
  const sent: string[] = []
  const change = (id: string) =>
    handle(async () => {
      whenSaved(() => sent.push(id))
      trips[id] = {}
    })
  await change('rome')

  jest.spyOn(files, 'writeFile').mockRejectedValueOnce(new Error('ENOSPC: no space left on device'))
  await expect(change('oslo')).rejects.toThrow('ENOSPC')
  expect([sent, Object.keys(readCollections(file).trips!)]).toEqual([['rome'], ['rome']])

  await change('bern')
  expect([sent, Object.keys(readCollections(file).trips!)]).toEqual([
    ['rome', 'oslo', 'bern'],
    ['rome', 'oslo', 'bern'],
  ])
})

test('a damaged file is named', () => {
  const file = join(folder, 'damaged.json')
  const whole = '{"trips":{"rome":{}}}'
  for (const text of ['', 'null', '{"trips":5}', whole.slice(0, -3), `${whole}\n{"tri\n${whole}`]) {
    writeFileSync(file, text)
    expect(() => openStorage(file)).toThrow(`${file} is damaged`)
  }
})
