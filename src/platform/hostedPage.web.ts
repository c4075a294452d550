export const redirectAddress = () => `${window.location.origin}/signed-in.html`

let stopWaiting = () => {}

/**
 * Opens a separate window, so that the app keeps its state. Resolves with the redirect address. A window closed by the
 * user can't be told from one that the provider has isolated from its opener, so both stay without a result.
 */
export const openHostedPage = async (makeAddress: () => Promise<string>): Promise<string | undefined> => {
  stopWaiting()
  // Popup blockers only allow a window during the press; its address may follow.
  const page = window.open('', 'sign-in', 'width=440,height=640')
  // The browser itself reports a blocked popup.
  if (!page) return undefined
  const redirects = new BroadcastChannel('sign-in')
  try {
    page.location.href = await makeAddress()
    return await new Promise<string | undefined>(resolve => {
      redirects.onmessage = ({ data }) => resolve(String(data))
      stopWaiting = () => resolve(undefined)
    })
  } catch (error) {
    page.close()
    throw error
  } finally {
    redirects.close()
  }
}
