/*
 * Renders the terms and the privacy policy, each as shown before sign-in and in the menu, and
 * checks what a user gets to see and to press. The rendered tree is first flattened to one string,
 * in which leftover markup and phone numbers are searched; headings and links are found by their
 * accessibility role. Pressing the links calls the mocked `openAddress`, whose recorded calls then
 * serve as the list of targets. The expected counts are exact, so a heading, link or phone number
 * added to a text needs a new number in the table too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { openAddress } from '@/platform/openAddress'

import { screenOfPhone } from '../../../test-utils/screenOfPhone'
import { phone } from './contacts'
import { PrivacyModal } from './PrivacyModal'
import { PrivacyPolicyScreen } from './PrivacyPolicyScreen'
import { TermsAndConditionsModal, TermsAndConditionsScreen } from './TermsAndConditions'

// Jest puts the mock in place before the imports run, so the pages get it too. It opens nothing
// and only records its arguments.
jest.mock('@/platform/openAddress')

/**
 * `toJSON` gives an element, an array of them or null; strings come in as the children of
 * elements, which `textOf` visits too.
 */
type Node = ReturnType<typeof screen.toJSON> | string

/**
 * Joins the strings depth first and without a separator, so that text split over nested elements
 * becomes whole again: `['call ', { children: ['555'] }, '.']` gives `call 555.`. Props are left
 * out, so link targets don't show up in the result.
 */
const textOf = (node: Node): string => {
  // Null, which stands for a page that renders nothing, becomes an empty string.
  if (!node || typeof node === 'string') return node ?? ''
  // An element without children has null here, not an empty array.
  return Array.isArray(node) ? node.map(textOf).join('') : (node.children ?? []).map(textOf).join('')
}

// Users have accepted these texts, so a lost heading or link must fail a test.
test.each<[string, ComponentType, { links: number; headings: number; calls: number }]>([
  ['terms before sign-in', TermsAndConditionsModal, { links: 132, headings: 29, calls: 7 }],
  ['terms in the menu', TermsAndConditionsScreen, { links: 131, headings: 30, calls: 7 }],
  ['privacy policy before sign-in', PrivacyModal, { links: 21, headings: 15, calls: 3 }],
  ['privacy policy in the menu', PrivacyPolicyScreen, { links: 1, headings: 7, calls: 0 }],
])('%s', (_, Page, { links, headings, calls }) => {
  // The provider holds its children back until it knows the insets. No native side measures them
  // in a test, so without `initialMetrics` the page would stay empty.
  render(
    <SafeAreaProvider initialMetrics={screenOfPhone}>
      <Page />
    </SafeAreaProvider>,
  )
  const text = textOf(screen.toJSON())
  // Finds markup that was shown instead of applied, and the word that a template literal writes
  // for a setting that is missing. Only double asterisks count, so the single ones that mark the
  // footnote in the claims section of the terms may stay.
  expect(text).not.toMatch(/\*\*|\]\(|#|<br>|undefined/)
  // Splitting gives one piece more than there are matches: a text with 7 phone numbers falls into
  // 8 pieces.
  expect(text.split(phone).length - 1).toBe(calls)
  // Counts what was rendered as a heading, so a heading line that ends up as plain text is missed
  // here even if its words are still on the page.
  expect(screen.getAllByRole('heading')).toHaveLength(headings)

  // Recorded calls outlast a single row of the table unless the Jest configuration clears them.
  // The second row would then find 132 + 131 calls instead of 131.
  jest.mocked(openAddress).mockClear()
  // `getAllByRole` throws if it finds nothing, so each page in the table needs at least one link.
  screen.getAllByRole('link').forEach(link => fireEvent.press(link))
  // Only the first argument of a call is looked at. `new URL` throws on a target without a scheme,
  // and that fails the test as well.
  const opened = jest.mocked(openAddress).mock.calls.map(([target]) => new URL(target).protocol)
  // Holds only if the presses led to as many calls as links are expected. A link that does nothing
  // when pressed lowers the number, just as a missing one does.
  expect(opened).toHaveLength(links)
  // `protocol` includes the colon, hence the colon in the pattern. Comparing the rejected
  // protocols with an empty array makes a failure show which ones they were. A `tel:` link would
  // fail here; the texts print phone numbers in bold instead of linking them.
  expect(opened.filter(protocol => !/^(https?|mailto):$/.test(protocol))).toEqual([])
})
