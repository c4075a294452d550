export { colorPalette } from './colorPalette'
export { normalize, SCREEN_HEIGHT, SCREEN_WIDTH } from './normalize'
