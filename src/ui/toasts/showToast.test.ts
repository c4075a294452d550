import HostedToast from 'react-native-toast-message'

import { hideAllToasts, hideToast, showNews, showToast } from './showToast'

jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn(), hide: jest.fn() } }))

const shown = () => jest.mocked(HostedToast.show).mock.calls.map(([{ text1 }]) => text1)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})

test('news of others comes after what people are being told, the newest only, and never to the next person', () => {
  showToast({ text1: 'Saved to plan!' })
  showNews({ text1: 'Ann has voted.' })
  showNews({ text1: 'Ben has voted.' })
  jest.advanceTimersByTime(6000)
  expect(shown()).toEqual(['Saved to plan!'])
  jest.advanceTimersByTime(2000)
  expect(shown()).toEqual(['Saved to plan!', 'Ben has voted.'])

  showNews({ text1: 'Cleo has voted.' })
  hideAllToasts()
  jest.runAllTimers()
  showNews({ text1: 'Welcome!' })
  hideToast()
  expect(shown()).toEqual(['Saved to plan!', 'Ben has voted.', 'Welcome!'])
})
