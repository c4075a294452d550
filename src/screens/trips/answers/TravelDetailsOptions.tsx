import ActivityActive from '@assets/marks/ActivityActive.png'
import ActivityBlack from '@assets/marks/ActivityBlack.png'
import airplaneActive from '@assets/marks/airplaneActive.png'
import CarActive from '@assets/marks/CarActive.png'
import carBlack from '@assets/marks/carBlack.png'
import FlightBlack from '@assets/marks/FlightBlack.png'
import stays from '@assets/marks/stays.png'
import staysActive from '@assets/marks/staysActive.png'
import { Image, StyleSheet, View } from 'react-native'

import { TravelOption } from '@/services/records/trips'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { ChoiceCard } from './ChoiceCard'
import { ChoiceRow } from './ChoiceRow'

const tiles = [
  { value: TravelOption.Stay, label: 'Stay', picture: stays, chosenPicture: staysActive },
  { value: TravelOption.Flight, label: 'Flight', picture: FlightBlack, chosenPicture: airplaneActive },
  { value: TravelOption.Activity, label: 'Activity', picture: ActivityBlack, chosenPicture: ActivityActive },
  { value: TravelOption.CarRental, label: 'Car Rental', picture: carBlack, chosenPicture: CarActive },
]

type Props = {
  /** In the order in which they were chosen. */
  selectedOptions: TravelOption[]
  setSelectedOptions: (options: TravelOption[]) => void
}

export const TravelDetailsOptions = ({ selectedOptions, setSelectedOptions }: Props) => {
  const press = (option: TravelOption) => {
    const others = selectedOptions.filter(one => one !== option && one !== TravelOption.IDontKnow)
    setSelectedOptions(selectedOptions.includes(option) ? others : [...others, option])
  }

  return (
    <View style={styles.tiles}>
      {tiles.map(({ value, label, picture, chosenPicture }) => {
        const isChosen = selectedOptions.includes(value)
        return (
          <ChoiceCard
            isChosen={isChosen}
            isOneOfMany
            key={value}
            label={label}
            onPress={() => press(value)}
            style={styles.tile}
          >
            <Image
              // Shown while a browser loads the chosen picture.
              defaultSource={picture}
              source={isChosen ? chosenPicture : picture}
              style={styles.picture}
            />
            <Text h6 style={isChosen ? styles.chosenLabel : styles.label}>
              {label}
            </Text>
            {isChosen ? (
              <View style={styles.mark}>
                <Icon color={colorPalette.cyan[900]} name="CheckboxChecked" size={normalize(22)} />
              </View>
            ) : null}
          </ChoiceCard>
        )
      })}
      <View style={styles.row}>
        <ChoiceRow
          isChosen={selectedOptions.includes(TravelOption.IDontKnow)}
          label="I don't know"
          onPress={() => setSelectedOptions([TravelOption.IDontKnow])}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: {
    // Stretched tiles would take the row's height on phones.
    alignItems: 'flex-start',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: normalize(14),
  },
  tile: {
    alignItems: 'center',
    aspectRatio: 1,
    gap: normalize(14),
    justifyContent: 'center',
    width: '47.8%',
  },
  picture: { height: normalize(44), width: normalize(44) },
  label: { fontWeight: '500' },
  chosenLabel: { color: colorPalette.cyan[900], fontWeight: '700' },
  mark: { position: 'absolute', right: normalize(12), top: normalize(12) },
  row: { width: '100%' },
})
