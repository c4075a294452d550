import type { Page, Request } from 'playwright-core'

/** Keeps the page's next such call from its service until it is let go. A pause would end too early on a busy machine. */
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
    /** Ends once the answer is there. */
    letGo: async () => {
      open()
      await (await asked).response()
    },
  }
}
