/** Mock of expo-application, which returns a phone's id. */
export const getAndroidId = () => 'this device'
