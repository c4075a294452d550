import documentLikeFilled from '@assets/marks/document-like-filled.png'
import { Image } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { isIos } from '@/services/utils/device'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

type Props = {
  isWished: boolean
  isPlanned: boolean
  /** In a page's header the pill is lower and its picture larger than on a card. */
  isInHeader?: boolean
  style?: StyleProp<ViewStyle>
}

/** Marks under a heart: saved to a wishlist, a group plan or both. */
export const SavedPill = ({ isWished, isPlanned, isInHeader = false, style }: Props) =>
  isWished || isPlanned ? (
    <View
      // On Android this would take the mark out of the name of a button around it.
      accessible={isIos}
      aria-label={`Saved to ${[isWished && 'a wishlist', isPlanned && 'a group plan'].filter(Boolean).join(' and ')}`}
      role="img"
      style={[styles.pill, { height: isWished && isPlanned ? 40 : isInHeader ? 20 : 22 }, style]}
    >
      {isWished ? <Icon color={colorPalette.error[900]} name="HeartFilled" size={12} /> : null}
      {isPlanned ? <Image source={documentLikeFilled} style={isInHeader ? styles.largePlan : styles.plan} /> : null}
    </View>
  ) : null

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 11,
    gap: 2,
    justifyContent: 'center',
    width: 22,
  },
  plan: { height: 18, width: 18 },
  largePlan: { height: 20, width: 20 },
})
