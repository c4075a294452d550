import { createHash } from 'node:crypto'
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { StartFailure } from './startFailure'

/** The system lets go of such an address when its process ends, however that happens. */
const addressFor = (file: string, folder: string) => {
  const name = `wenlow-${createHash('sha256').update(file).digest('hex').slice(0, 20)}`
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(folder, `${name}.sock`)
}

const answers = (address: string) =>
  new Promise<boolean>(resolve => {
    const caller = connect(address)
    caller.once('error', () => resolve(false))
    caller.once('connect', () => {
      caller.destroy()
      resolve(true)
    })
  })

/**
 * Makes sure that one backend alone writes to a data file, given by the path where it really lies. Returns the way to
 * let go of it.
 */
export const claim = async (file: string) => {
  // Not every process keeps its temporary files in the same folder, so the data's own tells where its holder answers.
  const lock = `${file}.lock`
  const folders = [tmpdir(), ...(existsSync(lock) ? [readFileSync(lock, 'utf8')] : [])]
  const isHeld = await Promise.all(folders.map(folder => answers(addressFor(file, folder))))
  if (isHeld.includes(true)) {
    throw new StartFailure(
      `Another backend is using the data file ${file}. Stop that one first, or choose a file with --data.`,
    )
  }
  const address = addressFor(file, tmpdir())
  if (process.platform !== 'win32') rmSync(address, { force: true })
  const holder = createServer(caller => caller.destroy())
  await new Promise<void>((done, failed) => holder.once('error', failed).listen(address, done))
  holder.unref()
  writeFileSync(lock, tmpdir())
  return () => {
    holder.close()
    rmSync(lock, { force: true })
  }
}
