// What lies behind the head of a profile: a sky in the app's own colour over far hills, with a curved lower edge.
import { circle, group, ink, path, slanted } from '../vocabulary/paint.mjs'

const edge = 'M0 0H375V150C290 217 85 217 0 150Z'

const draw = () =>
  group(
    {},
    path(edge, slanted('#00a9b7', ink.cyan, '#017f8a')),
    circle(316, 62, 26, 'white', { opacity: 0.1 }),
    circle(316, 62, 42, 'white', { opacity: 0.06 }),
    path('M0 128C50 92 92 98 134 122C176 84 238 78 284 112C318 92 350 96 375 110V150C290 217 85 217 0 150Z', 'white', {
      opacity: 0.07,
    }),
    path('M0 142C70 116 120 130 168 148C232 116 304 122 375 138V150C290 217 85 217 0 150Z', 'white', { opacity: 0.08 }),
  )

export const pictures = [{ name: 'CurvedHeader', size: [375, 200], draw }]
