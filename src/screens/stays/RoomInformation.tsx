import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { Orientation } from '@/platform/orientation'
import type { ScreenOf } from '@/platform/screenOf'
import type { HotelDescription, HotelRoomOffer } from '@/services/records/hotels'
import { Button, Text } from '@/ui'
import { Markup } from '@/ui/text/Markup'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

import { AmenitiesList } from './AmenitiesList'
import { HotelPictures } from './HotelPictures'
import { ImgGallery } from './ImgGallery'
import { StayPageHeader } from './StayPageHeader'

type Params = {
  roomInfo: HotelRoomOffer
  hotelDisplayName?: string
  checkInInstructions: HotelDescription[]
  showPricesWithTax?: boolean
  showReserve?: boolean
}

const SHOWN_AMENITIES = 6

/** Suppliers separate paragraphs by line breaks, which are shown as rules. */
const withLines = (html: string) => html.replaceAll('<br/>', '<hr>')

/** The points of a list, or the whole paragraph. */
const pointsOf = ({ Paragraph }: HotelDescription) => Paragraph.split(/(?:^|\n)• /).filter(Boolean)

export const RoomInformation: ScreenOf<Params> = ({ route: { params } }) => {
  const { roomInfo, hotelDisplayName, checkInInstructions = [] } = params
  const { Images = [], RoomName, Descriptions = [], Amenities = [] } = roomInfo
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const [isGalleryVisible, setGalleryVisible] = useState(false)

  useEffect(() => {
    if (isFocused && !isGalleryVisible) Orientation.lockToPortrait()
  }, [isFocused, isGalleryVisible])

  return (
    <View style={styles.screen}>
      <StayPageHeader subtitle={hotelDisplayName} title="Room Information" />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + normalize(76) }}>
        <HotelPictures
          height={SCREEN_WIDTH / 1.5}
          onPress={() => setGalleryVisible(true)}
          pictures={Images}
          pressLabel="Show the pictures in full"
        />
        <View style={styles.content}>
          <Text h4 role="heading" style={styles.bold}>
            {RoomName}
          </Text>
          {Descriptions[0] ? (
            <Markup
              html={withLines(Descriptions[0])}
              style={styles.text}
              tagStyles={{ p: { marginBottom: 5 }, hr: { marginBottom: 20, marginTop: 20 } }}
            />
          ) : null}
          <View>
            <AmenitiesList data={Amenities.slice(0, SHOWN_AMENITIES)} header="Amenities" />
            {Amenities.length > SHOWN_AMENITIES ? (
              <Button
                onPress={() => openScreen('ExploreStack', { screen: 'Amenities', params: { data: Amenities } })}
                style={styles.link}
                text="See all amenities"
                type="tertiary"
              />
            ) : null}
          </View>
          {checkInInstructions.length ? (
            <View style={styles.instructions}>
              <Text h6 role="heading" style={styles.bold}>
                Check in Instructions
              </Text>
              {checkInInstructions.flatMap(pointsOf).map((point, index) => (
                <View key={index} style={styles.instruction}>
                  <Text h6_1>•</Text>
                  <Text h6_1 style={styles.paragraph}>
                    {point}
                  </Text>
                </View>
              ))}
            </View>
          ) : null}
        </View>
      </ScrollView>
      <ImgGallery setIsVisible={setGalleryVisible} tempMembers={Images} visible={isGalleryVisible} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(16), padding: normalize(16) },
  bold: { fontWeight: '700' },
  text: { color: colorPalette.black[900], fontSize: normalize(15), lineHeight: normalize(23) },
  // On the right, as the burger button overlaps the left side.
  link: { alignSelf: 'flex-end', paddingHorizontal: 0 },
  instructions: { gap: normalize(8) },
  instruction: { flexDirection: 'row', gap: normalize(8) },
  paragraph: { flex: 1 },
})
