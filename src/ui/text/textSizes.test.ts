type Os = 'ios' | 'android' | 'web'
type Screen = { width: number; height: number; ratio: number }

const designScreen = { width: 375, height: 667, ratio: 3 }

/** Sizes are computed at module load, so each platform and screen needs a fresh module registry. */
const loadOn = <Module extends object>(os: Os, screen: Screen, path: string) => {
  let loaded: Module | undefined
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ Platform: { OS: os }, StyleSheet: { create: (styles: object) => styles } }))
    jest.doMock('@/platform/window', () => ({
      screenWidth: screen.width,
      screenHeight: screen.height,
      pixelRatio: screen.ratio,
    }))
    loaded = jest.requireActual<Module>(path)
  })
  jest.dontMock('react-native').dontMock('@/platform/window')
  return loaded as Module
}

test.each([
  ['ios', '40/51 33/42 28/36 23/29 19/24 16/22 16/24 14/21 13/17 11/14'],
  ['android', '38/49 31/40 26/34 21/27 18/22 14/20 14/22 12/19 12/15 9/12'],
  ['web', '40/51 33/42 28/36 23/29 19/24 16/22 16/24 14/21 13/17 11/14'],
] as const)('on %s the type scale is %s', (os, expected) => {
  const { textSizes } = loadOn<typeof import('./textSizes')>(os, designScreen, './textSizes')
  const sizes = Object.values(textSizes).map(({ fontSize, lineHeight }) => `${fontSize}/${lineHeight}`)
  expect(sizes.join(' ')).toBe(expected)
})

test.each([
  ['ios', designScreen, [0, 1, 2, 16, -10], [0, 1, 2, 16, -10]],
  ['android', designScreen, [0, 1, 2, 16, -10], [-2, -1, 0, 14, -12]],
  ['web', designScreen, [0, 1, 2, 16, -10], [0, 1, 2, 16, -10]],
  ['ios', { ...designScreen, ratio: 2 }, [29.44], [30]],
  ['ios', designScreen, [29.44], [29]],
  ['ios', { width: 411, height: 891, ratio: 3 }, [40, 200], [44, 219]],
  ['android', { width: 411, height: 891, ratio: 3 }, [40, 200], [42, 217]],
] as const)('on %s with %j the sizes %j become %j', (os, screen, sizes, expected) => {
  const { normalize } = loadOn<typeof import('@/ui/theme')>(os, screen, '@/ui/theme')
  expect(sizes.map(size => normalize(size) + 0)).toEqual(expected)
})

test.each([
  ['ios', 267, 219, 398, 397],
  ['android', 265, 217, 400, 399],
] as const)(
  'on %s only the height axis follows the height, and text follows the width',
  (os, byHeight, byWidth, ...required) => {
    const tall = { width: 411, height: 891, ratio: 3 }
    const general = loadOn<typeof import('@/ui/theme')>(os, tall, '@/ui/theme')
    const text = loadOn<typeof import('@/ui/theme/normalizeWidth')>(os, tall, '@/ui/theme/normalizeWidth')
    expect(general.normalize(200, 'height')).toBe(byHeight)
    expect(text.normalize(200, 'height')).toBe(byWidth)
    expect([text.normalizeRequired(400), text.normalizeRequired(400, 'width')]).toEqual(required)
  },
)
