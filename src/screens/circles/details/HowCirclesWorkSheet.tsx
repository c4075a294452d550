import { Image } from 'expo-image'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import together from '@assets/pictures/CircleCreatedModalImg.webp'
import groups from '@assets/pictures/GettingStarted1.webp'
import votes from '@assets/pictures/GettingStarted3.webp'
import { Carousel } from '@/platform/carousel'
import { BottomSheetModal, Button, PaginatedDots, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

const pages = [
  {
    picture: groups,
    title: 'A Circle for every group',
    text: 'Family, college buddies, the ones you ski with: gather the people you travel with, and make as many Circles as you like.',
  },
  {
    picture: votes,
    title: 'Plan it together',
    text: 'Link a trip to your Circle. Everybody adds to the wishlist and votes, and the best ideas go into the group plan.',
  },
  {
    picture: together,
    title: 'Everyone stays in the loop',
    text: 'Invite people from your contacts. They see the Circle’s trips, and alerts tell them what is new.',
  },
]

/** Explains in three pages what circles are for. */
export const HowCirclesWorkSheet = ({ ref }: { ref: Ref<Pick<SheetRef, 'present' | 'dismiss'>> }) => {
  const { top, bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const [page, setPage] = useState(0)
  const close = () => sheet.current?.dismiss()

  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        setPage(0)
        sheet.current?.present()
      },
      dismiss: () => sheet.current?.dismiss(),
    }),
    [],
  )

  return (
    <BottomSheetModal
      accessibilityLabel="How Wenlow Circles work"
      backgroundStyle={styles.sheet}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
      handleComponent={null}
      ref={sheet}
      snapPoints={['100%']}
    >
      <View style={[styles.content, { paddingBottom: bottom + normalize(16), paddingTop: top + normalize(16) }]}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.white}
          name="Close"
          onPress={close}
          size={normalize(24)}
          style={styles.close}
        />
        <Carousel onPage={setPage} page={page}>
          {pages.map(({ picture, title, text }) => (
            <View key={title} style={styles.page}>
              <Image accessible={false} accessibilityLabel="" contentFit="contain" source={picture} style={styles.picture} />
              <Text h4 role="heading" style={styles.title}>
                {title}
              </Text>
              <Text h6_1 style={styles.text}>
                {text}
              </Text>
            </View>
          ))}
        </Carousel>
        <View style={styles.foot}>
          <PaginatedDots activePage={page} overImage pages={pages} small />
          <View style={styles.button}>
            {page === pages.length - 1 ? <Button fullWidth onPress={close} text="Back To Circle" type="tertiary" /> : null}
          </View>
        </View>
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colorPalette.navyBlue[1000], borderRadius: 0 },
  content: { flex: 1, justifyContent: 'space-between' },
  close: { alignSelf: 'flex-start', marginLeft: normalize(16) },
  page: { height: SCREEN_HEIGHT * 0.66, justifyContent: 'center', paddingHorizontal: normalize(24) },
  picture: { flexShrink: 1, height: normalize(300), width: '100%' },
  title: { color: colorPalette.white, fontWeight: '700', marginTop: normalize(20), textAlign: 'center' },
  text: { color: colorPalette.white, marginTop: normalize(10), textAlign: 'center' },
  foot: { alignItems: 'center', gap: normalize(16), paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  // Keeps its place while the button isn't there.
  button: { alignSelf: 'stretch', height: normalize(60), justifyContent: 'center' },
})
