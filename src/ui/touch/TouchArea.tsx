import { StyleSheet, View } from 'react-native'

const BEYOND = 10

/** Lets a finger miss a small control a little. Stands inside the control, which also takes `touchBeyond`. */
export const TouchArea = () => <View style={styles.area} />

/** Phones ask for a wider touch area this way; the browser doesn't know it. */
export const touchBeyond = BEYOND

const styles = StyleSheet.create({ area: { inset: -BEYOND, position: 'absolute' } })
