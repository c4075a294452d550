import { chance, circle, down, ellipse, group, ink, lit, mix, path, stroke, times } from './paint.mjs'

// People seen from behind, built on a skeleton 100 units tall with the feet at 0. Angles run from hanging
// straight down (0) outwards and up (180).

const arms = {
  down: [9, 4],
  easy: [15, -6],
  hip: [42, -58],
  out: [62, 78],
  around: [66, 96, 0.62],
  link: [24, 10],
  wave: [128, 168],
  cheer: [150, 172],
  toast: [76, 158],
  point: [100, 102],
  hold: [20, 24],
  pocket: [20, -24],
  strap: [22, 150],
}

const legs = {
  stand: [
    [4, 2],
    [4, 2],
  ],
  wide: [
    [11, 7],
    [11, 7],
  ],
  lean: [
    [2, 1],
    [13, 3],
  ],
  walk: [
    [2, 3],
    [9, -12],
  ],
  step: [
    [12, 6],
    [3, -16],
  ],
  close: [
    [1.5, 0],
    [1.5, 0],
  ],
}

export const skins = ['#f2c09a', '#d99a6c', '#a9683f', '#7a4a30', '#e8ad82', '#c68255']
const hairs = ['#2b1b1e', '#4a2a1e', '#7b4526', '#20182c', '#8a3f22', '#5a3018']
const clothes = [
  '#019aa7',
  '#f66200',
  '#ffb600',
  '#fff1dc',
  '#1e4b95',
  '#ff7d66',
  '#69ceda',
  '#2f8f6b',
  '#c9496a',
  '#f5d7ae',
]
const trousers = ['#1e3560', '#2c4a7c', '#d9b88c', '#394b63', '#6a4b44', '#f1e3cc']

const turn = (from, angle, length, side) => {
  const radians = (angle * Math.PI) / 180
  return [from[0] + Math.sin(radians) * length * side, from[1] + Math.cos(radians) * length]
}

// A limb that narrows from one joint to the next.
const limb = ([x1, y1], [x2, y2], r1, r2, fill) => {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1
  const [nx, ny] = [-(y2 - y1) / length, (x2 - x1) / length]
  return path(
    `M${x1 + nx * r1} ${y1 + ny * r1}L${x2 + nx * r2} ${y2 + ny * r2}A${r2} ${r2} 0 0 0 ${x2 - nx * r2} ${y2 - ny * r2}` +
      `L${x1 - nx * r1} ${y1 - ny * r1}A${r1} ${r1} 0 0 0 ${x1 + nx * r1} ${y1 + ny * r1}z`,
    fill,
  )
}

const hairstyles = {
  short: tone => [
    path(
      'M-5.3 -93.2C-5.8 -101.4 5.8 -101.4 5.3 -93.2C5.2 -90 4.2 -88.6 3.4 -87.9C1.4 -87 -1.4 -87 -3.4 -87.9C-4.2 -88.6 -5.2 -90 -5.3 -93.2z',
      tone,
    ),
  ],
  crop: tone => [
    path('M-5.2 -92.4C-6 -100.6 6 -100.6 5.2 -92.4Q4.6 -90.2 2.9 -90Q0 -89.2 -2.9 -90Q-4.6 -90.2 -5.2 -92.4z', tone),
  ],
  long: tone => [
    path(
      'M-5.4 -93.5C-6.2 -102 6.2 -102 5.4 -93.5C6 -87 7.4 -82 6.6 -74.5C4 -72 -3.8 -71.6 -6.4 -74.2C-7.4 -82 -6 -87 -5.4 -93.5z',
      tone,
    ),
    stroke('M-2 -97Q-3.4 -85 -2.6 -75M1.8 -97Q3 -86 2.4 -75', mix('#ffd9a0', '#7b4526', 0.5), 0.45, {
      opacity: 0.35,
    }),
  ],
  wavy: tone => [
    path(
      'M-5.5 -93.5C-6.4 -102 6.4 -102 5.5 -93.5C8 -90 6.4 -86.5 8 -83C9 -79.5 6.4 -77.8 4.4 -77.6C1.4 -75.8 -1.6 -76 -4.6 -77.6C-6.8 -77.6 -9 -79.5 -8 -83C-6.4 -86.5 -8 -90 -5.5 -93.5z',
      tone,
    ),
  ],
  bob: tone => [
    path(
      'M-5.5 -93.4C-6.2 -101.8 6.2 -101.8 5.5 -93.4C6.2 -90.4 6.6 -87.4 6 -85.2Q0 -83 -6 -85.2C-6.6 -87.4 -6.2 -90.4 -5.5 -93.4z',
      tone,
    ),
  ],
  bun: tone => [...hairstyles.short(tone), circle(0, -100.6, 3.1, tone)],
  pony: tone => [
    ...hairstyles.short(tone),
    path('M-1.6 -96C-3 -90 -2.4 -83 .6 -77.4C3 -82 3.2 -90 1.6 -96z', mix(tone, '#000000', 0.12)),
    ellipse(0, -95.6, 1.9, 0.9, ink.coral),
  ],
  curly: tone =>
    times(11, index =>
      circle(Math.cos(index * 0.62 + 2.9) * 4.9, -94.4 + Math.sin(index * 0.62 + 2.9) * 4.6, 3.1, tone),
    ).concat(circle(0, -93.6, 5.3, tone)),
  hat: tone => [
    ...hairstyles.bob(tone),
    path('M-5.4 -95.6C-5 -103.4 5 -103.4 5.4 -95.6z', '#f3d7a0'),
    ellipse(0, -95.4, 10.4, 2.5, '#e9c488'),
    path('M-5.5 -97.4Q0 -95.4 5.5 -97.4L5.4 -95.6Q0 -93.8 -5.4 -95.6z', ink.orange),
  ],
  cap: (tone, colour) => [
    ...hairstyles.crop(tone),
    path('M-5.6 -94.4C-5.8 -102.4 5.8 -102.4 5.6 -94.4Q0 -92.8 -5.6 -94.4z', colour),
  ],
}

