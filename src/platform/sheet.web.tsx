import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'
import {
  FlatList,
  Modal,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native'

import { elementOf } from './browser/elementOf'
import { SheetMotion } from './browser/sheetMotion'
import { useKeyboardRoom } from './browser/useKeyboardRoom'
import { useScrollStop } from './browser/useScrollStop'
import { useSheetDrag } from './browser/useSheetDrag'
import { InOverlayContext } from './inOverlayContext'
import { closeTopOverlay, registerOverlay } from './overlayStack'
import type { SheetBackdropProps, SheetProps } from './sheetTypes'

export type { SheetBackdropProps, SheetListRef, SheetProps, SheetRef, SnapPoint } from './sheetTypes'

/** Sheets are portals in the browser and need no host. */
export const SheetHost = ({ children }: { children?: ReactNode }) => children

type OpenSheet = { motion: SheetMotion; close: () => void }
const OpenSheetContext = createContext<OpenSheet | null>(null)

export const SheetModal = (props: SheetProps) => {
  const { ref, index = 0, onChange, onAnimate, onDismiss } = props
  const [isOpen, setIsOpen] = useState(false)
  const [motion] = useState(() => new SheetMotion())
  const forgetBack = useRef<() => void>(undefined)
  const opener = useRef<Element>(null)

  const moveTo = (next: number) => {
    const isNew = next !== motion.index
    if (!isNew && next < 0) return
    if (isNew) onAnimate?.(motion.index, next)
    forgetBack.current?.()
    const close = () => latest.current.close()
    forgetBack.current = next < 0 ? undefined : registerOverlay(close, () => motion.freeAbove(next))
    motion.moveTo(next, () => {
      // Synchronous, so that the focus is back on the opener before the next key press.
      if (next < 0) flushSync(() => setIsOpen(false))
      if (isNew) latest.current.onChange?.(next)
      if (next < 0) latest.current.onDismiss?.()
    })
  }
  const close = () => {
    if (motion.isAttached) moveTo(-1)
    else setIsOpen(false)
  }
  const present = () => {
    if (isOpen) return motion.isAttached && motion.index < 0 ? moveTo(index) : undefined
    opener.current = document.activeElement
    setIsOpen(true)
  }
  // Animations and refs outlive a render, so they read the latest callbacks.
  const latest = useRef({ present, close, moveTo, onChange, onDismiss })
  useLayoutEffect(() => {
    latest.current = { present, close, moveTo, onChange, onDismiss }
  })

  useImperativeHandle(ref, () => {
    const restAt = (next: number) => motion.isAttached && latest.current.moveTo(next)
    return {
      present: () => latest.current.present(),
      dismiss: () => latest.current.close(),
      close: () => latest.current.close(),
      snapToIndex: next => restAt(Math.min(next, motion.highest)),
      expand: () => restAt(motion.highest),
      collapse: () => restAt(0),
    }
  }, [motion])

  useEffect(() => {
    if (!isOpen) return
    return () => {
      forgetBack.current?.()
      // The toolkit returns the focus as well, but to a field inside the sheet if that was focused on opening.
      if (opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true })
    }
  }, [isOpen])

  return isOpen ? (
    <Modal animationType="none" aria-label={props.accessibilityLabel} onRequestClose={closeTopOverlay} transparent>
      <OpenSheetContext value={{ motion, close }}>
        <InOverlayContext value>
          <Panel {...props} moveTo={moveTo} motion={motion} />
        </InOverlayContext>
      </OpenSheetContext>
    </Modal>
  ) : null
}

type PanelProps = SheetProps & { motion: SheetMotion; moveTo: (index: number) => void }

