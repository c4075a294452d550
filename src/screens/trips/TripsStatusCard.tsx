import { StyleSheet, View } from 'react-native'

import { withCapital } from '@/services/utils/texts'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

const colors: Partial<Record<string, string>> = {
  Active: colorPalette.success[900],
  Upcoming: colorPalette.orange[900],
  Planning: colorPalette.info[900],
  Past: '#F1F2F3',
}

/** Badge with the trip's status. */
export const TripsStatusCard = ({ status = 'Active' }: { status?: string }) => (
  <View style={[styles.pill, { backgroundColor: colors[status] ?? colorPalette.cyan[900] }]}>
    <Text body_3 style={[styles.label, status === 'Past' && styles.past]}>
      {withCapital(status)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 100, paddingHorizontal: 12, paddingVertical: 3 },
  label: { color: colorPalette.white, fontWeight: '600' },
  past: { color: '#000' },
})
