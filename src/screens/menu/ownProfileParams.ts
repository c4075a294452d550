import type { Profile } from '@/services/records/social'

/** One's own profile as the screen before holds it; empty when it could not be loaded. */
export type OwnProfileParams = { profile: Partial<Profile> }