const Panel = ({
  motion,
  moveTo,
  accessibilityLabel,
  snapPoints,
  index = 0,
  enablePanDownToClose = true,
  enableHandlePanningGesture = true,
  enableContentPanningGesture = true,
  backdropComponent: Backdrop,
  backdropStyle,
  handleComponent: Handle = DefaultHandle,
  backgroundComponent: Background,
  handleStyle,
  handleIndicatorStyle,
  backgroundStyle,
  style,
  children,
}: PanelProps) => {
  const panel = useRef<View>(null)
  const handle = useRef<View>(null)
  const element = () => elementOf(panel.current)!

  useLayoutEffect(() => {
    motion.attach(element(), snapPoints)
  })
  // `index` is only the initial snap point; later moves go through the ref.
  const open = useRef(() => moveTo(index))
  useLayoutEffect(() => {
    open.current()
    return () => motion.detach()
  }, [motion])

  useEffect(() => {
    const name = accessibilityLabel ?? firstWords(element())
    element().closest('[aria-modal]')?.setAttribute('aria-label', name)
    // The panel itself can have the focus.
    element().setAttribute('role', 'group')
    element().setAttribute('aria-label', name)
  }, [accessibilityLabel])

  useKeyboardRoom(panel)
  useSheetDrag(panel, handle, motion, {
    byHandle: enableHandlePanningGesture,
    byContent: enableContentPanningGesture,
    canClose: enablePanDownToClose,
    moveTo,
  })

  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      {Backdrop && <Backdrop style={backdropStyle} />}
      <View
        ref={panel}
        style={[styles.panel, !Background && styles.background, !Background && backgroundStyle, style]}
        tabIndex={-1}
      >
        {Background && <Background style={[StyleSheet.absoluteFill, backgroundStyle]} />}
        {Handle && (
          <View ref={handle} aria-hidden style={[styles.handle, handleStyle]}>
            {Handle === DefaultHandle ? <DefaultHandle style={handleIndicatorStyle} /> : <Handle />}
          </View>
        )}
        <View style={[styles.content, snapPoints && styles.filling]}>{children}</View>
      </View>
    </View>
  )
}

const DefaultHandle = ({ style }: { style?: SheetProps['handleIndicatorStyle'] }) => (
  <View style={[styles.indicator, style]} />
)

/** A press on it closes the sheet. */
export const SheetBackdrop = ({
  style,
  opacity = 0.5,
  appearsOnIndex = 1,
  disappearsOnIndex = 0,
  pressBehavior = 'close',
  onPress,
}: SheetBackdropProps) => {
  const sheet = use(OpenSheetContext)
  const dim = useRef<View>(null)

  useLayoutEffect(
    () =>
      sheet?.motion.follow((index, duration) => {
        const share = (index - disappearsOnIndex) / (appearsOnIndex - disappearsOnIndex)
        Object.assign(elementOf(dim.current)?.style ?? {}, {
          transition: `opacity ${duration}ms ease-out`,
          opacity: String(opacity * Math.min(1, Math.max(0, share))),
        })
      }),
    [sheet?.motion, opacity, appearsOnIndex, disappearsOnIndex],
  )

  return (
    // Not a button: the first focus belongs to the sheet, and Escape closes it.
    <View
      aria-hidden
      onResponderRelease={() => {
        onPress?.()
        if (pressBehavior === 'close') sheet?.close()
      }}
      onStartShouldSetResponder={() => true}
      ref={dim}
      style={[StyleSheet.absoluteFill, styles.dim, style]}
    />
  )
}

export const SheetScrollView = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const scroller = useRef<ScrollView>(null)
  useScrollStop(scroller)
  useImperativeHandle(ref, () => scroller.current!)
  return <ScrollView {...props} ref={scroller} />
}
export const SheetFlatList = FlatList
export const SheetTextInput = TextInput

const firstWords = (element: HTMLElement) => {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const { parentElement, textContent } = texts.currentNode
    const words = textContent?.trim()
    if (words && !parentElement?.closest('[aria-hidden="true"], [role="button"]')) return words
  }
  return 'Sheet'
}

const styles = StyleSheet.create({
  // "clip" instead of "hidden": a focused field below the edge must not scroll the layer.
  layer: { overflow: 'clip' } as unknown as ViewStyle,
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    maxHeight: '100%',
    overflow: 'hidden',
  },
  background: { backgroundColor: 'white', borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  handle: { alignItems: 'center', padding: 10, cursor: 'grab', touchAction: 'none' } as unknown as ViewStyle,
  indicator: { width: 30, height: 4, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  content: { flexShrink: 1, minHeight: 0 },
  filling: { flex: 1 },
  dim: { backgroundColor: 'black', opacity: 0 },
})
