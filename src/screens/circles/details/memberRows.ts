/*
 * Turns members and invitations into one row type, so the same list can draw both. The Type field
 * tells them apart later, when a removal has to pick its request.
 */
import type { CircleInvitation, CircleMember } from '@/services/records/social'
import { byName } from '@/services/utils/texts'

import { CircleMemberRole } from '../circleRoles'

export enum MembersTab {
  Members = 1,
  Invited,
}

/**
 * The Id is that of the member or invitation record and is what removals use; UserId is for the
 * profile.
 */
export type MemberRow = Pick<CircleMember, 'Id' | 'Name' | 'ImageUrl'> & {
  Type: 'MEMBER' | 'INVITED'
  /** Absent for invited contacts without an account. */
  UserId?: string
  isLeader?: boolean
}

/** The owner first, then the others by name. */
export const memberRows = (members: CircleMember[] = []): MemberRow[] => {
  const owner = members.find(({ Role }) => Role === CircleMemberRole.OWNER)
  // The filter already returns a new array, so sorting it doesn't touch the caller's. Roles other
  // than OWNER and MEMBER get no row.
  const others = members.filter(({ Role }) => Role === CircleMemberRole.MEMBER).sort(byName)
  // The owner is recognised by object identity, so the comparison needs the original member and
  // not its copy.
  return [...(owner ? [owner] : []), ...others].map(member => ({
    ...member,
    Type: 'MEMBER',
    isLeader: member === owner,
  }))
}

export const invitationRows = (invitations: CircleInvitation[]): MemberRow[] =>
  [...invitations]
    .sort(byName)
    .map(({ Id, Name, ImageUrl, InvitedUserId }) => ({ Id, Name, ImageUrl, UserId: InvitedUserId, Type: 'INVITED' }))
