import bachelorParty from '@assets/pictures/Bachelor-party.webp'
import bacheloretteParty from '@assets/pictures/Bachelorette-party.webp'
import bachelorLogo from '@assets/pictures/bachelor-logo.webp'
import bacheloretteLogo from '@assets/pictures/bachelorette-logo.webp'
import classReunion from '@assets/pictures/Class-reunion.webp'
import classTrip from '@assets/pictures/Class-trip.webp'
import cultureTrips from '@assets/pictures/Culture-trips.webp'
import destinationWedding from '@assets/pictures/Destination-wedding.webp'
import familyAdventure from '@assets/pictures/Family-adventure.webp'
import familyReunion from '@assets/pictures/Family-Reunion.webp'
import classTripLogo from '@assets/pictures/Icon-bus.webp'
import iconFamilyReunion from '@assets/pictures/Icon-family-reunion.webp'
import romanticGatewayLogo from '@assets/pictures/Icon-key.webp'
import kidFriendlyLocationLogo from '@assets/pictures/Icon-kid.webp'
import iconMultiFamily from '@assets/pictures/Icon-multi-family.webp'
import ReligousToursLogo from '@assets/pictures/Icon-pray.webp'
import romanticAnniverseryLogo from '@assets/pictures/Icon-romantic-date.webp'
import SportTeamTravelLogo from '@assets/pictures/Icon-sports.webp'
import TheathreLogo from '@assets/pictures/Icon-theatre.webp'
import kidFriendlyVacation from '@assets/pictures/Kid-friendly-vacation.webp'
import multiFamily from '@assets/pictures/Multi-family.webp'
import musicAndConcerts from '@assets/pictures/Music-and-concerts.webp'
import outdoorAdventure from '@assets/pictures/Outdoor-adventure.webp'
import proSportsVacation from '@assets/pictures/Pro-sports-vacation.webp'
import religiousTours from '@assets/pictures/Religious-tours.webp'
import romanticAnniversary from '@assets/pictures/Romantic-Anniversary.webp'
import romanticGetaway from '@assets/pictures/Romantic-getaway.webp'
import sportsTeamTravel from '@assets/pictures/Sports-team-travel.webp'
import springBreakParty from '@assets/pictures/Spring-break-party.webp'
import theatre from '@assets/pictures/Theatre.webp'
import welnessRetreat from '@assets/pictures/Welness-retreat.webp'
import type { ImageRequireSource } from 'react-native'

type ThemeGlyph =
  'Adventure' | 'Bicycle' | 'Culture' | 'EventTrip' | 'FamilyLove' | 'Retreat' | 'Reunion' | 'SpringBreak' | 'Wedding'

/** Texts and icons of a trip theme, by the trips service's id. */
export type ThemeIconItem = {
  id: string
  /** With a line break for small tiles. */
  text: string
  /** A glyph, or "" if `imgIcon` is used. */
  icon: '' | ThemeGlyph
  imgIcon?: ImageRequireSource
  image: ImageRequireSource
}

/** The text without its line breaks. */
export const nameOfTheme = ({ text }: Pick<ThemeIconItem, 'text'>) => text.replace(/\s*\n/, ' ')

/** Index n − 1 holds the theme with id n. */
export const themeIconData: ThemeIconItem[] = [
  { id: '1', text: 'Bachelor \nParty', icon: '', imgIcon: bachelorLogo, image: bachelorParty },
  { id: '2', text: 'Bachelorette Party', icon: '', imgIcon: bacheloretteLogo, image: bacheloretteParty },
  { id: '3', text: 'Sports Team Travel', icon: '', imgIcon: SportTeamTravelLogo, image: sportsTeamTravel },
  { id: '4', text: 'Destination Wedding', icon: 'Wedding', image: destinationWedding },
  { id: '5', text: 'Religious Tours', icon: '', imgIcon: ReligousToursLogo, image: religiousTours },
  { id: '6', text: 'Multi-family Vacation', icon: '', imgIcon: iconMultiFamily, image: multiFamily },
  { id: '7', text: 'Family \nReunion', icon: '', imgIcon: iconFamilyReunion, image: familyReunion },
  { id: '8', text: 'Family Adventure', icon: 'FamilyLove', image: familyAdventure },
  { id: '9', text: 'Kid Friendly Vacation', icon: '', imgIcon: kidFriendlyLocationLogo, image: kidFriendlyVacation },
  { id: '10', text: 'Class Reunion', icon: 'Reunion', image: classReunion },
  { id: '11', text: 'Pro-Sports Vacation', icon: 'Bicycle', image: proSportsVacation },
  { id: '12', text: 'Music & Concerts', icon: 'EventTrip', image: musicAndConcerts },
  { id: '13', text: 'Theatre Trip', icon: '', imgIcon: TheathreLogo, image: theatre },
  { id: '14', text: 'Romantic Getaway', icon: '', imgIcon: romanticGatewayLogo, image: romanticGetaway },
  { id: '15', text: 'Romantic \nAnniversary', icon: '', imgIcon: romanticAnniverseryLogo, image: romanticAnniversary },
  { id: '16', text: 'Class Trip', icon: '', imgIcon: classTripLogo, image: classTrip },
  { id: '17', text: 'Wellness Retreat', icon: 'Retreat', image: welnessRetreat },
  { id: '18', text: 'Outdoor Adventure', icon: 'Adventure', image: outdoorAdventure },
  { id: '19', text: 'Culture Trips', icon: 'Culture', image: cultureTrips },
  { id: '20', text: 'Spring Break Party', icon: 'SpringBreak', image: springBreakParty },
]
