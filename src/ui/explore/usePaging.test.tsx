import { act, renderHook } from '@testing-library/react-native'

import { usePaging } from './usePaging'

/** A request that the test resolves or rejects. */
const pendingRequest = () => {
  const settle = { resolve: (_: string) => {}, reject: (_: Error) => {} }
  const promise = new Promise<string>((resolve, reject) => Object.assign(settle, { resolve, reject }))
  return { ...settle, send: () => promise }
}

const start = () =>
  renderHook(({ list }: { list: string }) => usePaging('usual', list), { initialProps: { list: 'Rome' } })

test('a sort replaces a pending page, and no page loads until its response', async () => {
  const { result } = await start()
  const [page, order] = [pendingRequest(), pendingRequest()]
  const outcomes: unknown[] = []
  await act(async () => {
    void result.current.loadPage(page.send).then(outcome => outcomes.push(outcome))
    void result.current.loadList('price', order.send).then(outcome => outcomes.push(outcome))
    outcomes.push(await result.current.loadPage(page.send))
    page.resolve('late')
  })
  expect(outcomes).toEqual([undefined, undefined])
  expect(result.current).toMatchObject({ order: 'price', isLoadingList: true, paging: 'idle' })
  await act(async () => order.resolve('sorted'))
  expect(outcomes[2]).toMatchObject({ response: 'sorted' })
  expect(result.current).toMatchObject({ order: 'price', isLoadingList: false })
})

test('a failed sort restores the order of the list', async () => {
  const { result } = await start()
  const [first, second] = [pendingRequest(), pendingRequest()]
  await act(async () => {
    void result.current.loadList('price', first.send)
    void result.current.loadList('name', second.send)
    first.resolve('late')
    second.reject(new Error())
  })
  expect(result.current).toMatchObject({ order: 'usual', isLoadingList: false, paging: 'idle' })
})

test('a pending page of replaced results blocks no other page', async () => {
  const { result, rerender } = await start()
  const [old, next] = [pendingRequest(), pendingRequest()]
  await act(async () => void result.current.loadPage(old.send))
  expect(result.current.paging).toBe('running')
  await rerender({ list: 'Paris' })
  expect(result.current.paging).toBe('idle')
  await act(async () => {
    void result.current.loadPage(next.send)
    old.resolve('late')
    next.reject(new Error())
  })
  expect(result.current.paging).toBe('failed')
})

test('a failed sort of replaced results is ignored', async () => {
  const { result, rerender } = await start()
  const order = pendingRequest()
  let outcome: unknown = 'none'
  await act(async () => void result.current.loadList('price', order.send).then(came => (outcome = came)))
  await rerender({ list: 'Paris' })
  expect(result.current).toMatchObject({ order: 'price', isLoadingList: false })
  await act(async () => order.reject(new Error()))
  expect(outcome).toBeUndefined()
  expect(result.current.order).toBe('price')
})
