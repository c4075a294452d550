import type { Profile } from '@/services/records/social'

/** The user's own profile; empty if it couldn't be loaded. */
export type OwnProfileParams = { profile: Partial<Profile> }
