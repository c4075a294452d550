import { StyleSheet, View } from 'react-native'

import type { PlaceMapProps } from './mapTypes'

export type { PlaceMapProps } from './mapTypes'

/** A map with one place in its middle. Give it a height. */
export const PlaceMap = ({ title, style }: PlaceMapProps) => (
  <View aria-label={title} role="img" style={[styles.map, style]} />
)

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
})
