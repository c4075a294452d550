import { Platform, StyleSheet, View } from 'react-native'

/** How far beyond a small control a finger may land. Phones take it as the control's `hitSlop`. */
export const touchBeyond = 10

/** The same for the browser, which knows no `hitSlop`. Stands inside the control. */
export const TouchArea = () => (Platform.OS === 'web' ? <View style={styles.area} /> : null)

const styles = StyleSheet.create({ area: { inset: -touchBeyond, position: 'absolute' } })
