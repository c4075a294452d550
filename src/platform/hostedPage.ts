import { openAuthSessionAsync } from 'expo-web-browser'

export const redirectAddress = () => 'zovuroriz://Home'

/** Shows a sign-in page over the app. Resolves with the address that it returns to, or nothing when it is closed. */
export const openHostedPage = async (makeAddress: () => Promise<string>): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(await makeAddress(), redirectAddress())
  return result.type === 'success' ? result.url : undefined
}
