import { createContext, type ReactNode, useContext, useMemo } from 'react'

import { ProfileService, type StoredProfileReply } from '@/services/api/ProfileService'
import type {
  Profile,
  ProfileCreateRequest,
  ProfileRelationship,
  ProfileUpdateRequest,
  PublicProfile,
} from '@/services/records/social'
import { runQueued, sendWithCheck, sendWithRecovery } from '@/services/utils/changes'
import { isSame } from '@/services/utils/keepUnchanged'

import { useAuthContext } from './AuthContext'
import { type ContextStore, createContextStore } from './createContextStore'
import { noProfiles, type ProfileAction, type ProfileState, profileReducer } from './profileReducer'
import { useContextStore } from './useContextStore'

const createProfileStore = () =>
  createContextStore<ProfileState, ProfileAction>({
    reducer: profileReducer,
    initial: noProfiles,
    flags: { isLoading: isRunning => ({ type: 'SET_LOADING_STATUS', payload: isRunning }) },
    clearing: { type: 'CLEAR_PROFILE' },
  })

/** After a lost response, compares the stored profile with the changes. */
const saveProfile = (changes: ProfileUpdateRequest): Promise<StoredProfileReply> =>
  sendWithRecovery(
    () => ProfileService.updateProfile(changes),
    async () => {
      const stored = await ProfileService.getMyProfile()
      return isSame(stored, { ...stored, ...changes }) && { data: stored }
    },
  )

const saveRelationship = (wanted: ProfileRelationship) =>
  sendWithCheck(
    () => ProfileService.updateUserProfileRelationship(wanted),
    async () =>
      (await ProfileService.getUserProfileRelationship(wanted.ProfileId)).RelationshipType === wanted.RelationshipType,
  )

const createOperations = (
  { run, load, read }: ContextStore<ProfileState, ProfileAction>,
  ownId: string | undefined,
) => {
  let ownProfile: Promise<Profile> | undefined

  /** Concurrent calls share one request. */
  const getMyProfile = () => {
    ownProfile ??= load(ProfileService.getMyProfile, payload => ({ type: 'GET_PROFILE_SUCCESS', payload })).finally(
      () => (ownProfile = undefined),
    )
    return ownProfile
  }

  /** Loads the privacy level that the user has granted to another user. */
  const getLevel = (userId: string) =>
    load(
      () => ProfileService.getUserProfileRelationship(userId),
      payload => ({ type: 'USER_PROFILE_RELATIONSHIP_SUCCESS', payload: { ...payload, ProfileId: userId } }),
      `level ${userId}`,
    )

  /** The public profile and the granted privacy level; the full profile for the own id. */
  const getProfile = async (userId: string): Promise<PublicProfile> => {
    if (userId === ownId) return getMyProfile()
    const [profile] = await Promise.all([
      load(
        () => ProfileService.getPublicProfile(userId),
        payload => ({ type: 'GET_PROFILE_SUCCESS', payload: { ...payload, userId } }),
        `profile ${userId}`,
      ),
      // A failed request leaves the level unknown.
      getLevel(userId).catch(() => undefined),
    ])
    return profile
  }

  /** `changes` may need an upload first. */
  const change = (changes: () => Promise<ProfileUpdateRequest>, optimistic: ProfileAction[] = []) => {
    const save = (commit: (action: ProfileAction) => void) =>
      runQueued('profile', async () => {
        const reply = await saveProfile(await changes())
        commit({ type: 'UPDATE_PROFILE_SUCCESS', payload: reply.data })
        return reply
      })
    return run(save, 'isLoading', optimistic)
  }

  return {
    getMyProfile,

    createProfile: (profile: ProfileCreateRequest): Promise<void> =>
      run(async commit => {
        const { data } = await ProfileService.createProfile(profile)
        if (data) commit({ type: 'CREATE_PROFILE_SUCCESS', payload: data })
      }),

    updateProfile: (changes: ProfileUpdateRequest) =>
      change(async () => changes, ownId ? [{ type: 'CHANGE_PROFILE', payload: { ...changes, userId: ownId } }] : []),

    changeProfilePhoto: async (localUri: string) => {
      if (!ownId || !read().profile.has(ownId)) throw new Error('Not found.')
      return change(async () => {
        const avatarUrl = await ProfileService.uploadPhoto(localUri)
        if (!avatarUrl) throw new Error('Upload failed.')
        return { avatarUrl }
      })
    },

    getProfile,
    getLevel,

    updateUserProfileRelationship: (relationship: ProfileRelationship) => {
      const changed: ProfileAction = { type: 'USER_PROFILE_RELATIONSHIP_SUCCESS', payload: relationship }
      const save = (commit: (action: ProfileAction) => void) =>
        runQueued(relationship.ProfileId, async () => {
          await saveRelationship(relationship)
          commit(changed)
        })
      return run(save, 'isLoading', [changed])
    },
  }
}

type ProfileContextValue = ProfileState & ReturnType<typeof createOperations>

const ProfileContext = createContext<ProfileContextValue | null>(null)

/** Holds loaded profiles, including the own one, until sign-out. */
export const ProfileProvider = ({ children }: { children: ReactNode }) => {
  const [state, store] = useContextStore(createProfileStore)
  const userId = useAuthContext().auth.user?.userId
  // Operations are dependencies of effects, so their identity changes with the user only.
  const operations = useMemo(() => createOperations(store, userId), [store, userId])

  return <ProfileContext value={{ ...state, ...operations }}>{children}</ProfileContext>
}

export const useProfileContext = () => {
  const context = useContext(ProfileContext)
  if (!context) throw new Error('useProfileContext has to be used within ProfileProvider')
  return context
}
