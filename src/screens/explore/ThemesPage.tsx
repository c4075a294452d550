import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useAppStore } from '@/services/store/hooks'
import { setSelectedTrip, setThemeId } from '@/services/store/tripsSlice'
import { Button, HeaderStack, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

import type { ExploreStackParams } from './routes'
import { ThemesList } from './ThemesList'

/** The button must stay in reach: it is what to press next. */
const ABOVE_SAVE = normalize(80)

type Props = NativeStackScreenProps<ExploreStackParams, 'ThemesPage'>

/** Gives the selected trip another theme. */
export const ThemesPage = ({ navigation, route: { params } }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const store = useAppStore()
  const scroller = useRef<ScrollView>(null)
  const [updateTrip, { isLoading }] = useUpdateTripsMutation()
  const [themeId, choose] = useState(() => {
    const { selectedTrip, tripsSearchParams } = store.getState().trips
    return String(params?.themeId ?? selectedTrip.themeId ?? tripsSearchParams.themeId ?? '')
  })

  // The Trip Builder gives this theme to the next new trip, so what is chosen here must not stay in it.
  useEffect(() => {
    const before = store.getState().trips.tripsSearchParams.themeId
    return () => void store.dispatch(setThemeId(before))
  }, [store])

  const save = async () => {
    const trip = store.getState().trips.selectedTrip
    if (!Number(themeId) || !trip.id || isLoading) return
    const chosen = { themeId: Number(themeId) }
    const { error } = await updateTrip({ id: trip.id, ...chosen })
    if (error) {
      console.warn('Error updating trip theme:', error)
      showToast({ type: 'error', text1: 'Error', text2: 'Failed to update trip theme', bottomOffset: ABOVE_SAVE })
      return
    }
    // Another trip may have been opened while this one was saved.
    const now = store.getState().trips.selectedTrip
    if (now.id === trip.id) store.dispatch(setSelectedTrip({ ...now, ...chosen }))
    showToast({
      text1: 'Trip theme updated!',
      position: 'bottom',
      visibilityTime: 3000,
      props: {
        backgroundColor: '#fdefe6',
        leftIcon: () => <Icon color={colorPalette.success[800]} name="RadioChecked" size={16} />,
      },
    })
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Trip Theme" />
      <ScrollView contentContainerStyle={styles.content} ref={scroller} style={styles.scroller}>
        <Text h4 role="heading" style={styles.title}>
          Select a theme for your trip.
        </Text>
        <ThemesList
          onFirstPlace={y => scroller.current?.scrollTo({ animated: false, y })}
          selectedThemeId={themeId}
          setSelectedThemeId={choose}
        />
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom || normalize(10) }]}>
        <Button disabled={!Number(themeId)} fullWidth loader={isLoading} onPress={() => void save()} text="Save" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  content: { paddingBottom: normalize(28), paddingHorizontal: normalize(18), paddingTop: normalize(12) },
  title: { fontWeight: '700', marginBottom: normalize(20) },
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(18),
    paddingTop: normalize(10),
  },
})
