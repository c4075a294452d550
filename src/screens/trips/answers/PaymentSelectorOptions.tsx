import { Image, StyleSheet, View } from 'react-native'

import bulb from '@assets/marks/bulpYellow.png'
import NoSplitBill from '@assets/pictures/NoSplitBill.webp'
import NoSplitBillActive from '@assets/pictures/NoSplitBillActive.webp'
import SplitBill from '@assets/pictures/SplitBill.webp'
import SplitBillActive from '@assets/pictures/SplitBillActive.webp'
import { GroupPayTypeOption } from '@/services/records/trips'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceCard } from './ChoiceCard'

const payments = [
  {
    value: GroupPayTypeOption.SplitBill,
    lines: ['Everyone pays on', 'their own'],
    picture: SplitBill,
    chosenPicture: SplitBillActive,
  },
  {
    value: GroupPayTypeOption.NoSplitBill,
    lines: ['I am paying for', 'everyone'],
    picture: NoSplitBill,
    chosenPicture: NoSplitBillActive,
  },
]

type Props = {
  selectedOption?: GroupPayTypeOption | null
  /** Gets nothing when the chosen payment is pressed again. */
  setSelectedOption: (option: GroupPayTypeOption | undefined) => void
  /** Large groups can't be paid for by one person. */
  disablePayingForEveryone?: boolean
}

export const PaymentSelectorOptions = ({
  selectedOption,
  setSelectedOption,
  disablePayingForEveryone = false,
}: Props) => (
  <View role="radiogroup" style={styles.list}>
    {payments.map(({ value, lines, picture, chosenPicture }) => {
      const isChosen = value === selectedOption
      const isOff = disablePayingForEveryone && value === GroupPayTypeOption.NoSplitBill
      return (
        <ChoiceCard
          disabled={isOff}
          isChosen={isChosen}
          key={value}
          label={lines.join(' ')}
          onPress={() => setSelectedOption(isChosen ? undefined : value)}
          style={[styles.card, isOff && styles.off]}
        >
          <Text h6 style={[styles.title, isChosen && styles.chosenTitle, isOff && styles.offTitle]}>
            {lines.join('\n')}
          </Text>
          <Image source={isChosen ? chosenPicture : picture} style={[styles.picture, isOff && styles.offPicture]} />
        </ChoiceCard>
      )
    })}
  </View>
)

export const PaymentTip = () => (
  <View style={styles.tip}>
    <Image source={bulb} style={styles.bulb} />
    <Text body_2 style={styles.tipText}>
      <Text body_2 style={styles.tipQuestion}>
        Tired of paying for everyone? Did you know...
      </Text>
      {'\n'}
      Wenlow specializes in allowing members of a group to purchase their own bookings on the same group plan.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  list: { gap: normalize(16) },
  card: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: normalize(124),
    overflow: 'hidden',
    paddingLeft: normalize(20),
  },
  title: { alignSelf: 'flex-start', fontWeight: '500', paddingTop: normalize(20) },
  chosenTitle: { color: colorPalette.cyan[900], fontWeight: '700' },
  picture: { height: normalize(92), marginRight: normalize(10), width: normalize(150) },
  off: { backgroundColor: colorPalette.black[200], opacity: 0.7 },
  offTitle: { color: colorPalette.black[500] },
  offPicture: { opacity: 0.5 },
  tip: {
    alignItems: 'center',
    backgroundColor: colorPalette.yellow[200],
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  bulb: { height: normalize(36), width: normalize(36) },
  tipText: { flex: 1, lineHeight: normalize(20) },
  tipQuestion: { fontWeight: '600', lineHeight: normalize(20) },
})
