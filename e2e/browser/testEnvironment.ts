import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after } from 'node:test'

import { type BrowserContextOptions, chromium, type Page } from 'playwright-core'

import { startServer } from '../../mock-backend/server'
import { findChromium } from '../chromium.mjs'
import { type Line, slowDown } from './slowNetwork'

export const password = process.env.SAMPLE_PASSWORD ?? 'Wenlow-2027!'

const { LINE_MS = '200', LINE_SEED = '1', BARE } = process.env
const usualLine: Line = { ms: Number(LINE_MS), seed: Number(LINE_SEED) }

/** A mock backend with fresh sample data, the built app and a browser: one per file. */
export const openTestEnvironment = async ({ line = usualLine, bare = Boolean(BARE) } = {}) => {
  const browser = await chromium.launch({ executablePath: await findChromium() })
  const folder = mkdtempSync(join(tmpdir(), 'wenlow-journey-'))
  const server = await startServer({ port: 0, dataFile: join(folder, 'data.json'), bare })
  const address = `http://localhost:${server.port}`
  let people = 0

  after(async () => {
    await browser.close()
    await server.close()
    rmSync(folder, { recursive: true, force: true })
  })

  const post = async (path: string, body: object) => {
    const reply = await fetch(address + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    })
    if (!reply.ok) throw new Error(`${path} answered ${reply.status}`)
  }

  return {
    address,
    /** A page of phone size in a context of its own, signed out unless the options contain a session. */
    open: async (path = '/', options: BrowserContextOptions = {}): Promise<Page> => {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...options })
      // Suppresses the sample data's circle invitations, which would open on Home at any moment.
      await context.addInitScript(() => {
        // about:blank has no storage.
        if (origin !== 'null') localStorage.lastCirclesInvitesSeenFromHome ??= new Date().toISOString()
      })
      await slowDown(context, line, people++)
      const page = await context.newPage()
      // For slow test machines.
      page.setDefaultTimeout(60_000)
      await page.goto(address + path)
      return page
    },
    /** The newest code sent to an e-mail address or phone number. */
    codeFor: async (to: string): Promise<string> => {
      for (let attempt = 0; attempt < 50; attempt++) {
        const reply = await fetch(`${address}/dev/outbox?to=${encodeURIComponent(to)}`)
        const messages = (await reply.json()) as { code?: string }[]
        const code = messages.find(message => message.code)?.code
        if (code) return code
        await new Promise(resolve => setTimeout(resolve, 100))
      }
      throw new Error(`No code was sent to ${to}.`)
    },
    /** Sets the response of the next matching requests; status 0 drops the connection. With `after` the request still takes effect. */
    refuse: (call: {
      method: string
      path: string
      status?: number
      body?: object
      after?: boolean
      times?: number
      target?: string
    }) => post('/dev/refuse', call),
    push: (message: { email: string; body: string; deeplinkUrl?: string }) => post('/dev/push', message),
  }
}

export type TestEnvironment = Awaited<ReturnType<typeof openTestEnvironment>>
