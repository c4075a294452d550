import { randomUUID } from 'node:crypto'

import { isIphone } from './device.mjs'
import { slowNetwork } from './slowNetwork.mjs'

const PHOTO = { width: 800, height: 600 }
const LOCAL_ORIGIN = /^http:\/\/localhost:4000\b/

/** Network and key-value storage of the phone. The mock backend's default address is redirected to `origin`. */
export class Network {
  running = new Map()
  last = 0
  blobs = new Map()
  refused = new Set()
  holdBack = process.env.SLOW_LINE ? slowNetwork(process.env.SLOW_LINE) : undefined

  constructor(origin, emit) {
    this.origin = origin
    this.emit = emit
  }

  addressOf = url => url.replace(LOCAL_ORIGIN, this.origin)
  fetch = (url, options) => fetch(this.addressOf(url), options)
  /** A picture's size, or the reason why it can't be loaded. PNGs are measured; other formats get a fixed size. */
  async findPicture(url) {
    if (!/^https?:/.test(url)) return PHOTO
    try {
      const response = await this.fetch(url)
      if (!response.ok) return { problem: response.status }
      const bytes = Buffer.from(await response.arrayBuffer())
      return bytes.toString('latin1', 1, 4) === 'PNG'
        ? { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) }
        : PHOTO
    } catch (error) {
      return { problem: error.message }
    }
  }

  blobOf = ({ blobId, offset = 0, size = -1 }) =>
    (this.blobs.get(blobId) ?? Buffer.alloc(0)).subarray(offset, size < 0 ? undefined : offset + size)
  bodyOf({ string, base64, blob, uri, formData }) {
    if (string !== undefined) return string
    if (base64 !== undefined) return Buffer.from(base64, 'base64')
    if (blob) return this.blobOf(blob)
    if (uri) return Buffer.from('a photo')
    if (!formData) return undefined
    const form = new FormData()
    for (const { fieldName, string: text, name } of formData) {
      if (text === undefined) form.append(fieldName, new Blob(['a photo']), name)
      else form.append(fieldName, text)
    }
    return form
  }
  async send(method, url, id, headers, data, responseType, isIncremental, timeout) {
    const control = new AbortController()
    this.running.set(id, control)
    const timer = timeout ? setTimeout(() => control.abort(), timeout) : undefined
    try {
      await this.holdBack?.(method, url, control.signal)
      const response = await this.fetch(url, {
        method,
        headers: Array.from(headers, pair => [...pair]),
        body: /^(GET|HEAD)$/i.test(method) ? undefined : this.bodyOf(data ?? {}),
        signal: control.signal,
      })
      if (!response.ok) this.refused.add(`${method} ${url} ${response.status}`)
      this.emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url])
      const bytes = Buffer.from(await response.arrayBuffer())
      if (responseType === 'blob') this.emit('didReceiveNetworkData', [id, this.keep(bytes, response)])
      else if (bytes.length)
        this.emit('didReceiveNetworkData', [id, bytes.toString(responseType === 'base64' ? 'base64' : 'utf8')])
      this.emit('didCompleteNetworkResponse', [id, null, false])
    } catch (error) {
      this.emit('didCompleteNetworkResponse', [id, error.message, control.signal.aborted])
    } finally {
      clearTimeout(timer)
      this.running.delete(id)
    }
  }
  sendOnIphone = ({ method, url, headers, data, responseType, incrementalUpdates, timeout }, tellId) => {
    const id = ++this.last
    tellId(id)
    void this.send(method, url, id, Object.entries(headers), data, responseType, incrementalUpdates, timeout)
  }
  keep(bytes, response) {
    const blobId = randomUUID()
    this.blobs.set(blobId, bytes)
    return { blobId, offset: 0, size: bytes.length, type: response.headers.get('content-type') ?? '' }
  }

  /** The native modules behind it. */
  modules = () => ({
    Networking: {
      sendRequest: isIphone ? this.sendOnIphone : (...args) => void this.send(...args),
      abortRequest: id => this.running.get(id)?.abort(),
      clearCookies: tell => tell(true),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
      createFromParts: (parts, id) =>
        void this.blobs.set(
          id,
          Buffer.concat(
            Array.from(parts, ({ type, data }) => (type === 'blob' ? this.blobOf(data) : Buffer.from(data))),
          ),
        ),
      release: id => void this.blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async data => this.blobOf(data).toString('utf8'),
      readAsDataURL: async data =>
        `data:${data.type || 'application/octet-stream'};base64,${this.blobOf(data).toString('base64')}`,
    },
  })
}
