/*
 * Checks that a data file belongs to one running backend at a time. It starts real servers on free
 * ports and compares the file's content before and after.
 */
import { mkdtempSync, readFileSync, realpathSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { startServer } from './server'

/**
 * The system's temporary folder can itself be a link, and the expected message contains the
 * resolved path.
 */
const folder = realpathSync(mkdtempSync(join(tmpdir(), 'wenlow-')))
afterAll(() => rmSync(folder, { recursive: true }))

test('a second backend can’t use the data file of the first, not even to reset it', async () => {
  const dataFile = join(folder, 'data.json')
  const first = await startServer({ port: 0, dataFile })
  const saved = readFileSync(dataFile, 'utf8')
  const link = join(folder, 'link')
  symlinkSync(folder, link)
  const inUse = `Another backend is using the data file ${dataFile}`
  for (const [port, way, temporary, reason] of [
    [0, dataFile, tmpdir(), inUse],
    [0, join(link, 'data.json'), tmpdir(), inUse],
    [0, dataFile, folder, inUse],
    [first.port, dataFile, tmpdir(), 'EADDRINUSE'],
  ] as const) {
    // `tmpdir()` follows TMPDIR, so this shows that the lock works between backends with different
    // temporary folders.
    const changed = jest.replaceProperty(process, 'env', { ...process.env, TMPDIR: temporary })
    await expect(startServer({ port, dataFile: way, fresh: true })).rejects.toThrow(reason)
    changed.restore()
  }
  // `fresh` would have rewritten the file, so equal content proves that each attempt failed before
  // the reset.
  expect(readFileSync(dataFile, 'utf8')).toBe(saved)

  await first.close()
  const next = await startServer({ port: 0, dataFile, fresh: true })
  expect(readFileSync(dataFile, 'utf8')).not.toBe(saved)
  await next.close()
})
