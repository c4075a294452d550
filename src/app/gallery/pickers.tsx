import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet } from 'react-native'
import { Provider } from 'react-redux'

import { stackOptions } from '@/app/stackOptions'
import { CirclesStack } from '@/app/stacks/CirclesStack'
import { ExploreStack } from '@/app/stacks/ExploreStack'
import { TripsStack } from '@/app/stacks/TripsStack'
import { navigationRef, openScreen } from '@/platform/navigation'
import { choosePhotos } from '@/platform/photos'
import { PlaceMap } from '@/platform/placeMap'
import { SheetHost, type SheetRef } from '@/platform/sheet'
import { AuthProvider } from '@/services/contexts/AuthContext'
import { CircleProvider } from '@/services/contexts/CircleContext'
import { type PickedPlace, PlaceType } from '@/services/records/places'
import { store } from '@/services/store/store'
import { Button, Text } from '@/ui'
import { AlertHost } from '@/ui/alerts/AlertHost'
import { ActivitiesCalendarSheet } from '@/ui/calendar/ActivitiesCalendarSheet'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { TripsCalendarSheet } from '@/ui/calendar/TripsCalendarSheet'
import { CropperHost } from '@/ui/photos/CropperHost'
import { cropPhoto } from '@/ui/photos/cropPhoto'
import { PlacesSearchSheet } from '@/ui/places/PlacesSearchSheet'
import { ToastHost } from '@/ui/toasts/ToastHost'

const places = {
  Lisbon: { latitude: 38.7223, longitude: -9.1393 },
  'Miami Beach': { latitude: 25.7907, longitude: -80.13 },
  'Banff National Park': { latitude: 51.4968, longitude: -115.9281 },
}

const Pickers = () => {
  const range = useRef<SheetRef>(null)
  const single = useRef<SheetRef>(null)
  const activities = useRef<SheetRef>(null)
  const trips = useRef<SheetRef>(null)
  const search = useRef<SheetRef>(null)
  const [days, setDays] = useState({ startDate: '', endDate: '' })
  const [place, setPlace] = useState<PickedPlace>()
  const [photo, setPhoto] = useState('')

  const crop = async (circular: boolean) => {
    const [chosen] = await choosePhotos()
    if (!chosen) return
    cropPhoto({ uri: chosen.uri, circular }).then(
      ({ uri }) => setPhoto(uri),
      (error: Error) => setPhoto(error.name),
    )
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Button fullWidth onPress={() => range.current?.present()} text="Dates" type="secondary" />
      <Button fullWidth onPress={() => single.current?.present()} text="One day" type="secondary" />
      <Button fullWidth onPress={() => activities.current?.present()} text="Dates of activities" type="secondary" />
      <Button fullWidth onPress={() => trips.current?.present()} text="Dates of trips" type="secondary" />
      <Text body_2 testID="days">{`${days.startDate} | ${days.endDate}`}</Text>
      <Button fullWidth onPress={() => search.current?.present()} text="Place" type="secondary" />
      <Text body_2 testID="place">{`${place?.place_id ?? ''} ${place?.formatted_address ?? ''}`}</Text>
      <Button fullWidth onPress={() => void crop(false)} text="Crop a cover" type="secondary" />
      <Button fullWidth onPress={() => void crop(true)} text="Crop a profile picture" type="secondary" />
      <Text body_2 testID="photo">
        {photo}
      </Text>
      {photo.startsWith('blob:') ? <Image source={{ uri: photo }} style={styles.photo} /> : null}
      <Button
        fullWidth
        onPress={() => openScreen('ExploreStack', { screen: 'TripName', params: { onlyCreateScreen: true } })}
        text="Name a trip"
        type="secondary"
      />
      <Button
        fullWidth
        onPress={() => openScreen('ExploreStack', { screen: 'TripName', params: { themeName: 'Class Trip' } })}
        text="Explore by theme"
        type="secondary"
      />
      <Button
        fullWidth
        onPress={() => openScreen('ExploreStack', { screen: 'CreateTrip', params: { numAdults: 2 } })}
        text="Make a trip"
        type="secondary"
      />
      <Button
        fullWidth
        onPress={() => openScreen('ExploreStack', { screen: 'ThemesPage', params: { themeId: 3 } })}
        text="Themes"
        type="secondary"
      />
      {Object.entries(places).map(([name, position]) => (
        <PlaceMap key={name} {...position} style={styles.map} title={name} />
      ))}

      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={days}
        displayDurationInNight
        endDateText="Select a check-out date"
        onClose={() => range.current?.close()}
        onDateSelection={(startDate, endDate) => setDays({ startDate, endDate })}
        ref={range}
        snapPoints={['90%']}
        startDateText="Select a check-in date"
        title="Select dates"
      />
      <DateRangeCalendarSheet
        onClose={() => single.current?.close()}
        onDateSelection={(startDate, endDate) => setDays({ startDate, endDate })}
        ref={single}
        singleDate
        snapPoints={['80%']}
        title="Departure"
      />
      <ActivitiesCalendarSheet
        handleCloseModal={() => activities.current?.close()}
        onDateSelection={(startDate, endDate) => setDays({ startDate, endDate })}
        ref={activities}
        snapPoints={['90%']}
      />
      <TripsCalendarSheet
        handleCloseModal={() => trips.current?.close()}
        onDateSelection={(startDate, endDate) => setDays({ startDate, endDate })}
        ref={trips}
        snapPoints={['90%']}
      />
      <PlacesSearchSheet
        ref={search}
        setDestinationValue={picked => {
          setPlace(picked)
          search.current?.close()
        }}
        snapPoints={['94%']}
        type={PlaceType.TRIPS}
      />
    </ScrollView>
  )
}

const Stack = createNativeStackNavigator()

export default function Page() {
  return (
    <Provider store={store}>
      <SheetHost>
        <AuthProvider>
          <CircleProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={stackOptions}>
                <Stack.Screen component={Pickers} name="Pickers" />
                <Stack.Screen component={CirclesStack} name="CirclesStack" />
                <Stack.Screen component={ExploreStack} name="ExploreStack" />
                <Stack.Screen component={TripsStack} name="TripsStack" />
              </Stack.Navigator>
            </NavigationContainer>
          </CircleProvider>
        </AuthProvider>
        <CropperHost />
        <ToastHost />
        <AlertHost />
      </SheetHost>
    </Provider>
  )
}

const styles = StyleSheet.create({
  page: { gap: 8, padding: 20, paddingBottom: 60 },
  photo: { borderRadius: 15, height: 200, width: 345 },
  map: { borderRadius: 15, height: 150 },
})