// Turned to the viewer: from this far, two eyes and a smile are a face.
const face = (hair, flesh) => [
  path('M-5.5 -92C-6.4 -101.8 6.4 -101.8 5.5 -92C4.9 -95.4 2.6 -97.4 0.6 -97C-2.4 -96.4 -4.8 -95.4 -5.5 -92z', hair),
  circle(-1.9, -92.4, 0.68, '#2a1a2a'),
  circle(1.9, -92.4, 0.68, '#2a1a2a'),
  stroke('M-1.7 -89.8Q0 -88.5 1.7 -89.8', mix(flesh, '#6a1a2a', 0.65), 0.7),
]

export const person = ({
  x = 0,
  y = 0,
  height = 100,
  woman = false,
  child = false,
  left = 'down',
  right = 'down',
  stance = 'stand',
  seated = false,
  hair = woman ? 'long' : 'short',
  hairColour = '#2b1b1e',
  skin = skins[0],
  top = ink.cyan,
  bottom = '#1e3560',
  wear = 'trousers',
  sleeves = 'short',
  backpack,
  holding = {},
  turned = 0,
  facing = false,
  dusk,
  dim = 0.42,
  light,
  extra = '',
}) => {
  const scale = height / 100
  const tone = colour => (dusk ? mix(colour, dusk, dim) : colour)
  const flesh = tone(skin)
  const shirt = tone(top)
  const cloth = tone(bottom)
  const shoulder = woman ? 8 : 10
  const waist = woman ? 5.6 : 7.6
  const hip = woman ? 7.4 : 7.3
  const [legL, legR] = legs[stance]
  const leg = ([thigh, shin], side) => {
    const root = [hip * 0.5 * side, -50]
    const knee = turn(root, thigh, 24, side)
    const ankle = turn(knee, shin, 23.5, side)
    const bare = wear !== 'trousers'
    const reach = wear === 'shorts' ? 0.62 : 0
    const hem = [root[0] + (knee[0] - root[0]) * reach, root[1] + (knee[1] - root[1]) * reach]
    return [
      limb(knee, ankle, bare ? 2.9 : 3.6, bare ? 1.7 : 2.7, bare ? flesh : cloth),
      limb(root, knee, bare ? 4 : 4.6, bare ? 3 : 3.7, bare ? flesh : cloth),
      reach ? limb(root, hem, 4.9, 4.8, cloth) : '',
      ellipse(ankle[0] + 0.5 * side, ankle[1] + 1.5, 2.6, 1.7, tone('#f3ead9')),
    ]
  }
  const arm = (pose, side, held) => {
    const [upper, fore, reach = 1] = Array.isArray(pose) ? pose : arms[pose]
    const root = [(shoulder - 1.6) * side, -79.5]
    const elbow = turn(root, upper, 15.5 * reach, side)
    const hand = turn(elbow, fore, 14.5 * reach, side)
    const cuff = [root[0] + (elbow[0] - root[0]) * 0.62, root[1] + (elbow[1] - root[1]) * 0.62]
    const covered = sleeves === 'long'
    return [
      held ? group({ transform: `translate(${hand[0]} ${hand[1]})` }, held) : '',
      limb(elbow, hand, covered ? 2.5 : 2.1, covered ? 2 : 1.5, covered ? shirt : flesh),
      circle(hand[0], hand[1], 1.9, flesh),
      limb(root, elbow, 2.9, covered ? 2.5 : 2.1, covered ? shirt : flesh),
      covered || sleeves === 'none' ? '' : limb(root, cuff, 3.4, 3.1, shirt),
    ]
  }
  const torso =
    `M-3 -85C-5 -83.4 ${-shoulder + 1} -83 ${-shoulder} -79.6C${-shoulder + 0.6} -73 ${-waist - 0.5} -68 ${-waist} -63` +
    `C${-waist} -58 ${-hip} -55 ${-hip - 0.2} -49.5Q0 -47 ${hip + 0.2} -49.5C${hip} -55 ${waist} -58 ${waist} -63` +
    `C${waist + 0.5} -68 ${shoulder - 0.6} -73 ${shoulder} -79.6C${shoulder - 1} -83 5 -83.4 3 -85Q0 -83.6 -3 -85z`
  const skirt = {
    skirt: `M${-waist} -62C${-hip - 1} -54 ${-hip - 3.4} -42 ${-hip - 4.4} -31Q0 -27.6 ${hip + 4.4} -31C${hip + 3.4} -42 ${hip + 1} -54 ${waist} -62z`,
    dress: `M${-waist} -64C${-hip - 0.6} -54 ${-hip - 2.6} -40 ${-hip - 4} -26Q-2 -22.4 1 -25Q5 -22.6 ${hip + 4} -26C${hip + 2.6} -40 ${hip + 0.6} -54 ${waist} -64z`,
    gown: `M${-waist} -64C${-hip - 1} -52 ${-hip - 6} -20 ${-hip - 11} -1Q0 3 ${hip + 11} -1C${hip + 6} -20 ${hip + 1} -52 ${waist} -64z`,
  }[wear]
  const figure = [
    facing ? hairstyles[hair](tone(hairColour), tone(top)) : '',
    seated && facing
      ? [-1, 1].map(side => [
          limb([4 * side, -51], [17 * side, -45], 4.6, 3.6, cloth),
          limb([17 * side, -45], [-6 * side, -41.6], 3.4, 2.3, mix(cloth, '#10204a', 0.12)),
          ellipse(-8 * side, -41.2, 3, 1.8, tone('#f3ead9')),
        ])
      : seated
        ? path(
            `M${-hip} -56C${-hip - 4} -53 ${-hip - 5} -45 ${-hip - 2} -43Q0 -41 ${hip + 2} -43C${hip + 5} -45 ${hip + 4} -53 ${hip} -56z`,
            cloth,
          )
        : [leg(legL, -1), leg(legR, 1)],
    !skirt && !seated
      ? path(`M${-hip - 0.4} -56Q0 -54 ${hip + 0.4} -56L${hip + 0.9} -47Q0 -43 ${-hip - 0.9} -47z`, cloth)
      : '',
    skirt && !seated
      ? [
          path(skirt, down(cloth, mix(cloth, '#10204a', 0.18))),
          stroke('M-2.4 -52Q-4 -42 -5.4 -32M2.6 -50Q3.4 -42 4.8 -33', mix(cloth, '#10204a', 0.35), 0.5, {
            opacity: 0.5,
          }),
        ]
      : '',
    circle(0, -86.4, 2.6, flesh),
    path('M-2.4 -90L-2.5 -84Q0 -82 2.5 -84L2.4 -90z', mix(flesh, '#5a2a2a', 0.15)),
    path(torso, down(shirt, mix(shirt, '#10204a', 0.16))),
    stroke(`M0.4 -79Q-0.8 -69 0.3 -58`, mix(shirt, '#10204a', 0.4), 0.5, { opacity: 0.4 }),
    arm(left, -1, holding.left),
    arm(right, 1, holding.right),
    backpack
      ? [
          path(
            'M-6.8 -79C-7.4 -84 7.4 -84 6.8 -79L7.6 -60C7.6 -56 -7.6 -56 -7.6 -60z',
            down(tone(mix(backpack, '#ffffff', 0.14)), tone(backpack)),
          ),
          path('M-5.2 -68h10.4v7.6q-5.2 2 -10.4 0z', tone(mix(backpack, '#10204a', 0.25))),
          stroke('M-5.6 -74.4Q0 -72.6 5.6 -74.4', tone(mix(backpack, '#10204a', 0.4)), 0.6),
        ]
      : '',
    group(
      { transform: `rotate(${turned} 0 -86)` },
      ellipse(0, -93, 5, 6.1, flesh),
      circle(-5.1, -92.4, 1.1, flesh),
      circle(5.1, -92.4, 1.1, flesh),
      facing ? face(tone(hairColour), flesh) : hairstyles[hair](tone(hairColour), tone(top)),
    ),
    extra,
  ]
  const headed = child ? group({ transform: 'translate(0 3)' }, figure) : figure
  return group({ transform: `translate(${x} ${y}) scale(${scale})`, filter: light && lit(...light) }, headed)
}

