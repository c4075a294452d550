import { act, render } from '@testing-library/react-native'
import { Alert, AppState } from 'react-native'

import { showAlert } from '@/platform/alert'

import { AlertHost } from './AlertHost'

const alert = jest.spyOn(Alert, 'alert').mockImplementation()
const shown = () => alert.mock.calls.map(([title]) => title)
const options = () => alert.mock.lastCall?.[3]
const pressLast = () => act(async () => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.())

const moveTo = (state: 'active' | 'background') =>
  act(async () => {
    AppState.currentState = state
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state)
  })

test('a phone tells one alert after the other, and none while another app lies over this one', async () => {
  const answers: string[] = []
  const answer = (text: string, style?: 'cancel') => ({ text, style, onPress: () => answers.push(text) })
  render(<AlertHost />)

  await moveTo('background')
  await act(async () => {
    showAlert('Payment Error', undefined, [answer('Back')], { onlyButtonCloses: true })
    showAlert('Leave?', undefined, [answer('Stay', 'cancel'), answer('Leave')])
    showAlert('Saved', undefined, [answer('OK')])
    showAlert('Which?', undefined, [answer('This'), answer('That')])
  })
  expect(shown()).toEqual([])

  await moveTo('active')
  expect(shown()).toEqual(['Payment Error'])
  expect(options()?.cancelable).toBe(false)
  await pressLast()
  for (const title of ['Leave?', 'Saved', 'Which?']) {
    expect(shown().at(-1)).toBe(title)
    expect(options()?.cancelable).toBe(true)
    await act(async () => options()?.onDismiss?.())
  }
  expect(shown()).toHaveLength(4)
  expect(answers).toEqual(['Back', 'Stay', 'OK'])
})
