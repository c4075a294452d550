import { canSave, changesOf, type Link, saveToTrips, selectionAmong } from './saveToTrips'

const link = (tripId: string): Link => ({ tripId, id: `link-${tripId}` })
const lost = { status: 'FETCH_ERROR' }

/** A mock service that fails for the named trips, before or after it has stored the change. */
const service = (held: string[], fails: Record<string, 'before' | 'after'> = {}) => {
  const now = new Set(held)
  const change = async (tripId: string, act: () => void) => {
    if (fails[tripId] !== 'before') act()
    if (fails[tripId]) throw lost
  }
  return {
    links: held.map(link),
    calls: {
      add: (tripId: string) => change(tripId, () => now.add(tripId)),
      remove: (id: string) => change(id.slice(5), () => now.delete(id.slice(5))),
      reload: async () => [...now].map(link),
    },
  }
}

test.each([
  ['keeps what is right', { a: true, b: false }, ['a'], [], []],
  ['adds and removes', { a: false, b: true }, ['a'], ['b'], ['a']],
  ['removes the last one', { a: false }, ['a'], [], ['a']],
])('%s', (_, selection, held, toAdd, removed) => {
  const changes = changesOf(selection, held.map(link))
  expect([changes.toAdd, changes.toRemove.map(({ tripId }) => tripId)]).toEqual([toAdd, removed])
  expect(canSave(selection, held.map(link))).toBe(true)
})

test('a ticked trip that was deleted is not saved to', () => {
  const left = { id: 'a', tripId: 'a', tripName: 'A', tripPhoto: null, circleName: null }
  expect(selectionAmong([left], { a: true, gone: true })).toEqual({ a: true })
})

test('an untouched offer that no trip holds has nothing to save', () => {
  expect(canSave({ a: false }, [])).toBe(false)
})

test.each([
  ['all done', {}, { added: ['b', 'c'], removed: ['a'], missed: [], isHeld: true }],
  ['one refused', { b: 'before' }, { added: ['c'], removed: ['a'], missed: ['b'], isHeld: true }],
  ['a removal refused', { a: 'before' }, { added: ['b', 'c'], removed: [], missed: ['a'], isHeld: true }],
  [
    'only the answers lost',
    { a: 'after', b: 'after' },
    { added: ['b', 'c'], removed: ['a'], missed: [], isHeld: true },
  ],
] as const)('tells what the service holds: %s', async (_, fails, outcome) => {
  const { links, calls } = service(['a'], fails)
  expect(await saveToTrips({ a: false, b: true, c: true }, links, calls)).toMatchObject(outcome)
})

test('without a word from the service nothing counts as saved', async () => {
  const { links, calls } = service([], { a: 'after' })
  const outcome = await saveToTrips({ a: true }, links, { ...calls, reload: () => Promise.reject(lost) })
  expect(outcome).toEqual({ added: [], removed: [], missed: ['a'], isHeld: false, failure: lost })
})
