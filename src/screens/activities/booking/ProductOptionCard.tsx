import tick from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { checkoutStyles } from '@/screens/booking'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Input, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { StartTimeSheet } from './StartTimeSheet'
import { type OptionGroup, startTimesOf } from './tickets'

type Props = {
  ProductOption: OptionGroup
  chosenTime?: string
  onChooseTime: (time: string) => void
  /** Absent until a start time is chosen. */
  onSelectProductOption?: () => void
  isSelected: boolean
  fullRefundEligibility: boolean
  pickUp: { pickupAvailable: boolean; pickUpAddress: string }
  cancellationText?: string
}

export const ProductOptionCard = ({
  ProductOption,
  chosenTime,
  onChooseTime,
  onSelectProductOption,
  isSelected,
  fullRefundEligibility,
  pickUp,
  cancellationText,
}: Props) => {
  const { title, description } = ProductOption
  const times = startTimesOf(ProductOption)
  const sheet = useRef<SheetRef>(null)
  const chosen = times.find(({ id }) => id === chosenTime)

  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <Text h5 role="heading" style={checkoutStyles.bold}>
        {title}
      </Text>
      {fullRefundEligibility ? (
        <View style={styles.row}>
          <Image source={tick} style={styles.tick} />
          <Text body_1 style={styles.free}>
            Free cancellation available
          </Text>
        </View>
      ) : null}
      {cancellationText ? (
        <Text body_1 style={checkoutStyles.quiet}>
          {cancellationText}
        </Text>
      ) : null}
      <Text
        body_1
        onPress={() =>
          openScreen('ExploreStack', { screen: 'ActivityPackageDetails', params: { data: description, pickUp } })
        }
        role="link"
        style={styles.link}
      >
        View Package Details
      </Text>
      {times.length ? (
        <View style={styles.times}>
          <Text body_1 style={checkoutStyles.bold}>
            Select Time
          </Text>
          <Input
            editable={false}
            icon="Timer"
            onInputPress={() => sheet.current?.present()}
            placeholder="Tour Time?"
            value={chosen?.name}
          />
          <StartTimeSheet onChange={onChooseTime} options={times} ref={sheet} selectedItem={chosenTime} />
        </View>
      ) : null}
      <View style={styles.foot}>
        <Text h5 style={checkoutStyles.bold}>
          {chosen?.totalPrice ? formatToDollar(chosen.totalPrice) : ''}
        </Text>
        <Button
          disabled={!onSelectProductOption}
          icon={isSelected ? <Image source={tick} style={styles.tick} /> : undefined}
          onPress={onSelectProductOption}
          text={isSelected ? 'Selected' : 'Select'}
          type={isSelected ? 'secondary' : 'primary'}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 15,
    borderWidth: 1,
    gap: normalize(10),
    padding: normalize(14),
  },
  selected: { borderColor: colorPalette.cyan[900] },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(6) },
  tick: { height: normalize(20), width: normalize(20) },
  free: { color: colorPalette.success[800], fontWeight: '600' },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700' },
  times: { gap: normalize(6) },
  foot: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
})
