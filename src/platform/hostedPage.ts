import { openAuthSessionAsync } from 'expo-web-browser'

export const redirectAddress = () => 'zovuroriz://Home'

/** Resolves with the redirect address, or with undefined when the user closes the page. */
export const openHostedPage = async (makeAddress: () => Promise<string>): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(await makeAddress(), redirectAddress())
  return result.type === 'success' ? result.url : undefined
}
