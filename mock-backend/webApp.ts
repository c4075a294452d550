import { createHash } from 'node:crypto'
import { existsSync, readdirSync, statSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

import { Hono } from 'hono'
import { getMimeType } from 'hono/utils/mime'
import { tryDecode } from 'hono/utils/url'

const compressible = /\.(html|js|css|json|svg|txt|map|ttf|webmanifest)$/
/** Files with a content hash in their name never change. */
const hashed = /[.-][0-9a-f]{32}\.\w+$/

const inlineScript = /<script>([\s\S]*?)<\/script>/g

// A build for other services calls them, and loads profile pictures of other providers.
const isForServicesElsewhere = () => Object.keys(process.env).some(name => /^EXPO_PUBLIC_(ORIGIN|\w+_URL)$/.test(name))

/** Content security policy with hashes of the inline scripts. */
const contentPolicy = (page: string) => {
  const scripts = Array.from(
    page.matchAll(inlineScript),
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  return [
    "default-src 'self'",
    ["script-src 'self'", ...scripts].join(' '),
    // React Native Web injects inline styles.
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: https:",
    // A chosen photo is read from a blob: URL before its upload.
    `connect-src 'self' data: blob:${isForServicesElsewhere() ? ' https: http:' : ''}`,
    "object-src 'none'",
    "base-uri 'none'",
    "frame-ancestors 'self'",
  ].join('; ')
}

interface WebFile {
  plain: Uint8Array<ArrayBuffer>
  br?: Uint8Array<ArrayBuffer>
  gzip?: Uint8Array<ArrayBuffer>
  type: string
  version: number
  /** For pages only. */
  policy?: string
}

const brotli = (bytes: Uint8Array) =>
  promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } })

/** Serves the exported web app. Paths without a file extension are routes of the app. */
export const webApp = (folder: string) => {
  const files = new Map<string, Promise<WebFile>>()

  const load = async (path: string, version: number): Promise<WebFile> => {
    const plain = new Uint8Array(await readFile(join(folder, path)))
    const type = getMimeType(path) ?? 'application/octet-stream'
    if (!compressible.test(path)) return { plain, type, version }
    const [br, zipped] = await Promise.all([brotli(plain), promisify(gzip)(plain)])
    const policy = path.endsWith('.html') ? contentPolicy(Buffer.from(plain).toString()) : undefined
    return { plain, type, version, policy, br: new Uint8Array(br), gzip: new Uint8Array(zipped) }
  }

  // Only files listed at start are served, which rules out path traversal.
  const names = new Set<string>()
  const list = () => {
    names.clear()
    if (!existsSync(folder)) return
    for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
      if (entry.isFile()) names.add(join(entry.parentPath, entry.name).slice(join(folder).length).replaceAll('\\', '/'))
    }
  }

  const fileAt = async (path: string) => {
    if (!names.has(path)) list()
    if (!names.has(path)) return undefined
    const version = statSync(join(folder, path), { throwIfNoEntry: false })?.mtimeMs
    if (!version) return undefined
    const cached = await files.get(path)
    if (cached?.version === version) return cached
    const loading = load(path, version)
    files.set(path, loading)
    // A new build may remove the file while it is read, so the next request lists the folder again.
    loading.catch(() => files.delete(path))
    return loading
  }

  list()
  for (const name of names) if (/\.(html|js|css)$/.test(name)) fileAt(name).catch(() => {})

  return new Hono().get('*', async c => {
    const path = tryDecode(c.req.path, decodeURIComponent)
    const name = extname(path) ? path : '/index.html'
    const file = await fileAt(name)
    if (!file) return c.text(extname(path) ? 'Not found' : 'The web app has not been built yet.', 404)

    const etag = `"${Math.round(file.version).toString(36)}-${file.plain.length.toString(36)}"`
    c.header('cache-control', hashed.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache')
    c.header('etag', etag)
    c.header('vary', 'accept-encoding')
    if (file.policy) c.header('content-security-policy', file.policy)
    if (c.req.header('if-none-match') === etag) return c.body(null, 304)

    c.header('content-type', file.type)
    const accepted = c.req.header('accept-encoding') ?? ''
    const encoding = (['br', 'gzip'] as const).find(one => file[one] && accepted.includes(one))
    if (encoding) c.header('content-encoding', encoding)
    return c.body((encoding && file[encoding]) ?? file.plain)
  })
}
