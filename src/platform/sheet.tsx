import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetFlatList,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  BottomSheetTextInput,
  BottomSheetView,
  useBottomSheet,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { createSignal } from './createSignal'
import { InOverlayContext } from './inOverlayContext'
import { notifyOverlayMoved, registerOverlay } from './overlayStack'
import type { SheetBackdropProps, SheetProps } from './sheetTypes'

export type { SheetBackdropProps, SheetListRef, SheetProps, SheetRef, SnapPoint } from './sheetTypes'

/** The app's content and the open sheets, the newest last. */
const layers: symbol[] = []
const { emit, subscribe } = createSignal()

/** Screen readers reach only the topmost layer. */
const Layer = ({ children }: { children?: ReactNode }) => {
  const [own] = useState(() => Symbol('layer'))
  // The library opens a sheet after its first layout. Jest has none, and there the page must stay readable.
  const [isLaidOut, setLaidOut] = useState(false)
  useEffect(() => {
    if (!isLaidOut) return
    layers.push(own)
    emit()
    return () => {
      layers.splice(layers.indexOf(own), 1)
      emit()
    }
  }, [isLaidOut, own])
  const top = useSyncExternalStore(subscribe, () => layers.at(-1) ?? own)
  return (
    <View
      aria-hidden={top !== own}
      // Otherwise React Native would remount the content whenever `aria-hidden` changes.
      collapsable={false}
      onLayout={() => setLaidOut(true)}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  )
}

/** Wraps the app; sheets are rendered above its content. */
export const SheetHost = ({ children }: { children?: ReactNode }) => (
  <BottomSheetModalProvider>
    <Layer>{children}</Layer>
  </BottomSheetModalProvider>
)

type LibraryProps = ComponentProps<typeof BottomSheetModal>

/** The library passes a style of its own to the backdrop and has no option for the caller's. */
const withStyle = (Backdrop: SheetProps['backdropComponent'], added: SheetProps['backdropStyle']) => {
  if (!Backdrop || !added) return Backdrop
  const StyledBackdrop = ({ style, ...props }: SheetBackdropProps) => {
    // The React Compiler breaks components that a function creates.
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
  /** The library's sheet if it must close once it has opened. It is kept here when this component unmounts. */
  const unwanted = useRef<BottomSheetModal<unknown>>(null)
  const isPresented = useRef(false)
  /** The library's sheet is mounted, and opens or is open. */
  const isShown = useRef(false)
  const [isOpen, setIsOpen] = useState(false)
  /** Distance of the sheet from the screen's top, at rest or at the end of the running animation. */
  const place = useRef(0)
  const moveTo = (position: number) => {
    place.current = position
    notifyOverlayMoved()
  }
  const backdrop = useMemo(() => withStyle(backdropComponent, backdropStyle), [backdropComponent, backdropStyle])

  // The library's sheet never opens again if it was dismissed before it was mounted.
  const dismiss = useCallback(() => {
    if (isShown.current) sheet.current?.dismiss()
    else if (isPresented.current) unwanted.current = sheet.current
  }, [])

  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        unwanted.current = null
        isPresented.current = true
        setIsOpen(true)
        sheet.current?.present()
      },
      dismiss,
      close: () => sheet.current?.close(),
      snapToIndex: index => sheet.current?.snapToIndex(index),
      expand: () => sheet.current?.expand(),
      collapse: () => sheet.current?.collapse(),
    }),
    [dismiss],
  )

  useEffect(() => {
    const opened = sheet.current
    unwanted.current = null
    return () => {
      unwanted.current = opened
    }
  }, [])

  useEffect(() => {
    if (!isOpen) return
    return registerOverlay(dismiss, () => place.current)
  }, [isOpen, dismiss])

  return (
    <BottomSheetModal
      // As one accessible element the sheet would hide its content from screen readers.
      accessible={false}
      accessibilityLabel={accessibilityLabel}
      // On Android the sheet would capture every drag; horizontal ones belong to its content.
      activeOffsetY={[-DRAG_BEGINS, DRAG_BEGINS]}
      containerComponent={Layer}
      enableDynamicSizing={!snapPoints}
      failOffsetX={[-DRAG_BEGINS, DRAG_BEGINS]}
      keyboardBlurBehavior="restore"
      ref={sheet}
      // Percentages refer to the whole screen, also where the top inset limits the sheet.
      snapPoints={snapPoints?.map(point => (typeof point === 'string' ? (parseFloat(point) / 100) * height : point))}
      stackBehavior="push"
      // Keeps the sheet below the status bar when the keyboard lifts it.
      topInset={snapPoints?.includes('100%') ? 0 : top}
      {...(props as LibraryProps)}
      backdropComponent={backdrop as LibraryProps['backdropComponent']}
      onAnimate={(from, to, _, position) => {
        isShown.current = true
        moveTo(position)
        onAnimate?.(from, to)
      }}
      onChange={(index, position) => {
        // With reduced motion the library doesn't call `onAnimate`.
        if (position !== place.current) moveTo(position)
        setIsOpen(index >= 0)
        onChange?.(index)
        isShown.current = index >= 0
        if (index < 0) return
        unwanted.current?.dismiss()
      }}
      onDismiss={() => {
        const isUnreported = isShown.current
        isPresented.current = false
        isShown.current = false
        setIsOpen(false)
        // The library also reports a sheet that was unmounted while open.
        if (!sheet.current) return
        // It reports no change of a sheet that was closed before it had opened.
        if (isUnreported) onChange?.(-1)
        onDismiss?.()
      }}
    >
      {/* Without snap points the library measures a `BottomSheetView`. */}
      <InOverlayContext value>{snapPoints ? children : <BottomSheetView>{children}</BottomSheetView>}</InOverlayContext>
    </BottomSheetModal>
  )
}

/** A press on it closes the sheet. */
export const SheetBackdrop = (props: SheetBackdropProps) => {
  const { close } = useBottomSheet()
  const isAndroid = Platform.OS === 'android'
  return (
    <View
      accessible={!isAndroid}
      // TalkBack can't press it, and Back closes the sheet.
      aria-hidden={isAndroid}
      aria-label="Close sheet"
      // Otherwise VoiceOver taps its centre, which the sheet can cover.
      onAccessibilityTap={() => close()}
      pointerEvents="box-none"
      role="button"
      style={StyleSheet.absoluteFill}
    >
      {/* The library passes its animated position to the backdrop. */}
      <BottomSheetBackdrop {...(props as SheetBackdropProps & BottomSheetBackdropProps)} />
    </View>
  )
}

/** Scroll views inside a sheet must be one of these, so that their gestures don't conflict with the sheet's. */
export const SheetScrollView = BottomSheetScrollView
export const SheetFlatList = BottomSheetFlatList

/** Inside a sheet it stays above the on-screen keyboard; elsewhere it is a plain text input. */
export const SheetTextInput = ({ ref, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => {
  const isInSheet = useBottomSheetInternal(true) !== null
  return isInSheet ? (
    <BottomSheetTextInput {...props} ref={ref as ComponentProps<typeof BottomSheetTextInput>['ref']} />
  ) : (
    <TextInput {...props} ref={ref} />
  )
}
