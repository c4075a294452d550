import type { Page, Request } from 'playwright-core'

/**
 * Holds back the page's next matching request until it is released. A fixed delay would be too short on a slow machine.
 */
export const hold = async (page: Page, address: string | RegExp, isMeant: (call: Request) => boolean = () => true) => {
  let tell = (_call: Request) => {}
  let open = () => {}
  const asked = new Promise<Request>(resolve => (tell = resolve))
  const isOpen = new Promise<void>(resolve => (open = resolve))
  let isHeld = false
  await page.route(address, async route => {
    const call = route.request()
    if (isHeld || !isMeant(call)) return route.fallback()
    isHeld = true
    tell(call)
    await isOpen
    await route.continue()
  })
  return {
    asked,
    /** Resolves when the response has arrived. */
    letGo: async () => {
      open()
      await (await asked).response()
    },
  }
}
