/** Extracts the code from typed or pasted text: "123 456" and "Code: 123456" both give 123456. */
export const typedCode = (text: string, cellCount: number, digitsOnly: boolean) =>
  text.replace(digitsOnly ? /\D/g : /\s/g, '').slice(0, cellCount)
