import { Dimensions, PixelRatio } from 'react-native'

// Read once: a later rotation or resize changes no size that was already scaled.
const { width, height } = Dimensions.get('window')

export const screenWidth = width
export const screenHeight = height
export const pixelRatio = PixelRatio.get()
