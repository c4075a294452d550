import { Pressable, StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { useAppSelector } from '@/services/store/hooks'
import { convertToCamelCase } from '@/services/utils/texts'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { Collapsible } from '@/ui/lists/Collapsible'
import { colorPalette, normalize } from '@/ui/theme'

import { ActivityTravelerForm } from './ActivityTravelerForm'
import { ActivityTravelerQuestionsForm } from './ActivityTravelerQuestionsForm'
import type { ActivityBookingQuestion } from './bookingQuestions'
import { ageBandOf } from './party'
import type { AnswerPickers } from './useAnswerPickers'

type Props = {
  index: number
  questions: ActivityBookingQuestion[]
  pickers: AnswerPickers
  isOpen: boolean
  onToggle: () => void
}

const NO_TRAVELER: Partial<ActivityTraveler> = {}
const FOCUS_RING = 4

export const TravelerSection = ({ index, questions, pickers, isOpen, onToggle }: Props) => {
  const traveler = useAppSelector(({ activities }) => activities.bookerInfo2[index] ?? NO_TRAVELER)
  return (
    <View style={styles.section}>
      <Pressable
        aria-expanded={isOpen}
        onPress={onToggle}
        role="button"
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <View style={styles.name}>
          <Text h6 numberOfLines={1} style={checkoutStyles.bold}>
            {traveler.GivenName || `Traveler ${index + 1}`}
          </Text>
          <Text body_2 style={checkoutStyles.quiet}>
            {convertToCamelCase(ageBandOf(traveler))}
          </Text>
        </View>
        <Icon color={colorPalette.black[500]} name={isOpen ? 'ArrowUp' : 'ArrowDown'} size={normalize(24)} />
      </Pressable>
      <View style={styles.clip}>
        <Collapsible isOpen={isOpen} style={styles.forms}>
          <ActivityTravelerForm bookerInfo={traveler} id={index} />
          {questions.length ? (
            <ActivityTravelerQuestionsForm
              bookerInfo={traveler}
              bookingQuestions={questions}
              id={index}
              openDatePicker={pickers.openDatePicker}
            />
          ) : null}
        </Collapsible>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { borderTopColor: colorPalette.black[300], borderTopWidth: 1 },
  head: { alignItems: 'center', flexDirection: 'row', minHeight: normalize(64) },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
  // Room for the focus ring, which `Collapsible` would clip.
  clip: { marginHorizontal: -FOCUS_RING },
  forms: { gap: normalize(14), paddingBottom: normalize(20), paddingHorizontal: FOCUS_RING },
})
