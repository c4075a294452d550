import { failureText, isOutcomeUnknown } from './failure'

/** Error of a request, with the service's message in the response. */
const refusal = (status: number, data?: object) => Object.assign(new Error(), { status, data })

const OWN = 'Not saved.'

test.each<[failure: unknown, words: string, isOutcomeUnknown: boolean]>([
  [refusal(403, { message: 'Only the owner may do this.' }), 'Only the owner may do this.', false],
  [refusal(400, { error: { message: ['Too long.', 'Not a name.'] } }), 'Too long.', false],
  [refusal(404, {}), OWN, false],
  [refusal(502), OWN, true],
  [new Error('This Circle no longer exists.'), 'This Circle no longer exists.', false],
  [Object.assign(new Error('Incorrect code.'), { name: 'CodeMismatchException' }), 'Incorrect code.', false],
  [Object.assign(new Error('A network error has occurred.'), { name: 'NetworkError' }), OWN, true],
  [Object.assign(new Error('The service takes too long to answer.'), { name: 'CanceledError' }), OWN, true],
  [new TypeError('Failed to fetch'), OWN, false],
  [new SyntaxError('Unexpected token <'), OWN, true],
  [{ status: 409, data: { error: { message: 'Already invited.' } } }, 'Already invited.', false],
  [{ status: 'FETCH_ERROR', error: 'TypeError: Failed to fetch', data: { error: {} } }, OWN, true],
  [undefined, OWN, false],
])('failure %#', (failure, words, lost) => {
  expect(failureText(failure, OWN)).toBe(words)
  expect(isOutcomeUnknown(failure)).toBe(lost)
})
