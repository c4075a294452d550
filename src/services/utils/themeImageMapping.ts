import switchBachelor from '@assets/pictures/switchBachelor.webp'
import switchBachlerote from '@assets/pictures/switchBachlerote.webp'
import switchClassReunion from '@assets/pictures/switchClassReunion.webp'
import switchClassTrip from '@assets/pictures/switchClassTrip.webp'
import switchCulture from '@assets/pictures/switchCulture.webp'
import switchFamilyAdventrure from '@assets/pictures/switchFamilyAdventrure.webp'
import switchFamilyReunion from '@assets/pictures/switchFamilyReunion.webp'
import switchKidFriendly from '@assets/pictures/switchKidFriendly.webp'
import switchMultyFamily from '@assets/pictures/switchMultyFamily.webp'
import switchProSports from '@assets/pictures/switchProSports.webp'
import switchReligion from '@assets/pictures/switchReligion.webp'
import switchRomantic from '@assets/pictures/switchRomantic.webp'
import switchSportsTeam from '@assets/pictures/switchSportsTeam.webp'
import switchSpring from '@assets/pictures/switchSpring.webp'
import switchTheatre from '@assets/pictures/switchTheatre.webp'
import switchWedding from '@assets/pictures/switchWedding.webp'
import switchWellness from '@assets/pictures/switchWellness.webp'
import swtichMusicConcert from '@assets/pictures/swtichMusicConcert.webp'
import swtichOutdoor from '@assets/pictures/swtichOutdoor.webp'
import swtichRomanticAnniversery from '@assets/pictures/swtichRomanticAnniversery.webp'
import type { ImageRequireSource } from 'react-native'

/** Round pictures by theme id. */
export const themeImageMapping: Partial<Record<number, ImageRequireSource>> = {
  1: switchBachelor,
  2: switchBachlerote,
  3: switchSportsTeam,
  4: switchWedding,
  5: switchReligion,
  6: switchMultyFamily,
  7: switchFamilyReunion,
  8: switchFamilyAdventrure,
  9: switchKidFriendly,
  10: switchClassReunion,
  11: switchProSports,
  12: swtichMusicConcert,
  13: switchTheatre,
  14: switchRomantic,
  15: swtichRomanticAnniversery,
  16: switchClassTrip,
  17: switchWellness,
  18: swtichOutdoor,
  19: switchCulture,
  20: switchSpring,
}
