/*
 * Checks the crop geometry on photos of very different shapes, including one smaller than the
 * frame. The table of views pushes zooming and dragging past their limits and requires a valid cut
 * each time. The separate tests pin down exact numbers and the feel of the gestures.
 */
import { cutOfView, LARGEST_ZOOM, moveView, startingView, zoomView } from './cropView'

const frame = { width: 345, height: 200 }
const photos = {
  landscape: { width: 4000, height: 3000 },
  portrait: { width: 3024, height: 4032 },
  panorama: { width: 9000, height: 1200 },
  tiny: { width: 40, height: 23 },
}

const middle = { x: 0, y: 0 }

describe.each(Object.entries(photos))('a %s photo', (_name, photo) => {
  const start = startingView(photo, frame)
  const far = [-1e6, 1e6]
  const views = {
    start,
    zoomed: zoomView(start, 3, { x: 100, y: -50 }, photo, frame),
    'zoomed too far': zoomView(start, 1000, middle, photo, frame),
    'zoomed out': zoomView(start, 0.001, { x: -170, y: 90 }, photo, frame),
    ...Object.fromEntries(
      far.flatMap(right => far.map(down => [`dragged ${right}, ${down}`, moveView(start, right, down, photo, frame)])),
    ),
  }

  test.each(Object.entries(views))(
    '%s: the crop lies within the photo and has the aspect ratio of the frame',
    (_view, view) => {
      const { originX, originY, width, height } = cutOfView(view, photo, frame)
      expect(Math.min(originX, originY)).toBeGreaterThanOrEqual(0)
      expect(originX + width).toBeLessThanOrEqual(photo.width)
      expect(originY + height).toBeLessThanOrEqual(photo.height)
      // Width and height are rounded separately: half a pixel of height is worth 0.86 of width,
      // plus 0.5 for the width itself.
      expect(Math.abs(width - (height * frame.width) / frame.height)).toBeLessThanOrEqual(2)
      expect([originX, originY, width, height].every(Number.isInteger)).toBe(true)
    },
  )
})

test('a photo starts centred and covers the frame', () => {
  const photo = photos.landscape
  // The scale is 345 / 4000 = 0.08625, so the frame shows 200 / 0.08625 = 2319 rows, starting at
  // 1500 - 1159.5, rounded to 341.
  expect(cutOfView(startingView(photo, frame), photo, frame)).toEqual({
    originX: 0,
    originY: 341,
    width: 4000,
    height: 2319,
  })
})

test('zooming keeps the point under the fingers in place', () => {
  const photo = photos.landscape
  const start = zoomView(startingView(photo, frame), 2, middle, photo, frame)
  const at = { x: 60, y: -40 }
  // The photo pixel shown at `at`: the pixel in the centre plus the distance converted from layout
  // units.
  const under = (view: typeof start) => [view.x + at.x / view.scale, view.y + at.y / view.scale]
  const zoomed = zoomView(start, 1.5, at, photo, frame)
  expect(under(zoomed)[0]).toBeCloseTo(under(start)[0]!)
  expect(under(zoomed)[1]).toBeCloseTo(under(start)[1]!)
  expect(zoomView(start, 100, at, photo, frame).scale).toBeCloseTo(startingView(photo, frame).scale * LARGEST_ZOOM)
})

test('dragging moves the photo with the finger', () => {
  const photo = photos.landscape
  // Zoomed first, because at the start the full width is visible and a sideways drag would be
  // clamped away.
  const start = zoomView(startingView(photo, frame), 2, middle, photo, frame)
  const moved = moveView(start, 30, -10, photo, frame)
  expect((start.x - moved.x) * start.scale).toBeCloseTo(30)
  expect((start.y - moved.y) * start.scale).toBeCloseTo(-10)
})