export const glass = (colour = '#ffd978') => [
  path('M-1.9 -9.4L-1.3 -4.6Q0 -3.4 1.3 -4.6L1.9 -9.4z', colour, { opacity: 0.95 }),
  stroke('M0 -4V0', '#fff3d6', 0.7),
  stroke('M-2 -9.6L-1.3 -4.6Q0 -3.4 1.3 -4.6L2 -9.6', '#ffffff', 0.45, { opacity: 0.8 }),
]

const feminine = ['long', 'wavy', 'bob', 'bun', 'pony', 'hat', 'curly']
const masculine = ['short', 'crop', 'short', 'curly', 'cap']

// Somebody, dressed by chance.
export const anybody = (seed, more = {}) => {
  const luck = chance(seed * 31 + 7)
  const woman = more.woman ?? luck.maybe(0.5)
  const top = luck.pick(clothes)
  return person({
    woman,
    skin: luck.pick(skins),
    hairColour: luck.pick(hairs),
    hair: luck.pick(woman ? feminine : masculine),
    top,
    wear: woman ? luck.pick(['trousers', 'dress', 'skirt', 'shorts']) : luck.pick(['trousers', 'trousers', 'shorts']),
    bottom: woman && luck.maybe(0.5) ? top : luck.pick(trousers),
    sleeves: luck.pick(['short', 'short', 'long', woman ? 'none' : 'short']),
    stance: luck.pick(['stand', 'lean', 'stand', 'wide']),
    ...more,
  })
}

