import { NativeModules } from 'react-native'

type SourceCode = { getConstants: () => { scriptURL?: string } }

// A development build loads its code from the bundler, and names the computer as this phone knows it: the Android
// emulator by an address of its own, a real iPhone by the one in the network.
const source = (NativeModules.SourceCode as SourceCode | undefined)?.getConstants().scriptURL
const computer = source?.match(/^https?:\/\/([^/:]+)/)?.[1]

export const localOrigin = `http://${computer ?? 'localhost'}:4000`
