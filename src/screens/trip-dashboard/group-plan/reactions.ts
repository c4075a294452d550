import CRY from '@assets/pictures/Reaction-CRY.webp'
import FIRE from '@assets/pictures/Reaction-FIRE.webp'
import IDEA from '@assets/pictures/Reaction-IDEA.webp'
import LOVE from '@assets/pictures/Reaction-LOVE.webp'
import PARTY from '@assets/pictures/Reaction-PARTY.webp'
import PRESENT from '@assets/pictures/Reaction-PRESENT.webp'
import SAD from '@assets/pictures/Reaction-SAD.webp'
import type { ImageRequireSource } from 'react-native'

import type { ReactionName, VoteSide } from '@/services/records/trips'

/** In the order in which people choose from them. */
export const reactionsOf: Record<VoteSide, ReactionName[]> = {
  LIKE: ['PARTY', 'LOVE', 'FIRE', 'IDEA', 'PRESENT'],
  DISLIKE: ['CRY', 'SAD'],
}

export const reactionPictures: Partial<Record<string, ImageRequireSource>> = {
  PARTY,
  LOVE,
  FIRE,
  IDEA,
  PRESENT,
  CRY,
  SAD,
}

export const reactionWords: Record<ReactionName, string> = {
  PARTY: 'Party',
  LOVE: 'Love',
  FIRE: 'Fire',
  IDEA: 'Good idea',
  PRESENT: 'A present',
  CRY: 'Crying',
  SAD: 'Sad',
}
