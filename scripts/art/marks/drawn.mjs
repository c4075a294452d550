// biome-ignore-all format: tables read best in rows
// Marks with several colours or layers.

const cyan = '#019aa7'
const paleCyan = '#cceaed'
const orange = '#f66200'
const red = '#ff503d'
const yellow = '#ffb600'
const gray = '#6e7177'

const square = (size, draw) => ({ size: [size, size], draw })
const shape = (fill, d) => `<path fill="${fill}" d="${d}"/>`
const disc = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`
const block = (x, y, width, height, r, fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`
const line = (color, width, d, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`

/** Uses Lucide's grid of 24. */
const car = d => `<g transform="scale(${20 / 24})">${line(gray, 1.75, d)}</g>`

const apple = shape(
  'black',
  'M12.152 6.896c-.948 0-2.415-1.078-3.96-1.04-2.04.027-3.91 1.183-4.961 3.014-2.117 3.675-.546 9.103 1.519 12.09 1.013 1.454 2.208 3.09 3.792 3.039 1.52-.065 2.09-.987 3.935-.987 1.831 0 2.35.987 3.96.948 1.637-.026 2.676-1.48 3.676-2.948 1.156-1.688 1.636-3.325 1.662-3.415-.039-.013-3.182-1.221-3.22-4.857-.026-3.04 2.48-4.494 2.597-4.559-1.429-2.09-3.623-2.324-4.39-2.376-2-.156-3.675 1.09-4.61 1.09zM15.53 3.83c.843-1.012 1.4-2.427 1.245-3.83-1.207.052-2.662.805-3.532 1.818-.78.896-1.454 2.338-1.273 3.714 1.338.104 2.715-.688 3.559-1.701',
)

const google = [
  ['#ea4335', 'M24 9.5c3.54 0 6.71 1.22 9.21 3.6l6.85-6.85C35.9 2.38 30.47 0 24 0 14.62 0 6.51 5.38 2.56 13.22l7.98 6.19C12.43 13.72 17.74 9.5 24 9.5z'],
  ['#4285f4', 'M46.98 24.55c0-1.57-.15-3.09-.38-4.55H24v9.02h12.94c-.58 2.96-2.26 5.48-4.78 7.18l7.73 6c4.51-4.18 7.09-10.36 7.09-17.65z'],
  ['#fbbc05', 'M10.53 28.59c-.48-1.45-.76-2.99-.76-4.59s.27-3.14.76-4.59l-7.98-6.19C.92 16.46 0 20.12 0 24c0 3.88.92 7.54 2.56 10.78l7.97-6.19z'],
  ['#34a853', 'M24 48c6.48 0 11.93-2.13 15.89-5.81l-7.73-6c-2.15 1.45-4.92 2.3-8.16 2.3-6.26 0-11.57-4.22-13.47-9.91l-7.98 6.19C6.51 42.62 14.62 48 24 48z'],
]
  .map(([color, d]) => shape(color, d))
  .join('')

const facebook =
  disc(12, 12, 11.5, 'white') +
  shape(
    '#1877f2',
    'M24 12.073c0-6.627-5.373-12-12-12s-12 5.373-12 12c0 5.99 4.388 10.954 10.125 11.854v-8.385H7.078v-3.47h3.047V9.43c0-3.007 1.792-4.669 4.533-4.669 1.312 0 2.686.235 2.686.235v2.953H15.83c-1.491 0-1.956.925-1.956 1.874v2.25h3.328l-.532 3.47h-2.796v8.385C19.612 23.027 24 18.062 24 12.073z',
  )

const card = (ground, content, edge = ground) => ({
  size: [52.5, 36],
  draw: `<rect x=".5" y=".5" width="51.5" height="35" rx="5" fill="${ground}" stroke="${edge}"/>${content}`,
})
const letters = (text, size, y, color, slant = 0) =>
  `<text transform="translate(26.25 ${y}) skewX(${-slant})" font-family="Inter" font-weight="800" font-size="${size}" fill="${color}" text-anchor="middle">${text}</text>`

const switchOf = (track, thumb) => ({
  size: [52, 32],
  draw: block(0, 0, 52, 32, 16, track) + disc(thumb, 16.6, 13, 'rgba(0,0,0,0.12)') + disc(thumb, 16, 13, 'white'),
})

/** A flight's route, with a ring for each stop. */
const flightWay = stop => ({
  size: [112, 12],
  draw: line('#91959c', 1.5, 'M4 6H109M104.5 2 109 6l-4.5 4') + disc(4, 6, 3, '#91959c') + stop,
})

const bust = (x, y, scale, color) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${disc(0, -21, 8.5, color)}${shape(color, 'M-15 4V3a15 13 0 0 1 30 0v1a4 4 0 0 1-4 4h-22a4 4 0 0 1-4-4Z')}</g>`

const bulb =
  disc(25, 25, 25, '#fff3d1') +
  shape(yellow, 'M25 10a11.5 11.5 0 0 0-6.9 20.7c1.3 1 1.9 2.2 1.9 3.6h10c0-1.4.6-2.6 1.9-3.6A11.5 11.5 0 0 0 25 10Z') +
  line('white', 2, 'M18.8 21.5a6.3 6.3 0 0 1 5.2-5.3') +
  line('#d99500', 2.4, 'M21.2 37.6h7.6M23 41.3h4')

/** A bookmark with a heart cut out, for a badge of 12. */
const wish = `<path fill="#2e2e30" fill-rule="evenodd" d="M2 2.1A1.6 1.6 0 0 1 3.6.5h4.8A1.6 1.6 0 0 1 10 2.1v8.7a.7.7 0 0 1-1.1.6L6 9.4l-2.9 2a.7.7 0 0 1-1.1-.6ZM6 7.1l2.1-2.1A1.4 1.4 0 0 0 6 3.15 1.4 1.4 0 0 0 3.9 5Z"/>`

const call =
  disc(21, 21, 21, '#e6f5f6') +
  `<g transform="translate(10 10) scale(.92)">${line(cyan, 1.9, 'M13 2a9 9 0 0 1 9 9M13 6a5 5 0 0 1 5 5M13.832 16.568a1 1 0 0 0 1.213-.303l.355-.465A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.468.351a1 1 0 0 0-.292 1.233 14 14 0 0 0 6.392 6.384')}</g>`

const suitcase =
  disc(48, 48, 46, '#e6f5f6') +
  line(orange, 2.4, 'M14 40C20 18 44 8 68 18', 'stroke-dasharray="0.1 6"') +
  `<g transform="translate(63 8) rotate(62 12 12) scale(.95)">${shape(orange, 'M17.8 19.2 16 11l3.5-3.5C21 6 21.5 4 21 3c-1-.5-3 0-4.5 1.5L13 8 4.8 6.2c-.5-.1-.9.1-1.1.5l-.3.5c-.2.5-.1 1 .3 1.3L9 12l-2 3H4l-1 1 3 2 2 3 1-1v-3l3-2 3.5 5.3c.3.4.8.5 1.3.3l.5-.2c.4-.3.6-.7.5-1.2')}</g>` +
  line('#017f8a', 3.4, 'M39 44v-7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v7') +
  disc(36, 80, 3, '#2e2e30') + disc(60, 80, 3, '#2e2e30') +
  block(25, 43, 46, 36, 7, cyan) +
  block(33, 43, 5, 36, 0, '#69ceda') + block(58, 43, 5, 36, 0, '#69ceda') +
  disc(48, 61, 6.5, 'white') + line(cyan, 2, 'm45 61 2.2 2.2 4-4.4')

const checklist =
  block(5, 8, 57, 62, 9, cyan) + block(10, 13, 47, 52, 5, 'white') + block(21, 2, 25, 13, 5, orange) +
  [27, 39, 51]
    .map(y => line('#00bd4b', 2.6, `m16 ${y} 2.4 2.4 4.6-4.8`) + line('#a6dbe0', 3, `M30 ${y}h${y === 39 ? 13 : 19}`))
    .join('')

const airway =
  block(0, 0, 80, 80, 10, paleCyan) +
  line(cyan, 2.2, 'M12 62C24 48 34 42 46 36', 'stroke-dasharray="0.1 5.5"') +
  `<g transform="translate(33 10) rotate(12 12 12) scale(1.4)">${shape(cyan, 'M17.8 19.2 16 11l3.5-3.5C21 6 21.5 4 21 3c-1-.5-3 0-4.5 1.5L13 8 4.8 6.2c-.5-.1-.9.1-1.1.5l-.3.5c-.2.5-.1 1 .3 1.3L9 12l-2 3H4l-1 1 3 2 2 3 1-1v-3l3-2 3.5 5.3c.3.4.8.5 1.3.3l.5-.2c.4-.3.6-.7.5-1.2')}</g>` +
  disc(12, 63, 4, orange)
const circle = (middle, others) =>
  disc(48, 48, 46, '#e6f5f6') +
  `<circle cx="48" cy="48" r="33" fill="none" stroke="${orange}" stroke-width="2.4" stroke-linecap="round" stroke-dasharray="0.1 6"/>` +
  bust(48, 62, 1.15, middle) +
  others.map(([x, y]) => disc(x, y, 12, 'white') + bust(x, y + 6.5, 0.45, cyan)).join('')

const plus = disc(76, 74, 12, orange) + line('white', 2.6, 'M76 68.5v11M70.5 74h11')

const placeholder =
  block(0, 0, 160, 128, 0, paleCyan) +
  disc(122, 32, 13, '#ffe29a') +
  shape('#a6dbe0', 'M0 92C30 66 52 62 80 84c20-18 48-26 80-6v50H0Z') +
  bust(48, 122, 1.3, '#69ceda') + bust(112, 122, 1.3, '#69ceda') + bust(80, 118, 1.7, cyan)

const shieldShape =
  'M18 3.2c3 2.5 6.9 4.3 10.7 4.3a1.8 1.8 0 0 1 1.8 1.8V19c0 7.7-5.2 11.6-11.9 13.9a1.8 1.8 0 0 1-1.2 0C10.7 30.6 5.5 26.7 5.5 19V9.3a1.8 1.8 0 0 1 1.8-1.8C11.1 7.5 15 5.7 18 3.2Z'

/** A privacy level's number on a shield. */
const shield = (level, face, edge, number) =>
  square(
    36,
    `<path d="${shieldShape}" fill="${face}" stroke="${edge}" stroke-width="2.2" stroke-linejoin="round"/>` +
      `<text x="18" y="23.6" text-anchor="middle" font-family="Inter" font-weight="800" font-size="15" fill="${number}">${level}</text>`,
  )

const shields = Object.fromEntries(
  [yellow, '#2f80ed', '#009f2d'].flatMap((color, index) => [
    [`Shield-${index + 1}`, shield(index + 1, 'white', color, color)],
    [`Shield-${index + 1}-filled`, shield(index + 1, color, 'white', 'white')],
  ]),
)

const editBadge =
  disc(20, 20, 19, 'white') + disc(20, 20, 17, cyan) +
  `<g transform="translate(11 11) scale(.75)">${line('white', 2.2, 'M21.174 6.812a1 1 0 0 0-3.986-3.987L3.842 16.174a2 2 0 0 0-.5.83l-1.321 4.352a.5.5 0 0 0 .623.622l4.353-1.32a2 2 0 0 0 .83-.497zM15 5l4 4')}</g>`

export const drawn = {
  ...shields,
  'Edit-icon': square(40, editBadge),

  apple: square(24, `<g transform="translate(1.2 .7) scale(.9)">${apple}</g>`),
  google: square(24, `<g transform="translate(1 1) scale(${22 / 48})">${google}</g>`),
  facebook: square(24, `<g transform="translate(.5 .5) scale(${23 / 24})">${facebook}</g>`),

  amex: card('#016fd0', letters('AMEX', 14.5, 23.3, 'white')),
  mastercard: card(
    'white',
    disc(20.5, 18, 9.5, '#eb001b') + disc(32, 18, 9.5, '#f79e1b') + shape('#ff5f00', 'M26.25 10.44a9.5 9.5 0 0 1 0 15.12a9.5 9.5 0 0 1 0-15.12Z'),
    '#dfe1e3',
  ),
  visa: card('white', letters('VISA', 16.5, 24, '#1434cb', 12), '#dfe1e3'),

  switchActive3X: switchOf(cyan, 36),
  switch3X: switchOf('#91959c', 16),
  doors: square(20, car('M4 20v-8.5L9.5 4H19a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1ZM4 11.5h16M14.5 15.5H17')),
  seats: square(
    20,
    car('M7.6 3.5a2 2 0 0 1 2 1.7l1.1 7.3h6a2.6 2.6 0 0 1 2.6 2.6V17H9.6a2.6 2.6 0 0 1-2.6-2.2L5.6 5.8a2 2 0 0 1 2-2.3ZM9.5 20.5h9'),
  ),
  transmission: square(
    20,
    car('M6 7.5v9M12 7.5v9M18 7.5V12H6') +
      [[6, 5], [12, 5], [18, 5], [6, 19], [12, 19]].map(([x, y]) => disc((x * 20) / 24, (y * 20) / 24, 2, gray)).join(''),
  ),
  'rental-company': {
    size: [100, 30],
    draw:
      block(0, 0, 100, 30, 5, '#1f4e79') +
      line('#ffb347', 3, 'M9 19a7 7 0 0 1 14 0') +
      disc(16, 19, 2.2, '#ffb347') +
      '<text x="61" y="19.5" text-anchor="middle" font-family="Inter" font-weight="800" font-size="12" fill="white">Northway</text>',
  },

  'close-circle-bold': square(14, disc(7, 7, 6.5, red) + line('white', 1.5, 'm4.8 4.8 4.4 4.4M9.2 4.8 4.8 9.2')),

  FlightArrow: flightWay(disc(56, 6, 4.5, orange) + disc(56, 6, 2.3, 'white')),
  'arrow-non-stop': flightWay(''),

  LoveWishlist: square(12, wish),
  'call-calling': square(42, call),
  bulpYellow: square(50, bulb),
  howtriplistworks: { size: [67, 72], draw: checklist },
  airway: square(80, airway),
  NoTrips: square(96, suitcase),
  NoContacts: square(96, circle('#69ceda', [[24, 26], [72, 26]]) + plus),
  firstCircleLogo: square(96, circle(cyan, [[48, 14], [17, 62], [79, 62]])),
  tickCyan2: square(32, disc(16, 16, 16, paleCyan) + line(cyan, 2.6, 'm10.5 16.4 3.8 3.8 7.4-7.8')),
  EmptyImage: { size: [160, 128], draw: placeholder },
  DoubleDottedLines: {
    size: [375, 122],
    draw:
      line('#99d7dc', 4, 'M-10 84C60 10 130 4 190 58S320 116 390 34', 'stroke-dasharray="0.1 11"') +
      line('#ffc39b', 4, 'M-10 108C60 40 130 30 190 82S320 140 390 62', 'stroke-dasharray="0.1 11"'),
  },
}
