import type { UserAttributes } from '@/services/records/auth'

/** People who came through another provider may have no name; until they choose one, their address stands in. */
export const nameFromEmail = (attributes: UserAttributes | null | undefined): { given_name?: string } => {
  const name = attributes?.given_name ? '' : attributes?.email?.split('@')[0]
  return name ? { given_name: name } : {}
}
