/** Stands in for the phone that tells its id. */
export const getAndroidId = () => 'this device'
