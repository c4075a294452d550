import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { offerOf } from '@/services/utils/offers'
import { Button, Text } from '@/ui'
import { Collapsible } from '@/ui/lists/Collapsible'
import { colorPalette, normalize } from '@/ui/theme'

import { congratulation, PLAN_COMPLETE } from './congratulation'
import { getEntityDisplayName, previewOf } from './planItems'

type Props = {
  isOpen: boolean
  /** False for a pending or failed booking. */
  isConfirmed: boolean
  item?: TripPlanItem
  next?: TripPlanItem
  tripName: string
  onNext: () => void
  onSkipNext: () => void
  onEnd: () => void
}

export const ConfirmationPanel = ({ isOpen, isConfirmed, item, next, tripName, onNext, onSkipNext, onEnd }: Props) => (
  <Collapsible isOpen={isOpen} style={styles.panel}>
    <View style={styles.box}>
      {next ? (
        <>
          {isConfirmed ? (
            <Text h6 style={styles.done}>
              {`Great job, ${getEntityDisplayName(item)} is booked! Continue booking the Plan!`}
            </Text>
          ) : null}
          <Text h6 role="heading" style={styles.heading}>
            Next Up:
          </Text>
          <Preview item={next} />
          <Button fullWidth onPress={onNext} text={`Next: ${offerOf(next).kind}`} />
          <Button fullWidth onPress={onSkipNext} text={`Skip ${offerOf(next).kind}`} type="secondary" />
        </>
      ) : (
        <>
          {isConfirmed ? (
            <>
              <Text h5 role="heading" style={styles.done}>
                {PLAN_COMPLETE}
              </Text>
              <Text body_1 style={styles.text}>
                {congratulation(tripName)}
              </Text>
            </>
          ) : null}
          <Button fullWidth onPress={onEnd} text={`Back To ${tripName}`} />
        </>
      )}
    </View>
  </Collapsible>
)

const Preview = ({ item }: { item: TripPlanItem }) => {
  const preview = previewOf(item)
  return preview ? (
    <View style={styles.preview}>
      {preview.picture ? <Image contentFit="cover" source={preview.picture} style={styles.picture} /> : null}
      <Text body_1 numberOfLines={3} style={styles.name}>
        {preview.text}
      </Text>
    </View>
  ) : null
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colorPalette.navyBlue[400], padding: normalize(16) },
  box: { backgroundColor: colorPalette.white, borderRadius: 15, padding: normalize(16) },
  done: { color: colorPalette.success[800], fontWeight: '700', marginBottom: normalize(10), textAlign: 'center' },
  text: { marginBottom: normalize(10), textAlign: 'center' },
  heading: { fontWeight: '700', marginBottom: normalize(8) },
  preview: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), marginBottom: normalize(8) },
  picture: { borderRadius: 10, height: normalize(50), width: normalize(50) },
  name: { flex: 1, fontWeight: '700' },
})
