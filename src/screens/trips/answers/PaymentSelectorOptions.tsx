import NoSplitBill from '@assets/pictures/NoSplitBill.webp'
import NoSplitBillActive from '@assets/pictures/NoSplitBillActive.webp'
import SplitBill from '@assets/pictures/SplitBill.webp'
import SplitBillActive from '@assets/pictures/SplitBillActive.webp'
import { Image, StyleSheet, View } from 'react-native'

import { GroupPayTypeOption } from '@/services/records/trips'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceCard } from './ChoiceCard'

const payments = [
  {
    value: GroupPayTypeOption.SplitBill,
    label: 'Everyone pays on their own',
    picture: SplitBill,
    chosenPicture: SplitBillActive,
  },
  {
    value: GroupPayTypeOption.NoSplitBill,
    label: 'I am paying for everyone',
    picture: NoSplitBill,
    chosenPicture: NoSplitBillActive,
  },
]

type Props = {
  selectedOption?: GroupPayTypeOption | null
  /** Called with undefined when the chosen option is pressed again. */
  setSelectedOption: (option: GroupPayTypeOption | undefined) => void
  /** Set for groups of 10 and more. */
  disablePayingForEveryone?: boolean
}

export const PaymentSelectorOptions = ({
  selectedOption,
  setSelectedOption,
  disablePayingForEveryone = false,
}: Props) => (
  <View role="radiogroup" style={styles.list}>
    {payments.map(({ value, label, picture, chosenPicture }) => {
      const isChosen = value === selectedOption
      const isOff = disablePayingForEveryone && value === GroupPayTypeOption.NoSplitBill
      return (
        <ChoiceCard
          disabled={isOff}
          isChosen={isChosen}
          key={value}
          label={label}
          onPress={() => setSelectedOption(isChosen ? undefined : value)}
          style={[styles.card, isOff && styles.off]}
        >
          <Text h6 style={[styles.title, isChosen && styles.chosenTitle, isOff && styles.offTitle]}>
            {label}
          </Text>
          <Image
            // Shown while a browser loads the chosen picture.
            defaultSource={picture}
            source={isChosen ? chosenPicture : picture}
            style={[styles.picture, isOff && styles.offPicture]}
          />
        </ChoiceCard>
      )
    })}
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
  title: { alignSelf: 'flex-start', flex: 1, fontWeight: '500', paddingTop: normalize(20) },
  chosenTitle: { color: colorPalette.cyan[900], fontWeight: '700' },
  picture: { height: normalize(92), marginRight: normalize(10), width: normalize(150) },
  // black[200]
  off: { backgroundColor: 'rgba(241, 242, 243, 0.7)' },
  offTitle: { color: colorPalette.black[500] },
  offPicture: { opacity: 0.5 },
})
