import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'

import { useAppSelector } from '@/services/store/hooks'
import { Button, HeaderStack } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import type { TripsStackParams } from './routes'

/** Stands where the trip's dashboard is still to come, and leads to the trip's details. */
export const TripsDetails = ({ navigation }: NativeStackScreenProps<TripsStackParams, 'TripsDetails'>) => {
  const name = useAppSelector(({ trips }) => trips.selectedTrip.name)
  return (
    <View style={styles.screen}>
      <HeaderStack headerName={name ?? 'Trip'} />
      <View style={styles.content}>
        <Button fullWidth onPress={() => navigation.navigate('AccountSettings')} text="Trip details" type="secondary" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { padding: normalize(18) },
})
