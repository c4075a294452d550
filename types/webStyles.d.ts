import 'react-native'

// The browser's own styles. The toolkit draws them all, but its types name only those that phones know too.
declare module 'react-native' {
  interface ViewStyle {
    animationDuration?: string
    animationIterationCount?: 'infinite'
    animationKeyframes?: Record<string, { transform: string }>
    animationTimingFunction?: 'linear'
    backgroundImage?: string
    scrollPaddingLeft?: number
    scrollPaddingTop?: number
    scrollSnapAlign?: 'start' | 'center'
    scrollSnapStop?: 'always'
    scrollSnapType?: 'x mandatory' | 'y mandatory'
    touchAction?: 'none' | 'pan-y'
    userSelect?: TextStyle['userSelect']
  }

  interface TextStyle {
    textOverflow?: 'ellipsis'
    textWrap?: 'balance'
  }
}
