export const findChromium: () => Promise<string | undefined>
