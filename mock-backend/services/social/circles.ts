import type { CircleRole } from '@/services/records/social'

import { type Backend, type Database, refuse } from '../../frame'

interface StoredMember {
  Id: string
  UserId: string
  Role: CircleRole
  JoinedAt: string
}

export interface StoredCircle {
  Id: string
  Name: string
  ImageUrl: string
  CreatedBy: string
  Code: string
  Members: StoredMember[]
}

export const circlesOf = (db: Database) => db.collection<StoredCircle>('circles')

export const circleOf = (backend: Backend, circleId: string): StoredCircle | undefined =>
  circlesOf(backend.db)[circleId]

export const isMember = (circle: StoredCircle, userId: string) =>
  circle.Members.some(member => member.UserId === userId)

/** The circle, if the user is a member; otherwise responds with an error. */
export const circleForMember = (backend: Backend, circleId: string, userId: string): StoredCircle => {
  const circle = circleOf(backend, circleId) ?? refuse(404, 'This Circle no longer exists.')
  return isMember(circle, userId) ? circle : refuse(403, 'You are not a member of this Circle.')
}

/** The circle, if the user owns it; otherwise responds with an error. */
export const circleForOwner = (backend: Backend, circleId: string, userId: string): StoredCircle => {
  const circle = circleOf(backend, circleId) ?? refuse(404, 'This Circle no longer exists.')
  return circle.CreatedBy === userId ? circle : refuse(403, 'Only the owner of this Circle can do that.')
}
