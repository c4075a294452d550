import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView, type WebViewMessageEvent } from 'react-native-webview'

import type { ReviewPageProps } from './reviewPageTypes'

// The page reports its height whenever that changes, with the title's added. `scrollHeight` never falls below the
// view's height, so the document's `offsetHeight` counts.
const scriptFor = (titleHeight: number) => `(() => {
  const send = () => {
    const h = Math.max(document.documentElement?.offsetHeight ?? 0, document.body?.offsetHeight ?? 0) + ${titleHeight}
    window.ReactNativeWebView?.postMessage(JSON.stringify({ type: 'H', h }))
  }
  new ResizeObserver(send).observe(document.documentElement)
  addEventListener('load', () => [50, 300, 1000].forEach(wait => setTimeout(send, wait)))
  setInterval(send, 1500)
  send()
})(); true`

/** Undefined for messages that aren't a height. */
const heightIn = (message: string) => {
  try {
    const { type, h } = JSON.parse(message) as { type?: unknown; h?: unknown }
    return type === 'H' && typeof h === 'number' ? h : undefined
  } catch {
    return undefined
  }
}

const originOf = (address: string) => address.split('/', 3).join('/')

/** A web page as tall as its content, limited to https links. */
export const ReviewPage = ({
  address,
  title,
  titleHeight,
  minHeight = 300,
  maxHeight = 4000,
  onGone,
}: ReviewPageProps) => {
  const [height, setHeight] = useState(minHeight)

  const resize = ({ nativeEvent }: WebViewMessageEvent) => {
    const wanted = heightIn(nativeEvent.data)
    if (wanted !== undefined) setHeight(Math.min(maxHeight, Math.max(minHeight, wanted)))
  }
  return (
    <View style={[styles.block, { height }]}>
      {title}
      <WebView
        injectedJavaScript={scriptFor(titleHeight)}
        mixedContentMode="never"
        // The address contains the API key, so only the reason is logged.
        onError={({ nativeEvent }) => {
          console.warn('WebView error:', nativeEvent.code, nativeEvent.description)
          onGone()
        }}
        onHttpError={({ nativeEvent }) => {
          console.warn('WebView HTTP error:', nativeEvent.statusCode)
          if (nativeEvent.statusCode !== 200) onGone()
        }}
        onMessage={resize}
        // The mock backend uses plain http.
        originWhitelist={['https://*', originOf(address)]}
        scrollEnabled={false}
        setSupportMultipleWindows={false}
        source={{ uri: address }}
        startInLoadingState
        // Opaque web views crashed some Android versions during screen transitions.
        style={styles.page}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  page: { opacity: 0.99 },
})
