import { setStringAsync } from 'expo-clipboard'

/** Rejects without clipboard permission in browsers. */
export const copyText = async (text: string) => {
  if (!(await setStringAsync(text))) throw new Error("The text couldn't be copied.")
}
