import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetFlatList,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  BottomSheetTextInput,
  BottomSheetView,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { BackHandler, TextInput, type TextInputProps } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { InOverlayContext } from './inOverlayContext'
import { closeTopOverlay, notifyOverlayMoved, registerOverlay } from './overlayStack'
import type { SheetBackdropProps, SheetProps } from './sheetTypes'

export type { SheetBackdropProps, SheetListRef, SheetProps, SheetRef, SnapPoint } from './sheetTypes'

/** Stands around the app: open sheets are drawn above everything inside it. */
export const SheetHost = BottomSheetModalProvider

type LibraryProps = ComponentProps<typeof BottomSheetModal>

/** The library hands its backdrop a style of its own and has no place for the caller's. */
const withStyle = (Backdrop: SheetProps['backdropComponent'], added: SheetProps['backdropStyle']) => {
  if (!Backdrop || !added) return Backdrop
  const StyledBackdrop = ({ style, ...props }: SheetBackdropProps) => {
    // The compiler loses components that a function makes.
    'use no memo'
    return <Backdrop {...props} style={[style, added]} />
  }
  return StyledBackdrop
}

const DRAG_BEGINS = 10

export const SheetModal = ({
  ref,
  accessibilityLabel,
  backdropComponent,
  backdropStyle,
  children,
  onAnimate,
  onChange,
  onDismiss,
  snapPoints,
  ...props
}: SheetProps) => {
  const { top } = useSafeAreaInsets()
  const { height } = useSafeAreaFrame()
  const sheet = useRef<BottomSheetModal<unknown>>(null)
  const isPresented = useRef(false)
  const [isOpen, setIsOpen] = useState(false)
  /** How far from the screen's upper edge it stands, or is heading for. */
  const place = useRef(0)
  const backdrop = useMemo(() => withStyle(backdropComponent, backdropStyle), [backdropComponent, backdropStyle])

  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        isPresented.current = true
        setIsOpen(true)
        sheet.current?.present()
      },
      // Dismissed before it has ever been presented, the library's sheet would refuse to show later.
      dismiss: () => {
        if (isPresented.current) sheet.current?.dismiss()
      },
      close: () => sheet.current?.close(),
      snapToIndex: index => sheet.current?.snapToIndex(index),
      expand: () => sheet.current?.expand(),
      collapse: () => sheet.current?.collapse(),
    }),
    [],
  )

  useEffect(() => {
    if (!isOpen) return
    const forget = registerOverlay(
      () => sheet.current?.dismiss(),
      () => place.current,
    )
    // The newest listener is asked first, so this one answers before the navigation does.
    const back = BackHandler.addEventListener('hardwareBackPress', closeTopOverlay)
    return () => {
      forget()
      back.remove()
    }
  }, [isOpen])

  return (
    <BottomSheetModal
      // As one accessible element the sheet would hide what is inside it.
      accessible={false}
      accessibilityLabel={accessibilityLabel}
      // Android would give the sheet every finger that moves; one that moves sideways means what lies in the sheet.
      activeOffsetY={[-DRAG_BEGINS, DRAG_BEGINS]}
      enableDynamicSizing={!snapPoints}
      failOffsetX={[-DRAG_BEGINS, DRAG_BEGINS]}
      keyboardBlurBehavior="restore"
      ref={sheet}
      // A share is one of the whole screen, even where the room for the sheet ends at the clock.
      snapPoints={snapPoints?.map(point => (typeof point === 'string' ? (parseFloat(point) / 100) * height : point))}
      stackBehavior="push"
      // The keyboard would lift the sheet under the clock.
      topInset={snapPoints?.includes('100%') ? 0 : top}
      {...(props as LibraryProps)}
      backdropComponent={backdrop as LibraryProps['backdropComponent']}
      onAnimate={(from, to, _, position) => {
        place.current = position
        notifyOverlayMoved()
        onAnimate?.(from, to)
      }}
      onChange={index => {
        setIsOpen(index >= 0)
        onChange?.(index)
      }}
      onDismiss={() => {
        isPresented.current = false
        setIsOpen(false)
        onDismiss?.()
      }}
    >
      {/* Without heights of its own the sheet asks this view how tall it is. */}
      <InOverlayContext value>{snapPoints ? children : <BottomSheetView>{children}</BottomSheetView>}</InOverlayContext>
    </BottomSheetModal>
  )
}

/** Dims the screen behind a sheet; a press on it closes the sheet. */
export const SheetBackdrop = (props: SheetBackdropProps) => (
  // The sheet library hands its animated position to whatever it draws as a backdrop.
  <BottomSheetBackdrop {...(props as SheetBackdropProps & BottomSheetBackdropProps)} />
)

/** What scrolls inside a sheet has to be one of these, so that the sheet and its content don't fight for the finger. */
export const SheetScrollView = BottomSheetScrollView
export const SheetFlatList = BottomSheetFlatList

/** A text field which its sheet keeps above the on-screen keyboard. Outside a sheet it is a plain one. */
export const SheetTextInput = ({ ref, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => {
  const isInSheet = useBottomSheetInternal(true) !== null
  return isInSheet ? (
    <BottomSheetTextInput {...props} ref={ref as ComponentProps<typeof BottomSheetTextInput>['ref']} />
  ) : (
    <TextInput {...props} ref={ref} />
  )
}
