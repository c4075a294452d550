import { notifySignedOut } from '@/platform/session'

import { runQueued, sendWithRecovery } from './changes'

test.each<[what: string, failure: unknown, found: 'it' | false, outcome: string]>([
  ['a lost answer to what has arrived', { status: 503 }, 'it', 'it'],
  ['a lost answer to what has not', { status: 503 }, false, 'failed'],
  ['nothing left to remove', { status: 404 }, 'it', 'it'],
  ['a code that was taken before', { name: 'ExpiredCodeException' }, 'it', 'it'],
  ['a refusal of what is as it should be already', { status: 400 }, 'it', 'failed'],
])('%s', async (_, failure, found, outcome) => {
  const send = () => Promise.reject(failure as Error)
  expect(await sendWithRecovery(send, async () => found).catch(() => 'failed')).toBe(outcome)
})

test('changes of one record are sent in order despite failures, and dropped after sign-out', async () => {
  const stored: string[] = []
  const answers: (() => void)[] = []
  const save = (record: string, text: string, fails = false) =>
    runQueued(record, async () => {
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
  notifySignedOut()
  await answer()
  await Promise.all(left)
  expect(stored.at(-1)).toBe('Gamma')
})
