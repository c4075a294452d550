import { circle, down, ellipse, glow, ink, mix, path, rect, stroke, times } from './paint.mjs'

// A friendly face to fill a round avatar, drawn on 200 by 200.

const back = {
  long: 'M58 92C54 34 146 34 142 92C146 128 154 150 150 178Q100 192 50 178C46 150 54 128 58 92z',
  wavy: 'M58 90C52 32 148 32 142 90C160 104 144 122 156 138C164 158 146 168 138 172H62C54 168 36 158 44 138C56 122 40 104 58 90z',
  bob: 'M57 92C50 32 150 32 143 92C148 112 148 126 142 136Q100 148 58 136C52 126 52 112 57 92z',
}

const fringe = {
  swept: 'M62 88C58 40 96 34 112 38C138 40 142 66 138 90C134 74 126 64 116 58C100 70 74 70 62 88z',
  middle: 'M62 92C56 50 78 36 100 37C122 36 144 50 138 92C136 74 122 60 100 52C78 60 64 74 62 92z',
  short: 'M63 84C58 44 80 32 102 32C128 32 142 50 137 84C135 76 133 70 129 64C112 66 88 64 72 60C66 68 65 76 63 84z',
  quiff:
    'M63 84C60 58 62 46 74 42C78 28 112 22 128 34C140 44 140 64 137 84C135 74 132 68 128 62C110 62 90 60 73 62C67 68 65 76 63 84z',
  straight: 'M61 94C56 44 80 34 100 34S144 44 139 94L135 78Q100 70 65 78z',
}

export const portrait = ({
  skin,
  hair,
  behind,
  front = 'swept',
  top = ink.cyan,
  ground = ['#9fe0dd', '#ffe6ae'],
  curls,
  beard,
  glasses,
  bun,
  earrings,
  hat,
  neckline = 'round',
  older,
}) => {
  const shade = mix(skin, '#7a2f2f', 0.28)
  const gleam = mix(hair, '#ffd9a0', 0.28)
  const mouth = beard ? 112 : 110
  return [
    rect(0, 0, 200, 200, down(...ground)),
    circle(150, 56, 90, glow([0, '#fff6d8', 0.85], [0.4, '#ffe9b0', 0.35], [1, '#ffe9b0', 0])),
    behind && path(back[behind], down(gleam, hair, mix(hair, '#10102a', 0.2))),
    curls &&
      times(15, index =>
        circle(
          100 + Math.cos(index * 0.42 + 2.6) * 43,
          76 + Math.sin(index * 0.42 + 2.6) * 40,
          17,
          index % 3 ? hair : gleam,
        ),
      ),
    bun && circle(100, 32, 17, down(gleam, hair)),
    path('M84 118H116V150Q100 168 84 150z', down(shade, skin)),
    path(
      'M26 204C28 162 54 152 84 146Q100 164 116 146C146 152 172 162 174 204z',
      down(mix(top, '#ffffff', 0.16), top, mix(top, ink.navy, 0.25)),
    ),
    neckline === 'collar'
      ? path('M84 145L100 166L116 145L124 152L106 176L100 168L94 176L76 152z', '#ffffff', { opacity: 0.92 })
      : '',
    neckline === 'vee' ? path('M84 146L100 178L116 146Q100 160 84 146z', skin) : '',
    circle(64, 94, 7.5, shade),
    circle(136, 94, 7.5, shade),
    earrings && [circle(63, 104, 3.4, ink.amber), circle(137, 104, 3.4, ink.amber)],
    path(
      'M65 78C64 46 136 46 135 78C137 106 126 130 100 132C74 130 63 106 65 78z',
      down(mix(skin, '#ffffff', 0.1), skin),
    ),
    path('M112 52C134 58 137 106 118 127C132 118 137 100 135 78C135 66 126 56 112 52z', shade, {
      opacity: 0.22,
    }),
    beard &&
      path(
        'M65 92C66 122 80 138 100 139C120 138 134 122 135 92C131 104 124 104 116 102Q100 97 84 102C76 104 69 104 65 92z',
        hair,
        { opacity: 0.94 },
      ),
    circle(78, 103, 8, ink.coral, { opacity: beard ? 0 : 0.22 }),
    circle(122, 103, 8, ink.coral, { opacity: beard ? 0 : 0.22 }),
    [85, 115].map(x => [ellipse(x, 89, 3.9, 4.8, '#2a1a2a'), circle(x + 1.3, 87.2, 1.3, '#ffffff')]),
    stroke('M77 78Q84 73 91 77M109 77Q116 73 123 78', mix(hair, '#2a1a2a', 0.35), 2.7),
    stroke('M100 91Q96.5 99 100.5 101', shade, 2.2),
    path(
      `M87 ${mouth - 1}Q100 ${mouth + 1.5} 113 ${mouth - 1}Q110 ${mouth + 12} 100 ${mouth + 12}T87 ${mouth - 1}z`,
      '#8a2f3f',
    ),
    path(
      `M88.6 ${mouth - 0.4}Q100 ${mouth + 2} 111.4 ${mouth - 0.4}Q110 ${mouth + 4.6} 100 ${mouth + 4.8}T88.6 ${mouth - 0.4}z`,
      '#ffffff',
    ),
    older && stroke('M74 96Q77 99 76 103M126 96Q123 99 124 103', shade, 1.3, { opacity: 0.6 }),
    curls
      ? times(7, index =>
          circle(72 + index * 9.4, 54 - Math.sin((index / 6) * Math.PI) * 8, 11.5, index % 2 ? hair : gleam),
        )
      : path(fringe[front], down(gleam, hair)),
    glasses &&
      [85, 115].map(x => circle(x, 90, 12, '#ffffff', { 'fill-opacity': 0.18, stroke: ink.navy, 'stroke-width': 2.4 })),
    glasses && stroke('M97 89Q100 87 103 89M73 88L66 86M127 88L134 86', ink.navy, 2.4),
    hat && [
      path('M62 62C62 22 138 22 138 62z', '#f6dcaa'),
      path('M62 62Q100 52 138 62L138 54Q100 44 62 54z', ink.orange),
      path('M38 66Q100 42 162 66Q100 60 38 66z', '#eccb90'),
    ],
  ].filter(Boolean)
}

