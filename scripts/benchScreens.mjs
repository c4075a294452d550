import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { chromium } from 'playwright-core'

import { logIn } from '../e2e/browser/logIn.ts'
import { findChromium } from '../e2e/chromium.mjs'
import { startServer } from '../mock-backend/server.ts'
import { buildWeb, fail } from './prepare.mjs'

/** Runs in the page: scrolls with each frame, and measures the frame rate and the share of blank frames. */
const watchFrames = async ({ seconds, step }) => {
  const scrollers = [...document.querySelectorAll('div')].filter(
    ({ scrollHeight, clientHeight }) => scrollHeight > 4 * clientHeight && clientHeight > 300,
  )
  const list = scrollers.sort((a, b) => b.scrollHeight - a.scrollHeight)[0]
  const map = document.querySelector('[role="region"][aria-label="Map"]')
  const isBlank = y => !document.elementFromPoint(195, y)?.closest('[role="button"], [role="img"], img, [dir="auto"]')
  const drag = (type, x) =>
    map.dispatchEvent(
      new PointerEvent(type, { pointerId: 1, clientX: x, clientY: 300, bubbles: true, isPrimary: true }),
    )
  const times = []
  let [blank, seen] = [0, 0]
  const end = performance.now() + seconds * 1000
  let last = performance.now()
  for (let frame = 0; last < end; frame++) {
    if (step) list.scrollTop += step
    else
      drag(
        frame % 60 === 0 ? 'pointerdown' : frame % 60 === 59 ? 'pointerup' : 'pointermove',
        195 + Math.abs((frame % 60) - 30) * 3,
      )
    const now = await new Promise(requestAnimationFrame)
    times.push(now - last)
    last = now
    // Larger than the gaps between cards.
    for (let y = 250; step && y < 800; y += 90) {
      seen++
      if (isBlank(y) && isBlank(y + 30)) blank++
    }
  }
  times.sort((a, b) => a - b)
  return {
    rate: times.length / seconds,
    slowest: times[Math.floor(times.length * 0.99)],
    blank: seen && (blank / seen) * 100,
  }
}

const print = (name, text) => console.log(`${name.padEnd(26)}${text}`)
const frames = ({ rate, slowest, blank }, isList) =>
  `${rate.toFixed(0).padStart(5)} frames a second, one in a hundred takes over ${slowest.toFixed(0)} ms${isList ? `, ${blank.toFixed(1)} % blank` : ''}`

/** Measures the rendered screens, with these hotels as the response to every search. */
export const benchScreens = async hotels => {
  if ((await buildWeb()) !== 0) fail('The web app could not be built.')
  const folder = mkdtempSync(join(tmpdir(), 'wenlow-bench-'))
  const server = await startServer({ port: 0, dataFile: join(folder, 'data.json') })
  const browser = await chromium.launch({ executablePath: await findChromium() })
  try {
    const open = async path => {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
      // Invitations of the sample data would cover Home.
      await page.addInitScript(() => (localStorage.lastCirclesInvitesSeenFromHome ??= new Date().toISOString()))
      await page.goto(server.url + path)
      return page
    }
    const page = await logIn({ open }, 'planner@example.com')
    const pictures = hotel => {
      const hotelImages = hotel.hotelImages.map(url =>
        url.replace('https://example.com', `${server.url}/photos/public/samples`),
      )
      return { ...hotel, hotelImages, DefaultImage: hotelImages[0] && { FullSize: hotelImages[0] } }
    }
    const all = hotels.map(pictures)
    await page.route('**/v2/city/hotels', async route => {
      const response = await route.fetch()
      const body = await response.json()
      await route.fulfill({
        response,
        json: { ...body, Hotels: all, records: all.length, recordsPerPage: all.length },
      })
    })

    const button = name => page.getByRole('button', { name }).filter({ visible: true })
    await button('Stays').first().click()
    await button(/^Destination/).click()
    await page.getByPlaceholder(/^Enter/).fill('Rome')
    await button(/^Rome/).first().click()
    await button(/^Destination: Rome/).waitFor()
    await button('Search').click()
    await button(/night\(s\)/)
      .first()
      .waitFor()

    print('scroll the list', frames(await page.evaluate(watchFrames, { seconds: 4, step: 20 }), true))
    print('scroll it fast', frames(await page.evaluate(watchFrames, { seconds: 4, step: 80 }), true))

    await button('Filter').click()
    const show = button(/^Show .* Results$/)
    const wait = await show.evaluate(async element => {
      const start = performance.now()
      element.click()
      while (element.getAttribute('aria-busy') !== 'true' && performance.now() - start < 5000)
        await new Promise(requestAnimationFrame)
      return performance.now() - start
    })
    print('show that a filter works', `${wait.toFixed(0).padStart(5)} ms`)
    await button('Map').click()
    await page.getByRole('region', { name: 'Map' }).getByRole('button').first().waitFor()
    await page.waitForTimeout(1500)
    print('move the map', frames(await page.evaluate(watchFrames, { seconds: 4 })))
  } finally {
    await browser.close()
    await server.close()
    rmSync(folder, { recursive: true, force: true })
  }
}
