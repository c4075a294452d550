import { personHasLeft } from '@/platform/personLeft'

import { failureText, inTurn, isUnanswered, settle } from './failure'

/** How the REST client tells of an answer that is no success: its own words, and the service's in the body. */
const refusal = (statusCode: number, body: string) =>
  Object.assign(new Error('Unknown error'), { name: 'UnknownError', response: { statusCode, body } })

const OWN = 'Not saved.'

test.each<[failure: unknown, words: string, isUnanswered: boolean]>([
  [refusal(403, '{"message":"Only the owner may do this."}'), 'Only the owner may do this.', false],
  [refusal(400, '{"error":{"message":["Too long.","Not a name."]}}'), 'Too long.', false],
  [refusal(404, '{}'), OWN, false],
  [refusal(502, '<html>Bad gateway</html>'), OWN, true],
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
  expect(isUnanswered(failure)).toBe(lost)
})

test.each<[what: string, failure: unknown, found: 'it' | false, outcome: string]>([
  ['a lost answer to what has arrived', { status: 503 }, 'it', 'it'],
  ['a lost answer to what has not', { status: 503 }, false, 'failed'],
  ['nothing left to remove', { status: 404 }, 'it', 'it'],
  ['a refusal of what is as it should be already', { status: 400 }, 'it', 'failed'],
])('%s', async (_, failure, found, outcome) => {
  const send = () => Promise.reject(failure as Error)
  expect(await settle(send, async () => found).catch(() => 'failed')).toBe(outcome)
})

test('changes of one record arrive in their order, whatever becomes of each, and none after its person has left', async () => {
  const stored: string[] = []
  const answers: (() => void)[] = []
  const save = (record: string, text: string, fails = false) =>
    inTurn(record, async () => {
      await new Promise<void>(resolve => answers.push(resolve))
      stored.push(text)
      if (fails) throw new Error('Refused.')
    }).catch(() => undefined)
  const answer = async () => {
    answers.shift()?.()
    await new Promise(setImmediate)
  }

  void [save('name', 'Alpha', true), save('name', 'Beta'), save('dates', 'May')]
  await new Promise(setImmediate)
  expect(answers).toHaveLength(2)
  for (let i = 0; i < 3; i++) await answer()
  expect(stored).toEqual(['Alpha', 'May', 'Beta'])

  const left = [save('name', 'Gamma'), save('name', 'Delta')]
  await new Promise(setImmediate)
  personHasLeft()
  await answer()
  await Promise.all(left)
  expect(stored.at(-1)).toBe('Gamma')
})
