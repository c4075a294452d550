import { nearestStop, stopAfter } from './sliderStops'

const hours = { minimum: 1.5833, maximum: 23.0833 }
const prices = { minimum: 12, maximum: 523, step: 2 }
const points = { minimum: 40, maximum: 1000, snapPoints: [40, 91, 141, 1000] }

test.each([
  [23, hours, 23.0833],
  [0, hours, 1.5833],
  [522.7, prices, 523],
  [2000, prices, 523],
  [-5, prices, 12],
  [100, points, 91],
  [600, points, 1000],
])('%d rests on a stop, the exact ends among them', (wanted, scale, stop) => {
  expect(nearestStop(wanted, scale)).toBe(stop)
})

test('a stop on the other side of the other thumb is none', () => {
  expect(nearestStop(600, points, 40, 500)).toBe(141)
  expect(nearestStop(600, points, 150, 500)).toBeUndefined()
})

test.each([
  [523, -1, prices, 522],
  [522, 1, prices, 523],
  [12, -1, prices, 12],
  [100, 1, points, 141],
  [100, -1, points, 91],
  [91, 5, points, 1000],
])('from %d by %d stops', (value, steps, scale, stop) => {
  expect(stopAfter(value, steps, scale)).toBe(stop)
})
