import type { KeyValueStorageInterface } from 'aws-amplify/utils'

/** Browsers have no secure store: the identity client keeps to its own place in the page's storage. */
export const tokenStorage: KeyValueStorageInterface | undefined = undefined
