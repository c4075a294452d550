import { type IncomingMessage, request, type Server, type ServerResponse } from 'node:http'
import type { Duplex } from 'node:stream'

/** Proxies requests and websockets to the bundler's dev server for hot reload. */
export const devProxy = (target: string) => {
  const { hostname, port } = new URL(target)
  const forward = (incoming: IncomingMessage) =>
    request({ hostname, port, path: incoming.url, method: incoming.method, headers: incoming.headers })

  const pass = (incoming: IncomingMessage, outgoing: ServerResponse) => {
    const upstream = forward(incoming)
    upstream.on('response', response => {
      outgoing.writeHead(response.statusCode ?? 502, response.headers)
      response.pipe(outgoing)
    })
    upstream.on('error', () => {
      if (!outgoing.headersSent) outgoing.writeHead(502, { 'content-type': 'text/plain' })
      outgoing.end('The bundler is not running yet. Reload in a moment.')
    })
    outgoing.on('close', () => upstream.destroy())
    incoming.pipe(upstream)
  }

  const upgrade = (incoming: IncomingMessage, socket: Duplex, head: Buffer) => {
    const upstream = forward(incoming)
    upstream.on('upgrade', (response, upstreamSocket, upstreamHead) => {
      const headers = response.rawHeaders.flatMap((name, i, all) => (i % 2 ? [] : [`${name}: ${all[i + 1]}`]))
      socket.write(['HTTP/1.1 101 Switching Protocols', ...headers, '', ''].join('\r\n'))
      socket.write(upstreamHead)
      upstreamSocket.write(head)
      upstreamSocket.pipe(socket).pipe(upstreamSocket)
      upstreamSocket.on('error', () => socket.destroy())
      socket.on('close', () => upstreamSocket.destroy())
    })
    upstream.on('response', () => socket.destroy())
    upstream.on('error', () => socket.destroy())
    socket.on('error', () => upstream.destroy())
    upstream.end()
  }

  return { pass, upgradeOn: (server: Server) => server.on('upgrade', upgrade) }
}
