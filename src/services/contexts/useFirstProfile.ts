import { useEffect, useEffectEvent } from 'react'

import type { UserAttributes } from '@/services/records/auth'
import { profileOf } from '@/services/utils/profileOf'

import { useAuthContext } from './AuthContext'
import { useProfileContext } from './ProfileContext'

/** Creates the profile from the account's attributes. The service ignores this if one exists. */
export const useFirstProfile = () => {
  const { userAttributes } = useAuthContext().auth
  const { profile, createProfile } = useProfileContext()

  const create = useEffectEvent((attributes: UserAttributes) => {
    if (profile.size) return
    createProfile(profileOf(attributes)).catch(error => console.warn('The profile could not be created:', error))
  })
  useEffect(() => {
    if (userAttributes) create(userAttributes)
  }, [userAttributes])
}
