import DoubleDottedLines from '@assets/marks/DoubleDottedLines.png'
import { Image } from 'expo-image'
import { type ReactElement, type ReactNode, type RefObject, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Carousel } from '@/platform/carousel'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { BottomSheetModal, type BottomSheetModalProps } from './BottomSheetModal'

type Props<Invite> = Omit<BottomSheetModalProps, 'ref' | 'children' | 'backgroundColor'> & {
  sheet: RefObject<SheetRef | null>
  /** Size and side of the close glyph. */
  cross: { size: number; alignSelf: 'flex-start' | 'flex-end' }
  title: string
  /** Below the title. */
  description?: ReactNode
  invites: Invite[]
  /** Renders one invitation; its key identifies the page. */
  card: (invite: Invite) => ReactElement
  /** Position of the dotted lines behind the cards. */
  lines: StyleProp<ImageStyle>
  /** Rendered below the cards, with the index of the current page. */
  foot: (page: number) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** Invitations as pages of a carousel. */
export const InvitesSheet = <Invite,>({
  sheet,
  cross,
  title,
  description,
  invites,
  card,
  lines,
  foot,
  style,
  ...frame
}: Props<Invite>) => {
  const { bottom } = useSafeAreaInsets()
  const cards = invites.map(card)
  const keys = cards.map(({ key }) => key)
  const [shown, setShown] = useState({ page: 0, key: keys[0] })
  // The current invitation stays in view when others are added or removed, so that a press can't hit another one.
  const place = keys.indexOf(shown.key ?? null)
  const page = place < 0 ? Math.max(0, Math.min(shown.page, cards.length - 1)) : place
  if (shown.page !== page || shown.key !== keys[page]) setShown({ page, key: keys[page] })

  return (
    <BottomSheetModal {...frame} backgroundColor={colorPalette.cyan[900]} ref={sheet}>
      <LightStatusBar />
      <View style={[styles.content, { paddingBottom: bottom + normalize(16) }, style]}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.white}
          name="Close"
          onPress={() => sheet.current?.close()}
          size={cross.size}
          style={[styles.close, { alignSelf: cross.alignSelf }]}
        />
        <SheetScrollView contentContainerStyle={styles.middle} showsVerticalScrollIndicator={false} style={styles.fill}>
          <View style={styles.texts}>
            <Text h4 role="heading" style={styles.title}>
              {title}
            </Text>
            {description}
          </View>
          <View>
            <Image contentFit="fill" source={DoubleDottedLines} style={[styles.lines, lines]} />
            <Carousel onPage={next => setShown({ page: next, key: keys[next] })} page={page}>
              {cards}
            </Carousel>
          </View>
        </SheetScrollView>
        {foot(page)}
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  fill: { flex: 1 },
  close: { marginHorizontal: normalize(16) },
  middle: { flexGrow: 1, gap: normalize(24), justifyContent: 'center', paddingBottom: normalize(16) },
  texts: { gap: normalize(8), paddingHorizontal: normalize(24) },
  title: { color: colorPalette.white, fontWeight: '700', textAlign: 'center' },
  lines: { left: 0, position: 'absolute', right: 0 },
})
