import { useEffect, useEffectEvent, useRef, useState } from 'react'

type PagingState<Order> = {
  /** 'running' and 'failed' are about the next page. */
  status: 'idle' | 'running' | 'failed' | 'loadingList'
  /** The requested order, and the one that the list has until the response. */
  order: Order
  listOrder: Order
  list: unknown
}

/**
 * Paging and sorting of a result list. The latest request wins, and no page is requested while another request is
 * running. A failed sort restores the previous order. A change of `list` means that the results were replaced.
 */
export const usePaging = <Order>(initialOrder: Order, list?: unknown) => {
  const [state, setState] = useState<PagingState<Order>>({
    status: 'idle',
    order: initialOrder,
    listOrder: initialOrder,
    list,
  })
  // Scroll events can arrive before the re-render, so the ref holds the latest state.
  const latest = useRef<PagingState<Order>>(state)
  // After unmount, a new object makes every pending request stale.
  useEffect(() => {
    const ref = latest
    return () => {
      ref.current = { ...ref.current }
    }
  }, [])

  const update = (next: PagingState<Order>) => {
    latest.current = next
    setState(next)
  }

  // Another list makes pending requests stale; it has the order that was shown.
  const followList = useEffectEvent(() => {
    const { current } = latest
    if (current.list !== list) update({ ...current, status: 'idle', listOrder: current.order, list })
  })
  useEffect(() => followList(), [list])

  /** Resolves to undefined when a newer request has replaced this one. */
  const run = async <Response>(own: PagingState<Order>, request: () => Promise<Response>) => {
    update(own)
    const outcome = await request().then(
      response => ({ response, error: undefined }),
      (error: unknown) => ({ response: undefined, error }),
    )
    if (latest.current !== own) return undefined
    const { order, listOrder, status } = own
    if (!outcome.error) update({ ...own, status: 'idle', listOrder: order })
    else update({ ...own, status: status === 'running' ? 'failed' : 'idle', order: listOrder })
    return outcome
  }

  const status = state.list === list ? state.status : 'idle'
  return {
    order: state.order,
    paging: status === 'loadingList' ? 'idle' : status,
    isLoadingList: status === 'loadingList',
    loadPage: async <Response>(request: () => Promise<Response>) => {
      const { current } = latest
      if (current.status === 'loadingList' || current.status === 'running') return undefined
      return run({ ...current, status: 'running' }, request)
    },
    loadList: <Response>(order: Order, request: () => Promise<Response>) =>
      run({ status: 'loadingList', order, listOrder: latest.current.listOrder, list }, request),
  } as const
}
