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
/** Files that the bundler names after their content never change. */
const hashed = /[.-][0-9a-f]{32}\.\w+$/

const inlineScript = /<script>([\s\S]*?)<\/script>/g

// A build for services elsewhere calls them, and reads a new person's picture where their provider keeps it.
const isForServicesElsewhere = () => Object.keys(process.env).some(name => /^EXPO_PUBLIC_(ORIGIN|\w+_URL)$/.test(name))

/** Names what a page may load, its own inline scripts by their content. */
const contentPolicy = (page: string) => {
  const scripts = Array.from(
    page.matchAll(inlineScript),
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  return [
    "default-src 'self'",
    ["script-src 'self'", ...scripts].join(' '),
    // The toolkit writes its styles into the page.
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: https:",
    // A chosen photo is read from its blob: address before it is uploaded.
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
  /** Of pages only. */
  policy?: string
}

const brotli = (bytes: Uint8Array) =>
  promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } })

/** Serves the exported web app. Any path without a file extension is one of its pages. */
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

  // Only names found in the folder are served, so no request can reach outside it.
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
    const kept = await files.get(path)
    if (kept?.version === version) return kept
    const loading = load(path, version)
    files.set(path, loading)
    // A new build may take the file away while it is read: the next request looks again.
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
