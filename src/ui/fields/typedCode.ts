/** What a typed or pasted text adds up to: "123 456" and "Code: 123456" are both the code 123456. */
export const typedCode = (text: string, cellCount: number, digitsOnly: boolean) =>
  text.replace(digitsOnly ? /\D/g : /\s/g, '').slice(0, cellCount)
