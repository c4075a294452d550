/*
 * Lets the user pick amenities for the chosen theme before going on to the trip details. The theme
 * id and the picked tags live in the trips slice: the id selects which amenities are fetched, and
 * each change in the list is dispatched back. Only the state of the footer's explanation is local.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useGetTripsFacilitiesQuery } from '@/services/api/tripsApi'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setTags } from '@/services/store/tripsSlice'
import { ExploreFooter, HeaderStack, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { AmenityTagList } from './AmenityTagList'

/**
 * Shared by "Skip" and "Next". Neither touches the tags, so amenities picked before pressing
 * "Skip" stay selected in the store.
 */
const next = () => openScreen('ExploreStack', { screen: 'TripsDetails' })

/** First step of exploring by theme: the amenities of the stay. */
export const TagsSelector: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const { themeId, filter } = useAppSelector(({ trips }) => trips.tripsSearchParams)
  // Without a theme, or with id 0, no request is made; the fallback 0 only gives the hook an
  // argument. Unlike `data`, `currentData` is undefined while another theme loads, so amenities of
  // the previous theme don't show under the new one.
  const { currentData } = useGetTripsFacilitiesQuery(themeId ?? 0, { skip: !themeId })
  const [isExplained, setExplained] = useState(false)

  return (
    <View style={styles.screen}>
      <HeaderStack
        headerName="Explore By Theme"
        onRightIconPress={next}
        rightIcon={
          <Text h6 style={styles.bold}>
            Skip
          </Text>
        }
      />
      <ScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <Text h4 role="heading" style={styles.bold}>
          Select your preferred amenities
        </Text>
        <Text h6_1 style={styles.hint}>
          🔥 Trending Bachelor Party Amenities
        </Text>
        <AmenityTagList
          data={currentData}
          selectedTags={filter.facilitisFilter}
          setSelectedTags={ids => dispatch(setTags(ids))}
        />
      </ScrollView>
      <ExploreFooter
        activePage={2}
        buttonText="Next"
        isOpened={isExplained}
        nextPage={next}
        setIsOpened={setExplained}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  // Room for the footer's tab, which overlaps the page.
  content: { paddingBottom: normalize(48), paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  bold: { fontWeight: '700' },
  hint: { marginBottom: normalize(20), marginTop: normalize(12) },
})
