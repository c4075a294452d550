import { setStringAsync } from 'expo-clipboard'

/** Fails where the browser keeps pages from the clipboard. */
export const copyText = async (text: string) => {
  if (!(await setStringAsync(text))) throw new Error("The text couldn't be copied.")
}
