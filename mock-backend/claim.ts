import { createHash } from 'node:crypto'
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { StartFailure } from './startFailure'

/** The system frees such an address when its process ends, even after a crash. */
const addressFor = (file: string, folder: string) => {
  const name = `wenlow-${createHash('sha256').update(file).digest('hex').slice(0, 20)}`
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(folder, `${name}.sock`)
}

const isReachable = (address: string) =>
  new Promise<boolean>(resolve => {
    const caller = connect(address)
    caller.once('error', () => resolve(false))
    caller.once('connect', () => {
      caller.destroy()
      resolve(true)
    })
  })

/** Locks a data file, given by its real path, against a second backend. Returns the function that unlocks it. */
export const claim = async (file: string) => {
  // Processes may use different temporary folders, so the lock file names the folder of its holder's socket.
  const lock = `${file}.lock`
  const folders = [tmpdir(), ...(existsSync(lock) ? [readFileSync(lock, 'utf8')] : [])]
  const isHeld = await Promise.all(folders.map(folder => isReachable(addressFor(file, folder))))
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
