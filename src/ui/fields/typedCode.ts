import { toLatinDigits } from '@/services/utils/texts'

/** Extracts the code from typed or pasted text: "123 456" and "Code: 123456" both give 123456. */
export const typedCode = (text: string, cellCount: number, digitsOnly: boolean) =>
  (digitsOnly ? toLatinDigits(text).replace(/\D/g, '') : text.replace(/\s/g, '')).slice(0, cellCount)
