import { render } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'

import { Text } from './Text'

test('an iPhone tells a count that changes, and a mistake as soon as it shows', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation()
  const Form = ({ count, mistake }: { count: number; mistake?: string }) => (
    <>
      <Text>Rooms</Text>
      <Text aria-live="polite">{` ${count} `}</Text>
      {mistake ? (
        <Text aria-live="polite" role="alert">
          {mistake}
        </Text>
      ) : null}
    </>
  )
  const { rerender } = render(<Form count={1} />)
  rerender(<Form count={2} />)
  rerender(<Form count={2} mistake="Too many" />)
  rerender(<Form count={2} mistake="Too many" />)
  expect(tell.mock.calls.map(([text]) => text)).toEqual(['2', 'Too many'])
})
