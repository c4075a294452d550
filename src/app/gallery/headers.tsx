import { useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { Provider } from 'react-redux'

import { SheetHost } from '@/platform/sheet'
import { store } from '@/services/store/store'
import { setSelectedTrip } from '@/services/store/tripsSlice'
import { ExploreFooter } from '@/ui/explore/ExploreFooter'
import { ExploreHeader } from '@/ui/explore/ExploreHeader'
import { DetailsHeader } from '@/ui/headers/DetailsHeader'
import { HeaderStack } from '@/ui/headers/HeaderStack'
import { Icon } from '@/ui/icon/Icon'
import { SortingTabs } from '@/ui/tabs/SortingTabs'
import { Tabs } from '@/ui/tabs/Tabs'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

const nothing = () => undefined

const stay = {
  CheckInDate: '2027-01-05',
  CheckOutDate: '2027-01-09',
  Destination: { Destination: 'Lisbon, Portugal' },
  Rooms: [{ AdultsCount: 2, KidsAges: [4] }],
}
const car = {
  pickUp: 'San Francisco International Airport, California',
  PickupLocationIds: [],
  PickupLocationType: null,
  date: { from: '2027-01-05', to: '2027-01-09' },
  time: { startTime: '10:00 AM', endTime: '6:30 PM' },
  age: 30,
}

const Strips = () => {
  const [active, setActive] = useState(1)
  const tabs = ['OVERVIEW', 'WISHLIST', 'GROUP PLAN', 'TRAVELERS (12)'].map((label, id) => ({ id, label }))
  const products = ['Stays', 'Flights', 'CarExplore', 'ActivitiesExplore'].map((icon, id) => ({
    id,
    icon,
    label: ['Stays', 'Flights', 'Cars', 'Activities'][id] ?? '',
    disabled: id === 3,
  }))
  const shared = { activeTabId: active, onTabItemPress: setActive, style: styles.strip }
  return (
    <View style={styles.strips}>
      <Tabs {...shared} tabs={tabs} />
      <Tabs {...shared} inlineTab tabs={tabs.slice(0, 3)} />
      <Tabs {...shared} tabs={tabs} variant="blue" />
      <Tabs {...shared} isRounded tabs={tabs} variant="navyBlue" />
      <Tabs {...shared} isRounded style={styles.tallStrip} tabs={products} variant="blue" />
      <SortingTabs activeTabId={active} onTabItemPress={id => setActive(Number(id))} tabs={tabs} />
      <SortingTabs activeTabId={active} onTabItemPress={id => setActive(Number(id))} tabs={tabs} variant="blue" />
    </View>
  )
}

const Results = () => {
  const [section, setSection] = useState(0)
  return (
    <>
      <ExploreHeader isSearchApplied={false} onSectionSelection={setSection} />
      <ExploreHeader
        isFilterApplied
        isSearchApplied
        isSortChanged
        onSectionSelection={setSection}
        searchRequest={stay}
        selectedSection={section}
      />
      <ExploreHeader
        isCarsFilterApplied
        isFromCarsRental
        isSearchApplied
        onSectionSelection={setSection}
        searchRequest={car}
        selectedSection={section}
      />
    </>
  )
}

const Dashboard = () => {
  const [scrollY] = useState(() => new Animated.Value(0))
  const [active, setActive] = useState(1)
  return (
    <View style={styles.dashboard}>
      <ScrollView
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false })}
        scrollEventThrottle={16}
        testID="dashboard"
      >
        <View style={styles.cover} />
        {Array.from({ length: 20 }, (_, index) => (
          <Text key={index} body_1 className="mt-5">{`Line ${index}`}</Text>
        ))}
      </ScrollView>
      <DetailsHeader
        activeTabId={active}
        name="Lisbon with friends and their families"
        scrollY={scrollY}
        setActiveTabId={setActive}
        tabs={['Overview', 'Wishlist', 'Group Plan', 'Travelers'].map((label, index) => ({ id: index + 1, label }))}
      />
    </View>
  )
}

const Footers = () => {
  const [isOpened, setIsOpened] = useState(false)
  return (
    <View style={styles.footers}>
      <ExploreFooter activePage={1} isOpened={isOpened} nextPage={nothing} setIsOpened={setIsOpened} />
      <ExploreFooter activePage={2} buttonText="Explore Destinations" isDisabled nextPage={nothing} />
      <ExploreFooter buttonText="Create" nextPage={nothing} onlyCreateScreen />
    </View>
  )
}

const trip = { id: '1', name: 'Lisbon', startDate: '2027-01-05', endDate: '2027-01-09' }

export default function Page() {
  useState(() => store.dispatch(setSelectedTrip(trip as Parameters<typeof setSelectedTrip>[0])))
  return (
    <Provider store={store}>
      <SheetHost>
        <ScrollView>
          <HeaderStack headerName="Account Settings" />
          <HeaderStack
            backgroundColor={colorPalette.cyan[900]}
            headerName="A weekend in Lisbon with friends and their families"
            leftIconColor="white"
            onRightIconPress={nothing}
            rightIcon={<Icon color="white" name="Trash" size={22} />}
            rightIconLabel="Delete"
            textColor="white"
          />
          <HeaderStack
            headerName="New Trip"
            leftIcon={<Icon name="Close" size={20} />}
            leftIconLabel="Close"
            onRightIconPress={nothing}
            rightIcon={<Text body_1>Skip</Text>}
          />
          <Strips />
          <Results />
          <Footers />
          <Dashboard />
        </ScrollView>
      </SheetHost>
    </Provider>
  )
}

const styles = StyleSheet.create({
  strips: { gap: 16, paddingVertical: 16 },
  strip: { flex: 0, flexBasis: normalize(40) },
  tallStrip: { flex: 0, flexBasis: 80, height: 80 },
  footers: { gap: 40, paddingVertical: 40 },
  dashboard: { height: SCREEN_HEIGHT },
  cover: { backgroundColor: colorPalette.navyBlue[400], height: normalize(249) },
})
