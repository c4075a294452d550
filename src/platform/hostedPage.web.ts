export const redirectAddress = () => `${window.location.origin}/signed-in.html`

let stopWaiting = () => {}

/**
 * Shows a sign-in page in a window of its own, so that the app keeps its place. Resolves with the address that the
 * page returns to. A closed window can't be told from one that a provider has shut off, so it answers nothing.
 */
export const openHostedPage = async (makeAddress: () => Promise<string>): Promise<string | undefined> => {
  stopWaiting()
  // Browsers open a window only in the moment of the press; its address may follow.
  const page = window.open('', 'sign-in', 'width=440,height=640')
  // One that is blocked shows its own sign.
  if (!page) return undefined
  const answers = new BroadcastChannel('sign-in')
  try {
    page.location.href = await makeAddress()
    return await new Promise<string | undefined>(resolve => {
      answers.onmessage = ({ data }) => resolve(String(data))
      stopWaiting = () => resolve(undefined)
    })
  } catch (error) {
    page.close()
    throw error
  } finally {
    answers.close()
  }
}
