import { StyleSheet, View } from 'react-native'

import { Tabs } from '@/ui'
import { normalize } from '@/ui/theme'

export const PHONE = 1
export const EMAIL = 2
const tabs = [
  { id: PHONE, label: 'PHONE' },
  { id: EMAIL, label: 'EMAIL' },
]

/** Chooses what to log in with. */
export const LoginWays = ({ chosen, onChoose }: { chosen: number; onChoose: (way: number) => void }) => (
  <View style={styles.strip}>
    <Tabs tabs={tabs} activeTabId={chosen} onTabItemPress={onChoose} />
  </View>
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginBottom: normalize(32),
  },
})
