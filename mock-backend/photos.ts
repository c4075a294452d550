/*
 * Stores uploaded pictures as files and serves them at three access levels. An upload is checked
 * by name, size and first bytes, then stored under a key that, unless it is public, contains the
 * owner's ID. Public photos are read directly; for the others a signed-in user first requests a
 * URL, whose signature the reading route computes again. Both sides must therefore build the path
 * in the same form, `access/userId/key`.
 */
import { createHmac, randomBytes } from 'node:crypto'
import { link, mkdir, readFile, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

import { type Context, Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'

import { currentUser, refuse } from './frame'

const LIMIT = 15 * 1024 * 1024

const uuid = '[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}'
/** Keys of uploads: a folder, a UUID and an optional file extension. */
const uploadKey = new RegExp(`^(?:profile|photos|trips)/${uuid}(?:\\.\\w*)?$`)
/**
 * One dot and no slash are allowed, so a name can't lead out of the samples folder.
 */
const sampleKey = /^samples\/([\w-]+\.\w+)$/

/**
 * Latin-1 maps each byte to one character, so the texts compare byte by byte. Input that is too
 * short gives a shorter text and thus false.
 */
const startsWith = (bytes: Uint8Array, text: string, at = 0) =>
  Buffer.from(bytes.subarray(at, at + text.length)).toString('latin1') === text

/** The type is read from the file's first bytes: keys may lack an extension or have a wrong one. */
const imageType = (bytes: Uint8Array) => {
  if (startsWith(bytes, '\xff\xd8\xff')) return 'image/jpeg'
  if (startsWith(bytes, '\x89PNG\r\n\x1a\n')) return 'image/png'
  if (startsWith(bytes, 'GIF8')) return 'image/gif'
  // Bytes 4 to 7 hold the file's length, so the second mark is looked for at 8.
  if (startsWith(bytes, 'RIFF') && startsWith(bytes, 'WEBP', 8)) return 'image/webp'
  if (startsWith(bytes, 'ftypavif', 4)) return 'image/avif'
  if (/^ftyp(heic|heix|mif1|msf1)$/.test(Buffer.from(bytes.subarray(4, 12)).toString('latin1'))) return 'image/heic'
  return undefined
}

/**
 * Any failure to read counts as a missing file, which `show` answers with 404.
 */
const readBytes = async (file: string) => {
  try {
    return new Uint8Array(await readFile(file))
  } catch {
    return undefined
  }
}

/** URLs of sample photos for the host that the client used. */
export const samplePictureAt = (c: Context) => {
  const { origin } = new URL(c.req.url)
  return (name: string) => `${origin}/photos/public/samples/${name}.webp`
}

/** Object store for uploaded photos, with the sample photos under `public/samples/`. */
export const createPhotos = (folder: string, samples: string) => {
  // `private/<id>/photos/<uuid>.png` becomes `private_<id>_photos_<uuid>_png`. Without slashes and
  // dots, the file stays directly in the folder.
  const fileOf = (key: string) => join(folder, key.replace(/[/.]/g, '_'))

  // Writes a draft first and then links it to its final name, so a reader never finds half a
  // photo. Linking fails if the name exists, where renaming would replace the file.
  const store = async (key: string, bytes: Uint8Array) => {
    await mkdir(folder, { recursive: true })
    // A random name keeps simultaneous uploads of one key apart. The draft is in the same folder
    // because hard links can't cross file systems.
    const draft = join(folder, `${crypto.randomUUID()}.new`)
    try {
      await writeFile(draft, bytes, { flush: true })
      // Keys are public, so an upload never replaces a different photo; the same file again is a retry.
      await link(draft, fileOf(key))
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
      const stored = await readFile(fileOf(key))
      if (!stored.equals(bytes)) refuse(409, 'There is already another photo with this name.')
    } finally {
      // After linking, this removes just the draft's name; the photo stays under its key. `force`
      // covers a draft that was never created.
      await rm(draft, { force: true })
    }
  }

  const show = async (c: Context, file: string | undefined, caching: string) => {
    const bytes = file && (await readBytes(file))
    if (!bytes) return refuse(404, 'There is no such photo.')
    c.header('content-type', imageType(bytes) ?? 'application/octet-stream')
    c.header('cache-control', caching)
    return c.body(bytes)
  }

  // Made anew at each start, so signed URLs don't outlive the process.
  const secret = randomBytes(32)
  const sign = (path: string, until: string) => createHmac('sha256', secret).update(`${path} ${until}`).digest('hex')

  const routes = new Hono()

  routes.put(
    '/:folder{public|protected|private}/:key{.+}',
    bodyLimit({ maxSize: LIMIT, onError: () => refuse(413, 'This photo is too large. The limit is 15 MB.') }),
    async c => {
      const { userId } = currentUser(c)
      const { folder: access, key } = c.req.param()
      if (!uploadKey.test(key)) refuse(400, 'This is not a name for a photo.')
      const bytes = new Uint8Array(await c.req.arrayBuffer().catch(() => refuse(400, 'The upload was cut off.')))
      if (!imageType(bytes)) refuse(415, 'Only pictures can be uploaded.')
      // The owner's ID comes from the signed-in user, not from the request, so nobody can upload
      // into another user's folder.
      await store(access === 'public' ? key : `${access}/${userId}/${key}`, bytes)
      return c.json({ key })
    },
  )

  routes.get('/public/:key{.+}', async c => {
    const key = c.req.param('key')
    const sample = sampleKey.exec(key)?.[1]
    const file = sample ? join(samples, sample) : uploadKey.test(key) ? fileOf(key) : undefined
    // An upload's content never changes under its key, so browsers may keep it for a year. A
    // sample file can be exchanged, so it is kept for an hour.
    return show(c, file, sample ? 'public, max-age=3600' : 'public, max-age=31536000, immutable')
  })

  // A signed URL that expires. Only the owner can request one for a private photo.
  routes.get('/signed-address', c => {
    const { userId } = currentUser(c)
    const { folder: access = 'public', key = '', expiresIn, targetIdentityId = userId } = c.req.query()
    if (!uploadKey.test(key)) refuse(400, 'This is not a name for a photo.')
    const address = `${new URL(c.req.url).origin}/photos`
    if (access === 'public') return c.json({ url: `${address}/public/${key}` })
    const path = `${access}/${access === 'protected' ? targetIdentityId : userId}/${key}`
    // `expiresIn` is in seconds: 60 gives a time 60,000 ms from now. If it is missing, the result
    // is "NaN", which the reading route refuses.
    const until = String(Date.now() + Number(expiresIn) * 1000)
    return c.json({ url: `${address}/${path}?until=${until}&signature=${sign(path, until)}` })
  })

  routes.get('/:folder{protected|private}/:key{.+}', c => {
    const { until = '', signature } = c.req.query()
    const path = `${c.req.param('folder')}/${c.req.param('key')}`
    // The negated comparison also refuses a time that isn't a number; `<=` would let NaN pass.
    if (signature !== sign(path, until) || !(Number(until) > Date.now())) refuse(403, 'This address no longer holds.')
    return show(c, fileOf(path), 'no-store')
  })

  // Deleting the whole folder is fine while running, since `store` creates it again.
  return { routes, clear: () => rm(folder, { recursive: true, force: true }) }
}
