import { settings } from '@/platform/settings'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'

jest.mock('@/platform/hostedSignIn', () => ({}))
jest.mock('@/platform/upload', () => jest.requireActual('@/platform/upload.web'))
jest.mock('@/platform/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/platform/settings')>('@/platform/settings')
  return { settings: { ...settings, photoBucket: 'wenlow-photos' } }
})

const PHOTO = 'data:image/png;base64,iVBORw0KGgo='

test('an upload can be cancelled while its credentials are requested', async () => {
  const { fetch } = global
  let upload: Promise<unknown> | undefined
  await new Promise<void>(resolve => {
    global.fetch = input => (String(input).startsWith('data:') ? fetch(input) : new Promise(() => resolve()))
    upload = ObjectStorageUtils.uploadFile(PHOTO, 'trips/1.png')
  })
  ObjectStorageUtils.cancelFileUpload()
  await expect(upload).resolves.toBeUndefined()
  global.fetch = fetch
})

test('a photo goes to the bucket by the real client, into the folder of its access level', async () => {
  const { fetch } = global
  const sent: Request[] = []
  global.fetch = async (input, options) => {
    const request = new Request(input, options)
    if (request.url.startsWith('data:')) return fetch(request)
    if (request.url.includes('amazonaws.com/')) {
      sent.push(request)
      return new Response('', { headers: { etag: '"1"' } })
    }
    const Credentials = {
      AccessKeyId: 'id',
      SecretKey: 'secret',
      SessionToken: 'guest',
      Expiration: Date.now() / 1000 + 900,
    }
    return Response.json({ IdentityId: `${settings.identity.region}:1`, Credentials })
  }

  expect(await ObjectStorageUtils.uploadFile(PHOTO, 'trips/1.png')).toBe('public/trips/1.png')
  const [request] = sent
  const { host, pathname } = new URL(request!.url)
  expect([request!.method, host, pathname]).toEqual([
    'PUT',
    `wenlow-photos.s3.${settings.identity.region}.amazonaws.com`,
    '/public/trips/1.png',
  ])
  expect(request!.headers.get('content-type')).toBe('image/png')
  expect(request!.headers.get('x-amz-security-token')).toBe('guest')

  const { url } = await ObjectStorageUtils.getSignedUrl('trips/1.png', { expiresIn: 60 })
  expect(url).toContain(`${host}${pathname}?`)
  expect(url).toContain('X-Amz-Expires=60')
})
