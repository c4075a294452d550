import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { ReviewPage } from '@/platform/reviewPage'
import { settings } from '@/platform/settings'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { hotelCardTitle } from './HotelInfoCard'

type Props = {
  tyId?: string
  apiKey?: string
  minHeight?: number
  maxHeight?: number
}

const TITLE_HEIGHT = normalize(54)

/** The provider's review page; hidden when it fails to load. */
export const TrustYouMetaReview = ({
  tyId,
  apiKey = settings.reviews.key,
  minHeight = 300,
  maxHeight = 4000,
}: Props) => {
  const [hasFailed, setFailed] = useState(false)
  if (!tyId || hasFailed) return null
  const url = `${settings.reviews.url}/hotels/${encodeURIComponent(tyId)}/meta_review.html?key=${encodeURIComponent(apiKey)}`
  return (
    <View style={styles.block}>
      <ReviewPage
        address={url}
        maxHeight={maxHeight}
        minHeight={minHeight}
        onGone={() => setFailed(true)}
        title={
          <View style={styles.title}>
            <Text role="heading" style={hotelCardTitle}>
              Hotel Reviews
            </Text>
          </View>
        }
        titleHeight={TITLE_HEIGHT}
      >
        <Button onPress={() => openAddress(url)} style={styles.button} text="View reviews" type="secondary" />
      </ReviewPage>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { backgroundColor: colorPalette.white },
  title: { height: TITLE_HEIGHT, justifyContent: 'center', paddingHorizontal: normalize(16) },
  button: { marginBottom: normalize(16), marginHorizontal: normalize(16) },
})
