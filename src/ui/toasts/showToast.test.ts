import { createElement, Fragment } from 'react'
import { Text } from 'react-native'
import HostedToast from 'react-native-toast-message'

import { announce } from '@/platform/announce'

import { hideAllToasts, hideToast, queueToast, showToast } from './showToast'

jest.mock('react-native-toast-message', () => ({ __esModule: true, default: { show: jest.fn(), hide: jest.fn() } }))

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }))

const shown = () => jest.mocked(HostedToast.show).mock.calls.map(([{ text1 }]) => text1)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})

test('queued toasts follow the visible one in order, and signing out empties the queue', () => {
  showToast({ text1: 'Saved to plan!' })
  queueToast({ text1: 'Ann has voted.' })
  queueToast({ text1: 'Ben has voted.' })
  jest.advanceTimersByTime(6000)
  expect(shown()).toEqual(['Saved to plan!'])
  jest.advanceTimersByTime(2000)
  expect(shown()).toEqual(['Saved to plan!', 'Ann has voted.'])
  jest.advanceTimersByTime(8000)
  expect(shown()).toEqual(['Saved to plan!', 'Ann has voted.', 'Ben has voted.'])

  queueToast({ text1: 'Cleo has voted.' })
  hideAllToasts()
  jest.runAllTimers()
  queueToast({ text1: 'Welcome!' })
  hideToast()
  expect(shown().slice(3)).toEqual(['Welcome!'])
})

test('a formatted message is announced like a plain one', () => {
  const name = createElement(Text, null, 'Casa Ceiba')
  showToast({ props: { messageComponent: () => createElement(Fragment, null, 'You voted on ', name, '!') } })
  expect(announce).toHaveBeenCalledWith('You voted on Casa Ceiba!')
})
