import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { startServer } from './server'

const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('a second backend leaves the data of the first alone, also when it would begin anew', async () => {
  const dataFile = join(folder, 'data.json')
  const first = await startServer({ port: 0, dataFile })
  const kept = readFileSync(dataFile, 'utf8')
  for (const [port, reason] of [
    [0, `Another backend is using the data file ${dataFile}`],
    [first.port, 'EADDRINUSE'],
  ] as const) {
    await expect(startServer({ port, dataFile, fresh: true })).rejects.toThrow(reason)
  }
  expect(readFileSync(dataFile, 'utf8')).toBe(kept)

  await first.close()
  const next = await startServer({ port: 0, dataFile, fresh: true })
  expect(readFileSync(dataFile, 'utf8')).not.toBe(kept)
  await next.close()
})
