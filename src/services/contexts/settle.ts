import { askPatiently, isNotFound, isUnanswered } from '@/services/utils/failure'

/** Sends a change. When its answer is lost, `find` looks whether it has arrived all the same. */
export const settle = async <Result>(send: () => Promise<Result>, find: () => Promise<Result | false | undefined>) => {
  try {
    return await send()
  } catch (error) {
    // Whoever removes somebody once more finds nobody left.
    const found = (isUnanswered(error) || isNotFound(error)) && (await askPatiently(find).catch(() => false as const))
    if (!found) throw error
    return found
  }
}

/** The same for a change that brings nothing back. */
export const ensure = (send: () => Promise<unknown>, isDone: () => Promise<boolean>) =>
  settle<unknown>(send, isDone).then(() => undefined)

export const holdsNone = (records: { Id: string }[] | undefined, ids: string[]) =>
  !records?.some(({ Id }) => ids.includes(Id))
