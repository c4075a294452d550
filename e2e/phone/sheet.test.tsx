import { act, render, screen, waitFor } from '@testing-library/react-native'
import { createRef, type ReactNode, useEffect, useRef } from 'react'
import { Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

import { closeTopOverlay, spaceAboveOverlays } from '@/platform/overlayStack'
import { SheetHost, SheetModal, type SheetRef } from '@/platform/sheet'
import { wait } from '@/platform/wait'

// On phones, callbacks from the UI thread reach JavaScript later.
jest.mock('react-native-reanimated', () => {
  const reanimated = jest.requireActual('react-native-reanimated')
  const runOnJS =
    (callback: (...values: unknown[]) => void) =>
    (...values: unknown[]) =>
      void setTimeout(() => callback(...values), 30)
  return new Proxy(reanimated, { get: (all, name) => (name === 'runOnJS' ? runOnJS : all[name]) })
})

const OpeningSheet = (options: object) => {
  const sheet = useRef<SheetRef>(null)
  useEffect(() => sheet.current?.present(), [])
  return (
    <SheetModal ref={sheet} snapPoints={['50%']} {...options}>
      <Text>Sheet</Text>
    </SheetModal>
  )
}

const page = (sheet?: ReactNode) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <GestureHandlerRootView>
      <SheetHost>
        <Text>Page</Text>
        {sheet}
      </SheetHost>
    </GestureHandlerRootView>
  </SafeAreaProvider>
)

// Jest has no layout, and sheets open after their first one.
const layOut = async () => {
  const layout = { x: 0, y: 0, width: 390, height: 844 }
  const views = screen.UNSAFE_root.findAll(({ props, type }) => typeof type === 'string' && props.onLayout)
  for (const { props } of views) await act(async () => props.onLayout({ nativeEvent: { layout } }))
}

const openSheet = async (options?: object) => {
  render(page())
  await layOut()
  screen.rerender(page(<OpeningSheet {...options} />))
  await act(() => wait(50))
}

// Reanimated's last frame runs after the tests.
afterAll(() => wait(100))

test.each(['before', 'after'])('closes a sheet whose screen closes just %s its first layout', async moment => {
  await openSheet()
  if (moment === 'after') await layOut()
  screen.rerender(page())
  await layOut()
  // Until then the sheet opens.
  await act(() => wait(1000))
  await waitFor(() => expect(screen.queryAllByText('Sheet', { includeHiddenElements: true })).toEqual([]), {
    timeout: 10_000,
  })
  // An open sheet hides the page from screen readers.
  screen.getByText('Page')
})

test('opens a sheet again that Back has closed before it was mounted', async () => {
  const sheet = createRef<SheetRef>()
  render(
    page(
      <SheetModal ref={sheet} snapPoints={['50%']}>
        <Text>Sheet</Text>
      </SheetModal>,
    ),
  )
  await layOut()
  const present = () => act(() => sheet.current?.present())
  const showsSheet = async (isThere: boolean) => {
    await act(() => wait(50))
    await layOut()
    const sheets = () => screen.queryAllByText('Sheet', { includeHiddenElements: true })
    await waitFor(() => expect(sheets()).toHaveLength(isThere ? 1 : 0), { timeout: 10_000 })
  }
  present()
  act(() => void closeTopOverlay())
  await showsSheet(false)
  present()
  await showsSheet(true)
})

test('reports a sheet that was closed while it was opening', async () => {
  const reports: unknown[] = []
  const onChange = (index: number) => reports.push(index)
  await openSheet({ onChange, onDismiss: () => reports.push('dismissed') })
  await layOut()
  await act(() => wait(100))
  act(() => void closeTopOverlay())
  await waitFor(() => expect(reports).toEqual([-1, 'dismissed']), { timeout: 10_000 })
})

test('reports the height above a sheet that opens without an animation', async () => {
  await openSheet({ overrideReduceMotion: 'always' })
  await layOut()
  await waitFor(() => expect(spaceAboveOverlays()).toBeGreaterThan(300), { timeout: 10_000 })
})
