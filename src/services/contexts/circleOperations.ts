import { captureSession } from '@/platform/session'
import { CircleService } from '@/services/api/CircleService'
import type { Circle, CircleCreateRequest, CircleUpdateRequest } from '@/services/records/social'
import { runQueued, sendWithCheck, sendWithRecovery } from '@/services/utils/changes'
import { isGoneFor } from '@/services/utils/failure'

import type { CircleAction, CircleAttempt, CircleState } from './circleReducer'
import type { ContextStore } from './createContextStore'

export const containsNone = (records: { Id: string }[] | undefined, ids: string[]) =>
  !records?.some(({ Id }) => ids.includes(Id))

export const getCircleIds = async () => (await CircleService.getCircles()).Records.map(({ Id }) => Id)

/** Finds a circle created with a lost response. */
const findCreated = async ({ names, earlierIds }: CircleAttempt) =>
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
    const isGone = async () => !(await getCircleIds()).includes(circleId)
    await sendWithCheck(send, isGone).catch(async error => {
      // The user may have been removed from the circle meanwhile.
      if (!isGoneFor(error) || !(await isGone())) throw error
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
    const isSameSession = captureSession()
    try {
      await store.loadQuietly(
        () => CircleService.getCircleDetails(circleId),
        payload => ({ type: 'UPSERT_CIRCLE', payload }),
        CIRCLES,
      )
    } catch (error) {
      if (!isGoneFor(error)) throw error
      if (isSameSession()) await store.run(async commit => commit({ type: 'DELETE_CIRCLE_SUCCESS', payload: circleId }))
    }
  },

  createCircle: ({ Name: name, ...photo }: CircleCreateRequest) => {
    const { creation, circleAttempt: last, circles } = store.read()
    // The user may have started another circle meanwhile; this one is then only listed.
    const isCurrent = () => store.read().creation === creation
    const create = async (commit: (action: CircleAction) => void) => {
      const earlierIds = last?.earlierIds ?? (circles ?? (await loadCircles(store))).Records.map(({ Id }) => Id)
      const attempt = { names: [...(last?.names ?? []), name], earlierIds }
      if (isCurrent()) commit({ type: 'SET_CIRCLE_ATTEMPT', payload: attempt })
      const found = last && (await findCreated(attempt))
      const circle = found
        ? // Name and photo may have changed since the first attempt.
          { ...found, Name: name, ...(await CircleService.updateCircle(found.Id, { Name: name, ...photo })) }
        : await sendWithRecovery(
            () => CircleService.createCircle({ Name: name, ...photo }),
            () => findCreated({ names: [name], earlierIds }),
          )
      console.log('Create Circle res ========>')
      commit({ type: isCurrent() ? 'CREATE_CIRCLE_SUCCESS' : 'UPSERT_CIRCLE', payload: circle })
      return circle
    }
    return store.run(create, 'isLoading', [{ type: 'START_CREATION', payload: creation }])
  },

  updateCircle: (circleId: string, request: CircleUpdateRequest) => {
    const updated = (Dto: Partial<Pick<Circle, 'Name' | 'ImageUrl'>>): CircleAction => ({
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
        commit(updated({ ...(Name !== undefined && { Name }), ...(ImageUrl !== undefined && { ImageUrl }) }))
      })
    return store.run(change, 'isLoading', request.Name ? [updated({ Name: request.Name })] : [])
  },

  deleteCircle: (circleId: string) => endCircle(store, circleId, () => CircleService.deleteCircle(circleId)),
  leaveCircle: (circleId: string) => endCircle(store, circleId, () => CircleService.leaveCircleMembers(circleId)),

  deleteCircleMembers: (CircleId: string, Ids: string[]) =>
    store.run(async commit => {
      await sendWithCheck(
        () => CircleService.deleteCircleMembers({ circleId: CircleId, ids: Ids }),
        async () => containsNone((await CircleService.getCircleDetails(CircleId)).Members, Ids),
      )
      commit({ type: 'DELETE_CIRCLE_MEMBERS_SUCCESS', payload: { CircleId, Ids } })
    }),

  setCurrentCircleDetails: (circle: Circle | null | undefined) =>
    store.dispatch({ type: 'SET_CURRENT_CIRCLE_DETAILS', payload: circle }),
  /** Adds a circle that a screen has loaded to the list, or replaces its older version. */
  upsertCircle: (circle: Circle) => store.dispatch({ type: 'UPSERT_CIRCLE', payload: circle }),
  clearNewCreatedCircle: () => store.dispatch({ type: 'CLEAR_CREATE_CIRCLE_INVITATION' }),
  clearCircle: () => store.dispatch({ type: 'CLEAR_CIRCLE' }),
  changeCircleDetailsMembersTab: (tab: number) =>
    store.dispatch({ type: 'CHANGE_CIRCLE_DETAILS_MEMBER_TAB', payload: tab }),
  isEditCircleMembers: (isEditing: boolean) => store.dispatch({ type: 'TOGGLE_MEMBERS_EDIT', payload: isEditing }),
})
