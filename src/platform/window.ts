import { Dimensions, PixelRatio } from 'react-native'

// Read once: sizes are scaled at module load and don't follow rotation or resizing.
const { width, height } = Dimensions.get('window')

export const screenWidth = width
export const screenHeight = height
export const pixelRatio = PixelRatio.get()