export const faces = [
  {
    skin: '#f2c09a',
    hair: '#7b4526',
    behind: 'wavy',
    front: 'middle',
    top: ink.cyan,
    ground: ['#69ceda', '#ffe6ae'],
  },
  {
    skin: '#a9683f',
    hair: '#20141a',
    front: 'short',
    beard: true,
    top: '#fff1dc',
    ground: ['#2f9db0', '#ffd27a'],
    neckline: 'collar',
  },
  {
    skin: '#7a4a30',
    hair: '#1c1218',
    curls: true,
    top: ink.amber,
    ground: ['#ff9a55', '#ffe0a0'],
    earrings: true,
  },
  { skin: '#f5cba8', hair: '#d9a04e', front: 'quiff', top: ink.orange, ground: ['#9fd6c9', '#fff0c5'] },
  {
    skin: '#e8ad82',
    hair: '#1d141c',
    behind: 'bob',
    front: 'straight',
    top: ink.coral,
    ground: ['#7b8fd0', '#ffc9b4'],
    earrings: true,
  },
  {
    skin: '#c68255',
    hair: '#2b1b1e',
    front: 'quiff',
    glasses: true,
    top: '#1e4b95',
    ground: ['#ffb866', '#fff0c5'],
    neckline: 'collar',
  },
  {
    skin: '#f0bf9c',
    hair: '#d7dae0',
    front: 'swept',
    behind: 'bob',
    top: '#2f8f6b',
    ground: ['#4bb3ba', '#fdf0c5'],
    glasses: true,
    older: true,
  },
  {
    skin: '#d99a6c',
    hair: '#3a2018',
    behind: 'long',
    front: 'swept',
    top: '#fff1dc',
    ground: ['#e5869a', '#ffdca0'],
    neckline: 'vee',
  },
  { skin: '#5f3823', hair: '#150e14', front: 'short', top: ink.cyan, ground: ['#ffc25a', '#ffeec0'] },
  {
    skin: '#f4c9a6',
    hair: '#b5562c',
    bun: true,
    front: 'swept',
    top: '#c9496a',
    ground: ['#69ceda', '#e9f6dc'],
    earrings: true,
  },
  {
    skin: '#edbb94',
    hair: '#c3c7ce',
    front: 'short',
    beard: true,
    top: '#394b63',
    ground: ['#1f7f95', '#ffd9a0'],
    older: true,
    neckline: 'collar',
  },
  {
    skin: '#b87849',
    hair: '#2b1b1e',
    behind: 'wavy',
    front: 'middle',
    hat: true,
    top: ink.amber,
    ground: ['#38b8c7', '#fff0c4'],
  },
  {
    skin: '#f0c49c',
    hair: '#17121a',
    front: 'quiff',
    top: '#394b63',
    ground: ['#7b8fd0', '#ffe0b8'],
  },
  {
    skin: '#f4cdaa',
    hair: '#6a3f24',
    front: 'short',
    beard: true,
    top: '#2f8f6b',
    ground: ['#69ceda', '#fff0c5'],
  },
  {
    skin: '#c68a5c',
    hair: '#1f151c',
    behind: 'long',
    front: 'middle',
    top: '#8a2f6a',
    ground: ['#ffb866', '#ffeec8'],
    earrings: true,
  },
  {
    skin: '#eebb92',
    hair: '#4a2a1c',
    behind: 'wavy',
    front: 'swept',
    top: ink.coral,
    ground: ['#2f9db0', '#ffe0a8'],
    earrings: true,
  },
]
