/*
 * Runs the app's storage client against the mock photo routes in one process. The global `fetch`
 * hands its requests straight to the test backend, so no port is opened, and the client's identity
 * is whichever person `as` selected last.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

import { testBackend } from '../test-utils/testBackend'
import { createPhotos } from './photos'
import { type Person, samplePeople } from './samplePeople'

/**
 * Jest moves `jest.mock` calls above other code and lets their factories use outer variables whose
 * names start with "mock".
 */
let mockToken = ''
jest.mock('@/platform/identity', () => ({ idToken: async () => mockToken }))
jest.mock('@/platform/upload', () => jest.requireActual('@/platform/upload.web'))

const folder = mkdtempSync(join(tmpdir(), 'wenlow-'))
afterAll(() => rmSync(folder, { recursive: true }))

const server = testBackend({ '/photos': () => createPhotos(folder, folder).routes }, [])
global.fetch = async (...args: Parameters<typeof fetch>) => server.fetch(new Request(...args))

const as = (person: Person) => {
  mockToken = server.tokenOf(person)
}
const key = 'photos/3f0c2a9e-1b7d-4c58-9a34-5d2e8f6b7c10.png'
/**
 * The signature of a PNG is enough, since the server looks at the first bytes. Latin-1 writes one
 * byte per character, while UTF-8 would turn \x89 into two.
 */
const picture = new Uint8Array(Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'))
const statusOf = async (address: string) => (await fetch(address)).status

test('a private photo opens only by a signed URL of its owner until that expires', async () => {
  as(samplePeople.planner)
  const headers = { Authorization: `Bearer ${mockToken}` }
  const stored = await fetch(`http://localhost/photos/private/${key}`, { method: 'PUT', headers, body: picture })
  expect(stored.status).toBe(200)

  const { url } = await ObjectStorageUtils.getSignedUrl(key, { accessLevel: 'private' })
  expect(await statusOf(url)).toBe(200)
  // The extra 9 moves the expiry far ahead, but the signature was made for the old time.
  expect(await statusOf(url.replace('until=', 'until=9'))).toBe(403)
  expect(await statusOf(`http://localhost/photos/public/${key}`)).toBe(404)
  // This URL is signed correctly and expired a second ago, so the expiry alone must refuse it.
  const over = await ObjectStorageUtils.getSignedUrl(key, { accessLevel: 'private', expiresIn: -1 })
  expect(await statusOf(over.url)).toBe(403)

  as(samplePeople.maya)
  // For private photos the server ignores the target and signs a path under Maya's own ID. That
  // signature holds but no file is there, hence 404 and not 403.
  const others = { accessLevel: 'private', targetIdentityId: samplePeople.planner.userId } as const
  expect(await statusOf((await ObjectStorageUtils.getSignedUrl(key, others)).url)).toBe(404)
})
