import { StyleSheet, View } from 'react-native'

import { useNotifyGroupPlanReadyMutation } from '@/services/api/tripsApi'
import { showNotSaved } from '@/services/utils/failure'
import { Button, Text } from '@/ui'
import { markInLine } from '@/ui/text/markInLine'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { LearnMore } from '../shared/LearnMore'
import { PriceNote } from './PriceNote'

type Props = { tripId: string; isPlanner: boolean; onBookAll: () => void; onReadMore: () => void }

export const PlanHeader = ({ tripId, isPlanner, onBookAll, onReadMore }: Props) => {
  // Shared by all mounts, so that leaving the tab and coming back can't send it again.
  const [notify, { isLoading: isNotifying }] = useNotifyGroupPlanReadyMutation({ fixedCacheKey: tripId })

  const handleNotifyGroupPlanReady = async () => {
    const { error } = await notify(tripId)
    if (error) return showNotSaved(error)
    showDone({ text1: 'Successfully notified travelers!' })
  }

  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <Text h3 role="heading" style={styles.title}>
          Plan
        </Text>
        {isPlanner ? (
          <Text body_1 style={styles.text}>
            {'Plan the best travel itinerary for your group trip.\nUse the '}
            <View style={styles.search}>
              <View style={styles.bar} />
              <View style={[styles.bar, styles.upright]} />
            </View>
            {
              ' button at the lower right of this screen to add more Stays, Flights, Activities and Cars to your Group Plan as needed.'
            }
          </Text>
        ) : (
          <Text body_1 style={styles.text}>
            This is the travel itinerary planned for your group by your Trip Planner, you can make changes as needed.
          </Text>
        )}
      </View>
      <View>
        {isPlanner ? (
          <Button
            disabled={isNotifying}
            fullWidth
            loader={isNotifying}
            onPress={() => void handleNotifyGroupPlanReady()}
            text="Notify Travelers Plan Is Ready"
          />
        ) : null}
        <Button
          fullWidth
          onPress={onBookAll}
          // A secondary button has the same grey as the page.
          style={isPlanner && styles.white}
          text="Book All Items In This Plan Now"
          type={isPlanner ? 'secondary' : 'primary'}
        />
      </View>
      <PriceNote />
      <LearnMore onPress={onReadMore} text="Learn more about how Group Plan work." />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: normalize(14) },
  white: { backgroundColor: colorPalette.white },
  texts: { gap: normalize(6) },
  title: { fontWeight: '700' },
  text: { color: colorPalette.black[500] },
  // A small copy of the floating button.
  search: { ...markInLine, backgroundColor: colorPalette.cyan[900] },
  bar: { backgroundColor: colorPalette.white, height: 2, position: 'absolute', width: 9 },
  upright: { transform: [{ rotate: '90deg' }] },
})
