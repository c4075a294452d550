import { type ComponentType, lazy, Suspense } from 'react'
import { Pressable, ScrollView, Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'

type Page = { default: ComponentType }

// One lazily loaded page per component family, so that a broken one doesn't affect the others.
const pages: Record<string, ComponentType> = {
  fields: lazy(() => import('./fields') as Promise<Page>),
  sheets: lazy(() => import('./sheets') as Promise<Page>),
  headers: lazy(() => import('./headers') as Promise<Page>),
  lists: lazy(() => import('./lists') as Promise<Page>),
  pickers: lazy(() => import('./pickers') as Promise<Page>),
  controls: lazy(() => import('./controls') as Promise<Page>),
  device: lazy(() => import('./device') as Promise<Page>),
  long: lazy(() => import('./long') as Promise<Page>),
}

/** Development only: the basic shared components in their states. */
export const Gallery = () => {
  const Shown = pages[location.pathname.split('/')[2] ?? '']
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        {Shown ? (
          <Suspense fallback={null}>
            <Shown />
          </Suspense>
        ) : (
          <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
            {Object.keys(pages).map(name => (
              <Pressable key={name} onPress={() => location.assign(`/gallery/${name}`)}>
                <Text>{name}</Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}
