import closeCircle from '@assets/marks/close-circle.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { hotelInfoListStyles } from '@/screens/stays'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { groups: { heading: string; texts: string[] }[] }
type ExclusionProps = Props & { markSize?: number }

export const AmenitiesList = ({ groups }: Props) => (
  <FeatureList
    groups={groups}
    mark={<Icon color={colorPalette.orange[900]} name="RadioChecked" size={normalize(24)} />}
  />
)

export const ExclusionList = ({ groups, markSize = 24 }: ExclusionProps) => (
  <FeatureList
    groups={groups}
    mark={
      <Image
        accessibilityLabel="Not included:"
        source={closeCircle}
        style={{ height: normalize(markSize), width: normalize(markSize) }}
      />
    }
  />
)

const FeatureList = ({ groups, mark }: Props & { mark: ReactNode }) =>
  groups.map(({ heading, texts }, group) => (
    <View key={group}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      {texts.map((text, index) => (
        <View accessible key={index} style={hotelInfoListStyles.amenitiesFlex}>
          {mark}
          <Text style={hotelInfoListStyles.nearByLocationText}>{text}</Text>
        </View>
      ))}
    </View>
  ))

const styles = StyleSheet.create({
  heading: { fontSize: normalize(18), fontWeight: '700', lineHeight: normalize(24), marginBottom: normalize(8) },
})
