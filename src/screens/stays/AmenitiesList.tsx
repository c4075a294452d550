import { StyleSheet, View } from 'react-native'

import type { HotelFacility } from '@/services/records/hotels'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { hotelInfoListStyles } from './aboutHotelStyles'

/** Hotels have records, rooms plain texts. */
export type Amenity = Partial<HotelFacility> | string

// Suppliers fill different fields, and some fill none.
const amenityName = (amenity: Amenity) =>
  typeof amenity === 'string' ? amenity : amenity.FacilityName || amenity.otherDescription || amenity.name

type Props = { data?: Amenity[]; header?: string }

export const AmenitiesList = ({ data = [], header }: Props) => (
  <View>
    {header ? (
      <Text h6 role="heading" style={styles.header}>
        {header}
      </Text>
    ) : null}
    {data.map(amenityName).map((name, index) =>
      name ? (
        <View key={index} style={hotelInfoListStyles.amenitiesFlex}>
          <Icon color={colorPalette.orange[900]} name="RadioChecked" size={24} />
          <Text style={hotelInfoListStyles.nearByLocationText}>{name}</Text>
        </View>
      ) : null,
    )}
  </View>
)

const styles = StyleSheet.create({ header: { fontWeight: '700', marginBottom: normalize(12) } })
