import CRY from '@assets/pictures/Reaction-CRY.webp'
import FIRE from '@assets/pictures/Reaction-FIRE.webp'
import IDEA from '@assets/pictures/Reaction-IDEA.webp'
import LOVE from '@assets/pictures/Reaction-LOVE.webp'
import PARTY from '@assets/pictures/Reaction-PARTY.webp'
import PRESENT from '@assets/pictures/Reaction-PRESENT.webp'
import SAD from '@assets/pictures/Reaction-SAD.webp'
import type { ImageRequireSource } from 'react-native'

import type { ReactionName, VoteSide } from '@/services/records/trips'

/** In display order. */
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

type Size = [width: number, height: number]

/** Sizes on the vote sheet: plain, then picked. */
export const likeSizes: Partial<Record<ReactionName, [plain: Size, picked: Size]>> = {
  PARTY: [
    [42, 33],
    [50, 39],
  ],
  LOVE: [
    [32, 26],
    [44, 40],
  ],
  FIRE: [
    [24, 28],
    [38, 42],
  ],
  IDEA: [
    [36, 32],
    [46, 42],
  ],
  PRESENT: [
    [28, 30],
    [40, 42],
  ],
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
