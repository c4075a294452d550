/*
 * Draws a horizontal line, one unit high, across the full width of its parent.
 */
import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

export const Divider = () => <View style={styles.line} />

const styles = StyleSheet.create({ line: { backgroundColor: colorPalette.black[300], height: 1, width: '100%' } })
