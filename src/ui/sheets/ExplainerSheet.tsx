import { Image } from 'expo-image'
import { isValidElement, type ReactElement, type Ref, useState } from 'react'
import { type ColorValue, type ImageRequireSource, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Carousel } from '@/platform/carousel'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { SheetBackdrop, type SheetBackdropProps, type SheetRef } from '@/platform/sheet'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { PaginatedDots } from '@/ui/progress/PaginatedDots'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize, SCREEN_WIDTH } from '@/ui/theme/normalize'

import { BottomSheetModal } from './BottomSheetModal'
import { useForwardedSheetRef } from './useForwardedSheetRef'

type ExplainerPage = {
  /** An image source or an element. It has no label, since the text says the same. */
  picture: ImageRequireSource | ReactElement
  title: string
  text: string
}

type ExplainerSheetProps = {
  ref?: Ref<SheetRef>
  /** Accessibility label of the dialog. */
  label: string
  pages: ExplainerPage[]
  /** Label of the button on the last page, which closes the sheet. */
  buttonText: string
  color?: ColorValue
  positions?: Partial<Positions>
}

/** Distances from the screen's edges. */
type Positions = { close: number; dots: number; button: number }

const usualPositions: Positions = { close: normalize(60), dots: normalize(100), button: normalize(32) }

const Opaque = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={1} />
)

/** A full-screen pager that closes by its own buttons and by Back only. */
export const ExplainerSheet = ({
  ref,
  label,
  pages,
  buttonText,
  color = colorPalette.cyan[900],
  positions,
}: ExplainerSheetProps) => {
  const sheet = useForwardedSheetRef(ref)
  return (
    <BottomSheetModal
      accessibilityLabel={label}
      backdropComponent={Opaque}
      backdropStyle={{ backgroundColor: color }}
      backgroundStyle={[styles.square, { backgroundColor: color }]}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
      handleComponent={null}
      ref={sheet}
      snapPoints={['100%']}
    >
      <Pages
        buttonText={buttonText}
        onClose={() => sheet.current?.dismiss()}
        pages={pages}
        positions={{ ...usualPositions, ...positions }}
      />
    </BottomSheetModal>
  )
}

/** The vertical margin of `Button`. */
const BUTTON_MARGIN = normalize(5)

type PagesProps = Pick<ExplainerSheetProps, 'pages' | 'buttonText'> & { positions: Positions; onClose: () => void }

// A component of its own, so that each opening starts with the first page.
const Pages = ({ pages, buttonText, positions, onClose }: PagesProps) => {
  const { bottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  // A phone in landscape has no room for the pictures.
  const isLow = height < 480
  const [page, setPage] = useState(0)
  const isLast = page === pages.length - 1

  return (
    <View style={[styles.screen, { height }]}>
      <LightStatusBar />
      <View style={[styles.close, { marginTop: positions.close }]}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.white}
          name="Close"
          onPress={onClose}
          size={normalize(24)}
        />
      </View>
      <Carousel onPage={setPage} page={page} style={styles.pages}>
        {pages.map(({ picture, title, text }) => (
          <View key={title} style={styles.page}>
            {isLow ? null : (
              <View aria-hidden style={styles.picture}>
                {isValidElement(picture) ? (
                  picture
                ) : (
                  <Image contentFit="contain" source={picture} style={styles.image} />
                )}
              </View>
            )}
            <View style={[styles.texts, isLow && styles.lowTexts]}>
              <Text h3 role="heading" style={styles.title}>
                {title}
              </Text>
              <Text h6_1 style={styles.text}>
                {text}
              </Text>
            </View>
          </View>
        ))}
      </Carousel>
      <View style={styles.dots}>
        <PaginatedDots activePage={page} overImage pages={pages} small />
      </View>
      {/* The dots stay in place with and without the button. */}
      <View
        style={[
          styles.foot,
          { height: positions.dots, paddingBottom: Math.max(positions.button, bottom) - BUTTON_MARGIN },
        ]}
      >
        {isLast ? <Button fullWidth onPress={onClose} text={buttonText} type="tertiary" /> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  square: { borderRadius: 0 },
  screen: { width: SCREEN_WIDTH },
  close: { alignSelf: 'flex-start', marginHorizontal: normalize(16) },
  pages: { flexBasis: 0, flexGrow: 1 },
  page: { flex: 1, paddingHorizontal: normalize(28) },
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center', minHeight: 0 },
  image: { height: '100%', width: '100%' },
  // The height of the longest text, so that the pictures of all pages align.
  texts: { gap: normalize(12), minHeight: normalize(190), paddingTop: normalize(20) },
  lowTexts: { minHeight: 0, paddingTop: normalize(8) },
  title: { color: colorPalette.white, fontWeight: '700', textAlign: 'center' },
  text: { color: colorPalette.white, textAlign: 'center' },
  dots: { alignItems: 'center', paddingTop: normalize(12) },
  foot: { justifyContent: 'flex-end', paddingHorizontal: normalize(16) },
})
