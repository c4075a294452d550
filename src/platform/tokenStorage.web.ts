import type { KeyValueStorageInterface } from 'aws-amplify/utils'

/** Undefined keeps the identity client's default, the page's local storage. */
export const tokenStorage: KeyValueStorageInterface | undefined = undefined

/** Browsers have no installation. */
export const clearAfterInstallation = async (_clearTokens: () => Promise<void>) => {}
