import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { MoreButton, RoundButton } from '@/ui/button/RoundButton'
import { colorPalette } from '@/ui/theme'

import { SavedPill } from './SavedPill'
import { SaveHeart } from './SaveHeart'

type Props = {
  /** The offer's name, for screen readers. */
  name: string
  onPress?: () => void
  hasHeart: boolean
  hasMore: boolean
  isSaved: boolean
  /** Marks shown under the heart. */
  isWished?: boolean
  isPlanned: boolean
  style?: StyleProp<ViewStyle>
}

export const OfferButtons = ({
  name,
  onPress,
  hasHeart,
  hasMore,
  isSaved,
  isWished = false,
  isPlanned,
  style,
}: Props) => (
  <View pointerEvents="box-none" style={[styles.corner, style]}>
    {hasHeart ? (
      <>
        <RoundButton aria-label={`Save ${name} to a trip`} color={colorPalette.white} onPress={onPress}>
          <SaveHeart isSaved={isSaved} />
        </RoundButton>
        <SavedPill isPlanned={isPlanned} isWished={isWished} />
      </>
    ) : null}
    {hasMore ? <MoreButton aria-label={`More for ${name}`} color={colorPalette.white} onPress={onPress} /> : null}
  </View>
)

const styles = StyleSheet.create({
  corner: { alignItems: 'center', gap: 4, position: 'absolute', right: 10, top: 10 },
})
