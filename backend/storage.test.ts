import { spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { openStorage } from './storage'

const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('loses nothing that was confirmed when the process is killed in the middle of writing', async () => {
  const file = join(folder, 'killed.json')
  // Each confirmed record is reported; the ballast makes every write long enough to be hit.
  const program = `
    const { openStorage } = require('./backend/storage.ts')
    const { db, save } = openStorage(${JSON.stringify(file)})
    const records = db.collection('records')
    records.ballast = 'x'.repeat(5_000_000)
    const add = async id => {
      records['r' + id] = true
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