// A crowd of heads and shoulders along the lower edge, with some arms up.
export const crowd = (width, y, height, colour, light, seed, count = 14, raised = 0.4, dim = 0.72) => {
  const luck = chance(seed)
  return times(count, index => {
    const up = luck.maybe(raised)
    return anybody(seed + index, {
      x: ((index + luck.between(0.2, 0.8)) / count) * width,
      y: y + luck.between(-0.05, 0.12) * height,
      height: height * luck.between(0.9, 1.08),
      left: up ? luck.pick(['cheer', 'wave']) : 'down',
      right: up && luck.maybe(0.6) ? luck.pick(['cheer', 'wave']) : 'down',
      dusk: colour,
      dim,
      light,
    })
  })
}

// Somebody in the lotus seat, from the front edge of stillness.
export const lotus = (x, y, size, { skin, top, bottom, hairColour, light }) =>
  group(
    { transform: `translate(${x} ${y}) scale(${size / 60})`, filter: light && lit(...light) },
    path('M-26 -3C-25 -10 -12 -14 0 -14C12 -14 25 -10 26 -3C20 2 8 1 0 -2C-8 1 -20 2 -26 -3z', bottom),
    stroke('M-19 -4Q-6 -8 5 -2M19 -4Q6 -8 -5 -2', mix(bottom, '#10204a', 0.35), 0.9, { opacity: 0.6 }),
    path(
      'M-3 -42C-8 -41 -9.6 -39 -9.4 -35C-8 -28 -7 -22 -8 -12Q0 -9 8 -12C7 -22 8 -28 9.4 -35C9.6 -39 8 -41 3 -42Q0 -40.6 -3 -42z',
      down(top, mix(top, '#10204a', 0.2)),
    ),
    limb([-8.2, -37], [-14.5, -23], 2.7, 2, skin),
    limb([-14.5, -23], [-21, -9], 2, 1.5, skin),
    limb([8.2, -37], [14.5, -23], 2.7, 2, skin),
    limb([14.5, -23], [21, -9], 2, 1.5, skin),
    path('M-2.2 -47L-2.4 -41Q0 -39 2.4 -41L2.2 -47z', mix(skin, '#5a2a2a', 0.15)),
    ellipse(0, -50, 4.9, 6, skin),
    path('M-5.3 -50C-6 -58 6 -58 5.3 -50C5 -46.6 3 -45 0 -44.8C-3 -45 -5 -46.6 -5.3 -50z', hairColour),
    circle(0, -58, 3, hairColour),
  )
