import type { Page, Request } from 'playwright-core'

/**
 * Holds back the page's next matching request until it is released. A fixed delay would be too short on a slow machine.
 */
export const hold = async (page: Page, address: string | RegExp, isMeant: (call: Request) => boolean = () => true) => {
  let resolveRequest = (_call: Request) => {}
  let open = () => {}
  const requested = new Promise<Request>(resolve => (resolveRequest = resolve))
  const isOpen = new Promise<void>(resolve => (open = resolve))
  let isHeld = false
  await page.route(address, async route => {
    const call = route.request()
    if (isHeld || !isMeant(call)) return route.fallback()
    isHeld = true
    resolveRequest(call)
    await isOpen
    await route.continue()
  })
  return {
    requested,
    /** Resolves when the response has arrived. */
    release: async () => {
      open()
      await (await requested).response()
    },
  }
}
