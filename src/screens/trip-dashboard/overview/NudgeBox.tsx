import hand from '@assets/marks/waving-hand.png'
import { Image, View } from 'react-native'

import { Button, Text } from '@/ui'

import { OverviewBox } from './OverviewBox'
import { overviewStyles as styles } from './overviewStyles'

export const NudgeBox = ({ isOwner, onNudge }: { isOwner: boolean; onNudge: () => void }) => (
  <OverviewBox>
    <View style={styles.row}>
      {isOwner ? (
        <Text h6_1 style={styles.text}>
          {"Send a reminder to your group if they haven't "}
          <Text style={styles.bold}>confirmed</Text> going,<Text style={styles.bold}> voted</Text> on Wishlist items or{' '}
          <Text style={styles.bold}>booked</Text> the Group Plan yet.
        </Text>
      ) : (
        <Text h6_1 style={styles.text}>
          {'Send a reminder to your Planner to '}
          <Text style={styles.bold}>save Stays to the wishlist, and travel items to the Group Plan.</Text>
        </Text>
      )}
      <Image accessible={false} source={hand} style={styles.picture} />
    </View>
    <Button fullWidth onPress={onNudge} text="Nudge" />
  </OverviewBox>
)
