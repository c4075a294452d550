import { act, renderHook } from '@testing-library/react-native'

import { usePaging } from './usePaging'

/** A request that the test resolves or rejects. */
const question = () => {
  const settle = { answer: (_: string) => {}, fail: (_: Error) => {} }
  const promise = new Promise<string>((answer, fail) => Object.assign(settle, { answer, fail }))
  return { ...settle, ask: () => promise }
}

const start = () =>
  renderHook(({ list }: { list: string }) => usePaging('usual', list), { initialProps: { list: 'Rome' } })

test('an order takes the place of a page, and no page is taken until it has come', async () => {
  const { result } = await start()
  const [page, order] = [question(), question()]
  const outcomes: unknown[] = []
  await act(async () => {
    void result.current.takePage(page.ask).then(outcome => outcomes.push(outcome))
    void result.current.renew('price', order.ask).then(outcome => outcomes.push(outcome))
    outcomes.push(await result.current.takePage(page.ask))
    page.answer('late')
  })
  expect(outcomes).toEqual([undefined, undefined])
  expect(result.current).toMatchObject({ order: 'price', isRenewing: true, paging: 'idle' })
  await act(async () => order.answer('sorted'))
  expect(outcomes[2]).toMatchObject({ answer: 'sorted' })
  expect(result.current).toMatchObject({ order: 'price', isRenewing: false })
})

test('of orders that fail, the one in which the list stands holds', async () => {
  const { result } = await start()
  const [first, second] = [question(), question()]
  await act(async () => {
    void result.current.renew('price', first.ask)
    void result.current.renew('name', second.ask)
    first.answer('late')
    second.fail(new Error())
  })
  expect(result.current).toMatchObject({ order: 'usual', isRenewing: false, paging: 'idle' })
})

test('a page of hotels that others have replaced keeps nobody waiting', async () => {
  const { result, rerender } = await start()
  const [old, next] = [question(), question()]
  await act(async () => void result.current.takePage(old.ask))
  expect(result.current.paging).toBe('running')
  await rerender({ list: 'Paris' })
  expect(result.current.paging).toBe('idle')
  await act(async () => {
    void result.current.takePage(next.ask)
    old.answer('late')
    next.fail(new Error())
  })
  expect(result.current.paging).toBe('failed')
})

test('an order that fails for results which others have replaced meanwhile is nothing to tell', async () => {
  const { result, rerender } = await start()
  const order = question()
  let outcome: unknown = 'none'
  await act(async () => void result.current.renew('price', order.ask).then(came => (outcome = came)))
  await rerender({ list: 'Paris' })
  expect(result.current).toMatchObject({ order: 'price', isRenewing: false })
  await act(async () => order.fail(new Error()))
  expect(outcome).toBeUndefined()
  expect(result.current.order).toBe('price')
})
