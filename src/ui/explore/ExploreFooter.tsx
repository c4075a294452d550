import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui/button/Button'
import { PaginatedDots } from '@/ui/progress/PaginatedDots'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

import { HowExploreWorks } from './HowExploreWorks'

type ExploreFooterProps = {
  /** The current step, from 0 to 2. */
  activePage?: number
  nextPage: () => void
  buttonText?: string
  isDisabled?: boolean
  isRunning?: boolean
  /** Shows the button only. */
  onlyCreateScreen?: boolean
  isOpened?: boolean
  setIsOpened?: (isOpened: boolean) => void
}

const pages = [0, 1, 2]

/** Footer of the three steps of exploring by theme. */
export const ExploreFooter = ({
  activePage = 0,
  nextPage,
  buttonText,
  isDisabled = false,
  isRunning = false,
  onlyCreateScreen = false,
  isOpened = false,
  setIsOpened,
}: ExploreFooterProps) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const onLayout = useToastOffset()

  useEffect(() => {
    if (isOpened) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isOpened])

  return (
    <View onLayout={onLayout} style={[styles.footer, { paddingBottom: bottom }]}>
      {onlyCreateScreen ? null : (
        <View pointerEvents="box-none" style={styles.tabPlace}>
          <Pressable onPress={() => setIsOpened?.(true)} role="button" style={styles.tab}>
            <Text body_2 style={styles.tabText}>
              How Explore Works
            </Text>
          </Pressable>
        </View>
      )}
      <View style={styles.row}>
        {onlyCreateScreen ? null : <PaginatedDots activePage={activePage} dotsBackgroudColor="grey" pages={pages} />}
        <Button
          disabled={isDisabled || isRunning}
          loader={isRunning}
          onPress={nextPage}
          style={[styles.button, onlyCreateScreen ? styles.wide : !buttonText && styles.next]}
          text={buttonText || 'Next'}
          type="primary"
        />
      </View>
      <HowExploreWorks onClosed={() => setIsOpened?.(false)} ref={sheet} />
    </View>
  )
}

const TAB_HEIGHT = normalize(28)

const styles = StyleSheet.create({
  footer: {
    backgroundColor: colorPalette.white,
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 0.5,
  },
  tabPlace: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: -TAB_HEIGHT },
  tab: {
    backgroundColor: colorPalette.info[300],
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    height: TAB_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: normalize(16),
  },
  tabText: { color: colorPalette.info[900], fontWeight: '700' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: normalize(72),
    paddingHorizontal: normalize(30),
  },
  button: { alignSelf: 'center' },
  wide: { flex: 1 },
  next: { width: 120 },
})
