import type { Circle, CircleRole } from '@/services/records/social'

export const CircleMemberRole = { OWNER: 'OWNER', MEMBER: 'MEMBER' } as const satisfies Record<CircleRole, CircleRole>

export const hasRole = ({ Members = [] }: Circle, userId: string | undefined, role: CircleRole) =>
  Members.some(({ UserId, Role }) => UserId === userId && Role === role)
