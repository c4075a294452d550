// The themes in small: round pictures beside a theme's name, and the single motifs that stand among outline glyphs.

import { dome } from '../vocabulary/buildings.mjs'
import { blur, circle, clip, down, ellipse, group, ink, path } from '../vocabulary/paint.mjs'
import { person, skins } from '../vocabulary/people.mjs'
import { moods, stars, sun } from '../vocabulary/sky.mjs'
import { bus, outline, tent, thing } from '../vocabulary/things.mjs'

const family = mood => {
  const look = { y: 72, dusk: mood.figure, dim: 0.15, light: [1.6, -1.4, mood.light, 1, 0.4] }
  return [
    person({
      ...look,
      x: 22,
      height: 58,
      woman: true,
      top: ink.coral,
      bottom: ink.coral,
      wear: 'dress',
      right: 'link',
      skin: skins[0],
      hairColour: '#7b4526',
    }),
    person({ ...look, x: 50, height: 62, top: ink.cyan, bottom: '#1e3560', left: 'link', skin: skins[4] }),
    person({
      ...look,
      x: 36,
      y: 74,
      height: 40,
      child: true,
      top: ink.amber,
      bottom: '#1e3560',
      left: [130, 150],
      right: [130, 150],
      skin: skins[0],
    }),
  ]
}

const badge = (hour, motif) => () => {
  const mood = moods[hour]
  return group(
    { 'clip-path': clip(circle(36, 36, 35.5, '#000')) },
    circle(36, 36, 36, down(...mood.sky)),
    hour === 'night' && stars(72, 40, 5, 16),
    sun(52, 20, 6, mood, 6),
    path('M-2 52Q18 43 40 50T74 47V74H-2z', down(mood.sky[1], mood.shade)),
    ellipse(36, 60, 19, 3.4, mood.shade, { opacity: 0.4, filter: blur(2, 1) }),
    typeof motif === 'function' ? motif(mood) : thing(motif, 35, 39, 48),
  )
}

const round = {
  switchBachelor: badge('dusk', 'clinking-beer-mugs'),
  switchBachlerote: badge('rose', 'clinking-glasses'),
  switchSportsTeam: badge('morning', 'soccer-ball'),
  switchWedding: badge('rose', 'ring'),
  switchReligion: badge('golden', mood => dome(36, 62, 42, '#ffe9c4', '#0f8796', mood.light)),
  switchMultyFamily: badge('golden', 'houses'),
  switchFamilyReunion: badge('dusk', family),
  switchFamilyAdventrure: badge('morning', 'backpack'),
  switchKidFriendly: badge('golden', 'teddy-bear'),
  switchClassReunion: badge('golden', 'graduation-cap'),
  switchProSports: badge('dusk', 'trophy'),
  swtichMusicConcert: badge('night', 'guitar'),
  switchTheatre: badge('night', 'performing-arts'),
  switchRomantic: badge('dusk', 'desert-island'),
  swtichRomanticAnniversery: badge('rose', 'rose'),
  switchClassTrip: badge('day', () => bus(36, 60, 58, ink.amber)),
  switchWellness: badge('morning', 'lotus'),
  swtichOutdoor: badge('night', () => tent(35, 60, 40, ink.orange)),
  switchCulture: badge('golden', 'classical-building'),
  switchSpring: badge('day', 'tropical-drink'),
}

const motifs = {
  'bachelor-logo': 'beer',
  'bachelorette-logo': 'martini',
  'Icon-sports': 'volleyball',
  'Icon-pray': 'church',
  'Icon-multi-family': 'houses',
  'Icon-family-reunion': 'users-round',
  'Icon-kid': 'ferris-wheel',
  'Icon-theatre': 'drama',
  'Icon-key': 'key-round',
  'Icon-romantic-date': 'wine',
  'Icon-bus': 'bus',
}

export const pictures = [
  ...Object.entries(round).map(([name, draw]) => ({ name, size: [72, 72], scale: 1.75, quality: 88, draw })),
  ...Object.entries(motifs).map(([name, drawing]) => ({
    name,
    size: [24, 24],
    scale: 5,
    quality: 90,
    draw: () => outline(drawing, 0, 0, 24, ink.cyan),
  })),
]
