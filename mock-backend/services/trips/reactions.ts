/*
 * Defines the reactions that belong to each side of a vote and builds a Vote from reaction names.
 * Names are looked up within the given side only, so a LIKE with CRY is refused.
 */
import type { Reaction, Vote, VoteSide, VoteTypes } from '@/services/records/trips'

import { refuse } from '../../frame'

export const voteTypes: VoteTypes = {
  LIKE: {
    PARTY: { name: 'PARTY', value: 1 },
    LOVE: { name: 'LOVE', value: 2 },
    FIRE: { name: 'FIRE', value: 3 },
    IDEA: { name: 'IDEA', value: 4 },
    PRESENT: { name: 'PRESENT', value: 5 },
  },
  DISLIKE: { CRY: { name: 'CRY', value: 6 }, SAD: { name: 'SAD', value: 7 } },
}

const reactionOf = (side: VoteSide, name: string): Reaction | undefined =>
  Object.values<Reaction>(voteTypes[side]).find(reaction => reaction.name === name)

/**
 * Repeated names collapse in first-seen order: LOVE, LOVE, FIRE gives the reactions with values 2
 * and 3. An empty list gives a vote without reactions.
 */
export const voteOf = (side: VoteSide, names: string[]): Vote => ({
  voteType: side,
  reactions: [...new Set(names)].map(
    name => reactionOf(side, name) ?? refuse(400, 'This reaction does not belong to the vote.'),
  ),
})
