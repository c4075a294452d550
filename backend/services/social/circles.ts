import type { CircleRole } from '@/services/records/social'

import type { Backend, Database } from '../../frame'

export interface StoredMember {
  Id: string
  UserId: string
  Role: CircleRole
}

export interface StoredCircle {
  Id: string
  Name: string
  ImageUrl: string
  CreatedBy: string
  Code: string
  CreatedAt: string
  Members: StoredMember[]
}

export const circlesOf = (db: Database) => db.collection<StoredCircle>('circles')

export const circleOf = (backend: Backend, circleId: string): StoredCircle | undefined => circlesOf(backend.db)[circleId]

/** The user ids of a circle's members, the owner's first; none when the circle doesn't exist. */
export const membersOf = (backend: Backend, circleId: string): string[] =>
  circleOf(backend, circleId)?.Members.map(member => member.UserId) ?? []

export const isMember = (circle: StoredCircle, userId: string) =>
  circle.Members.some(member => member.UserId === userId)
