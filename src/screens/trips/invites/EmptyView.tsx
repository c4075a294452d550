import tick from '@assets/marks/tick-cyan.png'
import { Image, ScrollView, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

const points = [
  'Vote on your wishlist of stays and destinations, plan your trip together!',
  'Receive notifications on Trip activities.',
  'Create a Circle from your travelers to easily go on future trips with the same group.',
]

/** Shown to planners without a circle. */
export const EmptyView = ({ onAddTravelers }: { onAddTravelers: () => void }) => (
  <>
    <ScrollView contentContainerStyle={styles.content}>
      <Icon color={colorPalette.cyan[900]} name="Acquaintances" size={normalize(72)} />
      <Text h5 role="heading" style={styles.title}>
        Invite Travelers
      </Text>
      {points.map(point => (
        <View key={point} style={styles.point}>
          <Image accessible={false} source={tick} style={styles.tick} />
          <Text body_1 style={styles.text}>
            {point}
          </Text>
        </View>
      ))}
    </ScrollView>
    <AddTravelers onPress={onAddTravelers} />
  </>
)

export const AddTravelers = ({ onPress }: { onPress: () => void }) => (
  <ScreenFooter>
    <Button
      fullWidth
      onPress={onPress}
      rightIcon={<Icon color={colorPalette.white} name="UserCircleAdd" size={normalize(24)} />}
      text="Add Travelers"
    />
  </ScreenFooter>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: normalize(20), padding: normalize(28) },
  title: { marginBottom: normalize(12) },
  point: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row', gap: normalize(14) },
  tick: { height: normalize(32), width: normalize(32) },
  text: { flex: 1 },
})
