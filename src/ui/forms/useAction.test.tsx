/*
 * Compares the three request hooks when requests overlap, when the screen is left and after a
 * sign-out. `startThree` presses three times and stores how to settle each promise. The tests then
 * settle them in an order of their own and read `told`, which collects results and error messages
 * alike.
 */
import { act, renderHook } from '@testing-library/react-native'

import { notifySignedOut } from '@/platform/session'

import { useAction, useLatestRequest, useSave } from './useAction'

type Answer = { resolve: (value: string) => void; reject: (error: Error) => void }
const useRun = () => useAction().run
const useLatest = () => useLatestRequest().run
const useSaved = () => useSave().save
const kinds = { action: useRun, 'latest request': useLatest, save: useSaved }

/** Starts three requests and returns their resolvers. */
const startThree = async (kind: keyof typeof kinds) => {
  const { result, unmount } = renderHook(kinds[kind])
  const answers: Answer[] = []
  const told: string[] = []
  // Reads `result.current` at each press, so it calls the function of the latest render.
  const press = () =>
    void result.current(() => new Promise<string>((resolve, reject) => answers.push({ resolve, reject })), {
      onDone: text => told.push(text),
      onFailure: error => told.push((error as Error).message),
    })
  // One `act` per press lets the re-render finish before the next press; the letters only count to
  // three.
  for (const _ of 'abc') await act(async () => press())
  return { answers, told, unmount }
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())

// The columns are the requests sent, what is heard on the screen and what is heard after leaving
// it. `save` hears everything in the order of settling, hence '2' before '0'.
test.each([
  ['action', 1, ['0'], []],
  ['latest request', 3, ['2'], []],
  ['save', 3, ['2', '0', 'No.'], ['No.']],
] as const)('of three presses, %s sends %s', async (kind, sent, heard, heardAfterLeaving) => {
  const here = await startThree(kind)
  expect(here.answers).toHaveLength(sent)
  // The newest request resolves first.
  await act(async () => here.answers[2]?.resolve('2'))
  // For `action` only the first request exists, and `?.` skips the other two.
  await act(async () => here.answers[0]?.resolve('0'))
  await act(async () => here.answers[1]?.reject(new Error('No.')))
  expect(here.told).toEqual(heard)

  const left = await startThree(kind)
  left.unmount()
  // After leaving, only a failed save is still reported; the success that follows stays silent
  // because `onDone` needs an active screen.
  await act(async () => left.answers[0]?.reject(new Error('No.')))
  await act(async () => left.answers[1]?.resolve('1'))
  expect(left.told).toEqual(heardAfterLeaving)
})

test('changes of the previous user are not reported', async () => {
  const { answers, told } = await startThree('save')
  // Comes after the saves have started: each one captured its session at the start and compares it
  // on failure.
  notifySignedOut()
  await act(async () => answers[0]?.reject(new Error('No.')))
  expect(told).toEqual([])
})

test.each([
  ['a user who has left the screen', () => {}, ['elsewhere']],
  ['no one after a sign-out', notifySignedOut, []],
])('a save is confirmed to %s', async (_, leave, expected) => {
  const { result, unmount } = renderHook(useSaved)
  const reports: string[] = []
  // `save` calls its work before its first `await`, so this already holds the promise's own
  // resolver when it is called below.
  let resolve = () => {}
  const saving = result.current(() => new Promise<void>(done => (resolve = done)), {
    onDone: () => reports.push('here'),
    onDoneElsewhere: () => reports.push('elsewhere'),
  })
  unmount()
  leave()
  resolve()
  await saving
  expect(reports).toEqual(expected)
})
