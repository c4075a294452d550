import { NativeModules } from 'react-native'

type SourceCode = { getConstants: () => { scriptURL?: string } }

// A development build knows the bundler's address, whose host is the computer as this phone reaches it: a special
// address in the Android emulator, one of the local network on an iPhone.
const source = (NativeModules.SourceCode as SourceCode | undefined)?.getConstants().scriptURL
const computer = source?.match(/^https?:\/\/([^/:]+)/)?.[1]

export const localOrigin = `http://${computer ?? 'localhost'}:4000`
