import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Modal, Platform } from 'react-native'

import { CreateCircleModal } from './CreateCircleModal'

test('an iPhone opens the next modal only once this one has disappeared', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const onCreateCircle = jest.fn()
  render(<CreateCircleModal onClose={jest.fn()} onCreateCircle={onCreateCircle} visible />)

  fireEvent.press(screen.getByRole('button', { name: 'Yes' }))
  const modal = screen.UNSAFE_getByType(Modal)
  expect(modal.props.visible).toBe(false)
  expect(onCreateCircle).not.toHaveBeenCalled()

  act(() => modal.props.onDismiss())
  expect(onCreateCircle).toHaveBeenCalledTimes(1)
})
