import { captureSession } from '@/platform/session'
import { CircleService } from '@/services/api/CircleService'
import type { Circle, CircleCreateRequest, CircleUpdateRequest } from '@/services/records/social'
import { runQueued, sendWithCheck, sendWithRecovery } from '@/services/utils/changes'
import { isGoneFor } from '@/services/utils/failure'

import type { CircleAction, CircleAttempt, CircleState } from './circleReducer'
import type { ContextStore } from './createContextStore'

export const holdsNone = (records: { Id: string }[] | undefined, ids: string[]) =>
  !records?.some(({ Id }) => ids.includes(Id))

export const getCircleIds = async () => (await CircleService.getCircles()).Records.map(({ Id }) => Id)

/** Finds a circle created with a lost response. */
const findMade = async ({ names, earlierIds }: CircleAttempt) =>
  (await CircleService.getCircles()).Records.find(
    ({ Id, Name, Members }) => names.includes(Name) && Members?.length === 1 && !earlierIds.includes(Id),
  )

export type CircleStore = ContextStore<CircleState, CircleAction>

/** Orders the list's requests with those of single circles, or an old response would list a circle again. */
const CIRCLES = 'circles'

export const loadCircles = ({ load }: CircleStore) =>
  load(CircleService.getCircles, payload => ({ type: 'GET_CIRCLES_SUCCESS', payload }), CIRCLES)

const endCircle = (store: CircleStore, circleId: string, send: () => Promise<unknown>) =>
  store.run(async commit => {
    const isOver = async () => !(await getCircleIds()).includes(circleId)
    await sendWithCheck(send, isOver).catch(async error => {
      // The user may have been removed from the circle meanwhile.
      if (!isGoneFor(error) || !(await isOver())) throw error
    })
    commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId })
  })

export const createCircleOperations = (store: CircleStore) => ({
  getCircles: () => loadCircles(store),
  ensureCircles: async () => {
    if (!store.read().circles) await loadCircles(store)
  },
  /** Loads one circle without the loading flag, and removes it from the list if the user is no longer a member. */
  refreshCircle: async (circleId: string) => {
    const ask = () => CircleService.getCircleDetails(circleId)
    const isSameSession = captureSession()
    try {
      await store.loadQuietly(ask, payload => ({ type: 'KEEP_CIRCLE', payload }), CIRCLES)
    } catch (error) {
      if (!isGoneFor(error)) throw error
      if (isSameSession()) await store.run(async commit => commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId }))
    }
  },

  createCircle: ({ Name: name, ...photo }: CircleCreateRequest) => {
    const { begun, circleAttempt: last, circles } = store.read()
    // The user may have started another circle meanwhile; this one is then only listed.
    const isWanted = () => store.read().begun === begun
    const make = async (commit: (action: CircleAction) => void) => {
      const earlierIds = last?.earlierIds ?? circles?.Records.map(({ Id }) => Id) ?? (await getCircleIds())
      const attempt = { names: [...(last?.names ?? []), name], earlierIds }
      if (isWanted()) commit({ type: 'TRY_CIRCLE', payload: attempt })
      const made = last && (await findMade(attempt))
      const circle = made
        ? // Name and photo may have changed since the first attempt.
          { ...made, Name: name, ...(await CircleService.updateCircle(made.Id, { Name: name, ...photo })) }
        : await sendWithRecovery(
            () => CircleService.createCircle({ Name: name, ...photo }),
            () => findMade({ names: [name], earlierIds }),
          )
      console.log('Create Circle res ========>')
      commit({ type: isWanted() ? 'CREATE_CIRCLE_SUCCESS' : 'KEEP_CIRCLE', payload: circle })
      return circle
    }
    return store.run(make, 'isLoading', [{ type: 'MAKE_CIRCLE', payload: begun }])
  },

  updateCircle: (circleId: string, request: CircleUpdateRequest) => {
    const told = (Dto: Partial<Pick<Circle, 'Name' | 'ImageUrl'>>): CircleAction => ({
      type: 'UPDATE_CIRCLE_SUCCESS',
      payload: { Id: circleId, Dto },
    })
    const change = (commit: (action: CircleAction) => void) =>
      runQueued(circleId, async () => {
        const known = store.read().circles?.Records.find(({ Id }) => Id === circleId)
        const circle = await sendWithRecovery(
          () => CircleService.updateCircle(circleId, request),
          async () => {
            const changed = await CircleService.getCircleDetails(circleId)
            const hasPhoto = !request.FilePath || changed.ImageUrl !== known?.ImageUrl
            return hasPhoto && (!request.Name || changed.Name === request.Name) && changed
          },
        )
        if (!circle) return
        const { Name, ImageUrl } = circle
        commit(told({ ...(Name !== undefined && { Name }), ...(ImageUrl !== undefined && { ImageUrl }) }))
      })
    return store.run(change, 'isLoading', request.Name ? [told({ Name: request.Name })] : [])
  },

  deleteCircle: (circleId: string) => endCircle(store, circleId, () => CircleService.deleteCircle(circleId)),
  leaveCircle: (circleId: string) => endCircle(store, circleId, () => CircleService.leaveCircleMembers(circleId)),

  deleteCircleMembers: (CircleId: string, Ids: string[]) =>
    store.run(async commit => {
      await sendWithCheck(
        () => CircleService.deleteCircleMembers({ circleId: CircleId, ids: Ids }),
        async () => holdsNone((await CircleService.getCircleDetails(CircleId)).Members, Ids),
      )
      commit({ type: 'DELETE_CIRCLE_MEMBERS_SUCCESS', payload: { CircleId, Ids } })
    }),

  setCurrentCircleDetails: (circle: Circle | null | undefined) =>
    store.dispatch({ type: 'SET_CURRENT_CIRCLE_DETAILS', payload: circle }),
  /** Adds a circle that a screen has loaded to the list, or replaces its older version. */
  keepCircle: (circle: Circle) => store.dispatch({ type: 'KEEP_CIRCLE', payload: circle }),
  clearNewCreatedCircle: () => store.dispatch({ type: 'CLEAR_CREATE_CIRCLE_INVITATION' }),
  clearCircle: () => store.dispatch({ type: 'CLEAR_CIRCLE' }),
  changeCircleDetailsMembersTab: (tab: number) =>
    store.dispatch({ type: 'CHANGE_CIRCLE_DETAILS_MEMBER_TAB', payload: tab }),
  isEditCircleMembers: (isEditing: boolean) => store.dispatch({ type: 'TOGGLE_MEMBERS_EDIT', payload: isEditing }),
})
