import 'react-native'

// react-native-web supports these styles, which React Native's types lack.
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
