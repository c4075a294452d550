import { copyWithStructuralSharing } from '@reduxjs/toolkit/query'

import type {
  PrivacyLevel,
  Profile,
  ProfileRelationship,
  ProfileUpdateRequest,
  PublicProfile,
} from '@/services/records/social'

type KnownProfile = PublicProfile & { userId: string }

export interface ProfileState {
  isLoading: boolean
  /** By user id: the own full profile and public ones. */
  profile: ReadonlyMap<string, KnownProfile>
  /** By user id: the level granted to that user, once known. */
  profileRelationship: ReadonlyMap<string, PrivacyLevel>
}

export type ProfileAction =
  | { type: 'SET_LOADING_STATUS'; payload: boolean }
  | { type: 'CREATE_PROFILE_SUCCESS' | 'UPDATE_PROFILE_SUCCESS'; payload: Profile }
  | { type: 'GET_PROFILE_SUCCESS'; payload: KnownProfile }
  | { type: 'CHANGE_PROFILE'; payload: ProfileUpdateRequest & { userId: string } }
  | { type: 'USER_PROFILE_RELATIONSHIP_SUCCESS'; payload: ProfileRelationship }
  | { type: 'CLEAR_PROFILE' }

export const noProfiles: ProfileState = {
  isLoading: false,
  profile: new Map(),
  profileRelationship: new Map(),
}

export const profileReducer = (state: ProfileState, action: ProfileAction): ProfileState => {
  switch (action.type) {
    case 'SET_LOADING_STATUS':
      return { ...state, isLoading: action.payload }
    case 'CREATE_PROFILE_SUCCESS':
    case 'UPDATE_PROFILE_SUCCESS':
    case 'GET_PROFILE_SUCCESS': {
      const { userId } = action.payload
      const known = state.profile.get(userId)
      const entry: KnownProfile = copyWithStructuralSharing(known, action.payload)
      const profile = entry === known ? state.profile : new Map(state.profile).set(userId, entry)
      return { ...state, profile }
    }
    case 'CHANGE_PROFILE': {
      const { userId } = action.payload
      const known = state.profile.get(userId)
      return known ? { ...state, profile: new Map(state.profile).set(userId, { ...known, ...action.payload }) } : state
    }
    case 'USER_PROFILE_RELATIONSHIP_SUCCESS': {
      const { ProfileId, RelationshipType } = action.payload
      const profileRelationship = new Map(state.profileRelationship).set(ProfileId, RelationshipType)
      return { ...state, profileRelationship }
    }
    case 'CLEAR_PROFILE':
      return noProfiles
    default:
      return state
  }
}
