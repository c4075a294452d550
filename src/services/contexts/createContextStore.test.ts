import { createContextStore } from './createContextStore'

type State = { isLoading?: boolean; names: string[] }
type Action = { type: 'list'; names: string[] } | { type: 'add' | 'remove'; name: string } | { type: 'flag' }

const reducer = (state: State, action: Action): State => {
  if (action.type === 'list') return { ...state, names: action.names }
  if (action.type === 'add') return { ...state, names: [...state.names, action.name] }
  if (action.type === 'remove') return { ...state, names: state.names.filter(name => name !== action.name) }
  return { ...state, isLoading: !state.isLoading }
}

/** A store with a mock service whose responses the test resolves. */
const openStore = () => {
  const store = createContextStore<State, Action>({
    reducer,
    initial: { names: ['Ann', 'Bo'] },
    flags: { isLoading: () => ({ type: 'flag' }) },
    clearing: { type: 'list', names: [] },
  })
  const answers: ((names: string[]) => void)[] = []
  const load = () =>
    store.load(
      () => new Promise<string[]>(resolve => answers.push(resolve)),
      names => ({ type: 'list', names }),
      'names',
    )
  return { store, load, answers }
}

const settled = () => new Promise(resolve => setTimeout(resolve))

test('a stale list doesn’t restore a removed entry', async () => {
  const { store, load, answers } = openStore()
  const loading = load()
  await store.run(async commit => commit({ type: 'remove', name: 'Bo' }))
  answers[0]!(['Ann', 'Bo'])
  await settled()
  expect(store.read().names).toEqual(['Ann'])
  answers[1]!(['Ann', 'Cy'])
  await loading
  expect(store.read()).toEqual({ names: ['Ann', 'Cy'], isLoading: false })
})

test('an older response that arrives last is dropped', async () => {
  const { store, load, answers } = openStore()
  const loading = [load(), load()]
  answers[1]!(['Ann'])
  await settled()
  answers[0]!(['Ann', 'Bo'])
  await settled()
  expect(store.read().names).toEqual(['Ann'])
  answers[2]!(['Ann'])
  await Promise.all(loading)
})

test('a record requested before the list doesn’t return to it', async () => {
  const { store, load, answers } = openStore()
  const send = jest.fn<Promise<string>, []>().mockRejectedValue(new Error('Bo is gone.'))
  send.mockReturnValueOnce(new Promise(resolve => setTimeout(() => resolve('Bo'), 10)))
  const adding = store.loadQuietly(send, name => ({ type: 'add', name }), 'names')
  const loading = load()
  answers[0]!(['Ann'])
  await loading
  await expect(adding).rejects.toThrow('Bo is gone.')
  expect(store.read().names).toEqual(['Ann'])
})

test.each([
  ['stays', true, ['Ann']],
  ['goes when it fails', false, ['Ann', 'Bo']],
])('an optimistic update applies on top of loaded data, and %s', async (_, works, names) => {
  const { store, load, answers } = openStore()
  const removal = { type: 'remove' as const, name: 'Bo' }
  let answer = () => {}
  const sent = new Promise<void>((resolve, reject) => (answer = works ? resolve : reject))
  const change = store.run(commit => sent.then(() => commit(removal)), 'isLoading', [removal])
  expect(store.read().names).toEqual(['Ann'])
  const loading = load()
  answers[0]!(['Ann', 'Bo'])
  await loading
  expect(store.read().names).toEqual(['Ann'])
  answer()
  await change.catch(() => undefined)
  expect(store.read().names).toEqual(names)
})

test('refetchAll repeats the latest requests until sign-out', async () => {
  const { store, load, answers } = openStore()
  const loading = load()
  answers[0]!(['Broken'])
  await loading
  const asking = store.refetchAll()
  answers[1]!(['Whole'])
  await asking
  expect(store.read().names).toEqual(['Whole'])
  store.clear()
  await store.refetchAll()
  expect(answers).toHaveLength(2)
})
