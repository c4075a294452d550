import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetScrollView } from '@/platform/sheet'
import type { FlightRevalidateRequest } from '@/services/records/flights'
import { BottomSheetModal, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import type { BottomSheetModalProps, SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { FlightPrices } from './FlightPrices'
import { useCheckedFlight } from './useCheckedFlight'

type Props = Pick<BottomSheetModalProps, 'snapPoints' | 'onChange'> & {
  ref: Ref<SheetRef>
  closeSheet: () => void
  searchRequest: Partial<FlightRevalidateRequest>
}

export const FlightPriceSummarySheet = ({ closeSheet, searchRequest, ...sheet }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const { data } = useCheckedFlight()
  return (
    <BottomSheetModal accessibilityLabel="Price Summary" {...sheet}>
      <View style={styles.head}>
        <Text h4 role="heading" style={styles.title}>
          Price Summary
        </Text>
        <Icon accessibilityLabel="Close" name="Close" onPress={closeSheet} size={normalize(18)} />
      </View>
      <SheetScrollView contentContainerStyle={[styles.body, { paddingBottom: bottom + normalize(24) }]}>
        <FlightPrices
          request={searchRequest}
          segments={data?.passengerPricingSegments}
          total={data?.pricingInfo.totalFare}
        />
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
  },
  title: { fontWeight: '700' },
  body: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
})
