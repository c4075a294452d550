import shield1 from '@assets/marks/Shield-1.png'
import shield2 from '@assets/marks/Shield-2.png'
import shield3 from '@assets/marks/Shield-3.png'
import type { ImageRequireSource } from 'react-native'

import type { PrivacyLevel } from '@/services/records/social'

interface PrivacyLevelTexts {
  level: PrivacyLevel
  title: string
  shortTitle: string
  description: string
  /** Word of the description that is emphasised. */
  relationship: string
  shield: ImageRequireSource
}

/** From the most private level to the most open one. */
export const privacyLevels: PrivacyLevelTexts[] = [
  {
    level: 'high',
    title: 'Level 1 - Minimum access',
    shortTitle: 'Level 1 - Minimum',
    description:
      'Meant for people you may not know as well or regard as an acquaintance, only show your name and any circles/trips you are both members of.',
    relationship: 'acquaintance',
    shield: shield1,
  },
  {
    level: 'medium',
    title: 'Level 2 - Medium access',
    shortTitle: 'Level 2 - Medium',
    description:
      'Meant for people you know well or regard as friends, show them the same details as Level 1 - Minimum, plus show them your full contact info and About details.',
    relationship: 'friends',
    shield: shield2,
  },
  {
    level: 'low',
    title: 'Level 3 - Full access',
    shortTitle: 'Level 3 - Full',
    description:
      'Meant for people you fully trust or regard as family, show them all the same details as Level 2 - Medium, plus all future personal details that may become available.',
    relationship: 'family',
    shield: shield3,
  },
]
