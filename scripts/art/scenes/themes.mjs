import { blur, chance, circle, curve, down, ellipse, fade, glow, ink, mix, path, rect, stroke, times } from '../vocabulary/paint.mjs'
import { air, birds, cloud, moods, moon, sky, stars, streaks, sun } from '../vocabulary/sky.mjs'
import { beach, flowers, hills, layers, meadow, mist, mountains, sea, shadow } from '../vocabulary/land.mjs'
import { bush, cypress, overhang, palm, pine, pines, tree } from '../vocabulary/plants.mjs'
import { anybody, crowd, glass, lotus, person, skins } from '../vocabulary/people.mjs'
import { bridge, bungalow, dome, skyline, street, tower, villa, wheel } from '../vocabulary/buildings.mjs'
import {
  airship, balloon, beam, bus, campfire, chair, confetti, lamp, lights, parasol, sailboat, suitcase, table, tent, thing,
} from '../vocabulary/things.mjs'

const rim = mood => [0.75, -0.7, mood.light, 0.9, 0.45]
const inLight = (mood, dim = 0.3) => ({ dusk: mood.figure, dim, light: rim(mood) })

export const scenes = {
  'Bachelor-party': (w, h) => {
    const mood = moods.dusk
    const men = { ...inLight(mood, 0.25), y: 322, woman: false }
    return [
      sky(w, 250, mood), stars(w, 90, 4, 26), sun(262, 206, 20, mood, 8), cloud(100, 150, 150, mood.cloud, 3, 0.5), cloud(390, 128, 130, mood.cloud, 8, 0.4),
      skyline(w, 262, 110, mix(mood.haze, '#5a4b86', 0.55), mood.light, 3, { count: 17, share: 0.35 }),
      skyline(w, 268, 84, '#243a78', mood.light, 8, { count: 12, share: 0.6 }),
      rect(0, 258, w, 110, down('#5a3a62', '#20204e')), rect(0, 254, w, 7, down('#ffc98a', '#a05a6a')),
      times(13, index => rect(index * 40 - 4, 256, 3, 40, '#2c1f4c', { opacity: 0.5 })),
      lights(-10, 70, 250, 44, 26, 11, 2.4), lights(250, 44, 490, 78, 26, 11, 2.4),
      shadow(240, 324, 130, 9),
      person({ ...men, x: 148, height: 146, top: '#fff1dc', bottom: '#1e3560', sleeves: 'long', left: 'toast', right: 'around', holding: { left: glass() }, skin: skins[1], hairColour: '#4a2a1e', stance: 'lean' }),
      person({ ...men, x: 196, height: 152, top: ink.cyan, bottom: '#2c2a55', sleeves: 'long', left: 'around', right: 'around', skin: skins[3], hair: 'crop' }),
      person({ ...men, x: 244, height: 156, top: '#f7f2e8', bottom: '#1c2346', sleeves: 'long', left: 'cheer', right: 'cheer', holding: { left: glass(), right: glass() }, skin: skins[0], hair: 'short', hairColour: '#7b4526' }),
      person({ ...men, x: 294, height: 148, top: ink.orange, bottom: '#d9b88c', left: 'around', right: 'around', skin: skins[2], hair: 'curly' }),
      person({ ...men, x: 340, height: 153, top: '#1e4b95', bottom: '#394b63', sleeves: 'long', left: 'around', right: 'toast', holding: { right: glass() }, skin: skins[4], hair: 'short', stance: 'lean' }),
      confetti(110, 90, 260, 120, 26, 5, 3.2),
      air(w, h, mood, 262, 200, 0.2),
    ]
  },
  'Bachelorette-party': (w, h) => {
    const mood = moods.rose
    const women = { ...inLight(mood, 0.18), y: 318, woman: true, sleeves: 'none', wear: 'dress' }
    const veil = [path('M-3 -89C-8 -82 -12 -68 -13 -52Q0 -46 13 -52C12 -68 8 -82 3 -89z', '#ffffff', { opacity: 0.72 }), ellipse(0, -89, 3.4, 1.5, '#ffffff')]
    return [
      sky(w, 230, mood), sun(226, 188, 24, mood, 8), cloud(90, 120, 170, '#ffe0d0', 4, 0.7), cloud(400, 92, 160, '#ffd3cc', 6, 0.6),
      layers(w, 196, 8, 2, '#8a5f9a', mood.haze, 5), sea(w, 212, 300, mood, { sunX: 226, colour: '#3a4f95' }),
      beach(w, 262, h, '#f0b48c', { seed: 4, foam: '#fff0e4', tilt: 14 }),
      palm(52, 330, 230, '#3a2f66', '#c86f8a', 3, 0.16), palm(436, 330, 205, '#3a2f66', '#c86f8a', 8, -0.14),
      balloon(116, 96, 40, ink.coral, 150), balloon(150, 66, 38, '#ffd0c0', 170), balloon(346, 70, 40, ink.amber, 170), balloon(380, 104, 36, ink.lagoon, 140),
      shadow(240, 320, 130, 9, '#5a2450', 0.4),
      person({ ...women, x: 152, height: 132, top: ink.coral, bottom: ink.coral, left: 'hip', right: 'toast', holding: { right: glass('#ffd0b0') }, hair: 'wavy', hairColour: '#4a2a1e', skin: skins[2] }),
      person({ ...women, x: 196, height: 137, top: ink.amber, bottom: ink.amber, left: 'around', right: 'around', hair: 'bun', skin: skins[3], stance: 'lean' }),
      person({ ...women, x: 241, height: 140, top: '#ffffff', bottom: '#ffffff', left: 'around', right: 'cheer', holding: { right: glass('#ffe0a0') }, hair: 'bun', hairColour: '#5a3018', skin: skins[0], dim: 0.08, extra: veil }),
      person({ ...women, x: 286, height: 134, top: ink.cyan, bottom: ink.cyan, left: 'around', right: 'around', hair: 'bob', hairColour: '#20182c', skin: skins[4] }),
      person({ ...women, x: 330, height: 136, top: '#d0527c', bottom: '#d0527c', left: 'toast', right: 'hip', holding: { left: glass('#ffd0b0') }, hair: 'pony', hairColour: '#b9763a', skin: skins[1], stance: 'lean' }),
      air(w, h, mood, 226, 180, 0.2),
    ]
  },
  'Sports-team-travel': (w, h) => {
    const mood = moods.morning
    const player = (x, height, seed, more) => {
      const looks = [{ hair: 'short' }, { hair: 'pony', woman: true, hairColour: '#7b4526' }, { hair: 'crop' }, { hair: 'curly' }, { hair: 'bun', woman: true }][seed]
      return person({
        x, y: 326, height, ...inLight(mood, 0.12), top: ink.orange, bottom: '#ffffff', wear: 'shorts', skin: skins[seed], ...looks,
        stance: seed % 2 ? 'walk' : 'stand', ...more,
        extra: path('M-7.8 -71L7.8 -71L7.5 -67L-7.5 -67z', '#ffffff', { opacity: 0.9 }),
      })
    }
    return [
      sky(w, 240, mood), sun(110, 130, 19, mood, 8), cloud(330, 96, 190, '#ffffff', 4, 0.75), cloud(170, 74, 120, '#ffffff', 7, 0.5), birds(290, 60, 5, '#0b4a62', 4, 5),
      mountains(w, 244, 84, '#4b9db0', mood.haze, 5, { count: 5 }), hills(w, 236, 20, '#3f9a8a', mood.haze, 6), pines(0, 250, 150, 40, '#1f6f70', mood.light, 8, 3), pines(350, 250, 150, 44, '#1f6f70', mood.light, 8, 9),
      rect(0, 250, w, 120, down('#c9c3b4', '#7d93a6')), stroke('M0 296H480', '#ffffff', 3, { 'stroke-dasharray': '26 22', opacity: 0.55 }),
      bus(250, 280, 350, ink.cyan),
      shadow(240, 328, 140, 8),
      player(138, 128, 0, { left: 'down', right: 'strap', backpack: '#021d49' }),
      player(190, 120, 1, { left: 'wave', right: 'down' }),
      player(242, 132, 2, { left: 'around', right: 'around' }),
      player(290, 126, 3, { left: 'down', right: 'hold', holding: { right: thing('soccer-ball', 3, 5, 13) } }),
      player(342, 122, 4, { left: 'strap', right: 'down', backpack: '#021d49' }),
      air(w, h, mood, 110, 130, 0.18),
    ]
  },
  'Destination-wedding': (w, h) => {
    const mood = moods.rose
    const arch = 'M168 316V178Q168 98 240 98T312 178V316'
    const luck = chance(12)
    const blossoms = times(90, index => {
      const t = index / 89
      const side = t < 0.5 ? -1 : 1
      const turn = Math.PI * (1 - t)
      const [x, y] = t < 0.22 ? [168, 300 - (t / 0.22) * 122] : t > 0.78 ? [312, 178 + ((t - 0.78) / 0.22) * 122] : [240 + Math.cos(Math.PI * (1 - (t - 0.22) / 0.56)) * 72, 178 - Math.sin(turn) * 78]
      return circle(x + luck.between(-9, 9) * side, y + luck.between(-8, 8), luck.between(3, 7), luck.pick(['#ffffff', '#ffd9cf', '#ff9f94', '#fff0dc', '#7fae94', '#4f8f82']))
    })
    return [
      sky(w, 230, mood), sun(240, 190, 27, mood, 8), cloud(88, 110, 170, '#ffe2d4', 4, 0.7), cloud(402, 130, 160, '#ffd8cc', 6, 0.6), birds(318, 70, 5, '#5a4b86', 3, 2),
      layers(w, 206, 7, 2, '#8a6aa6', mood.haze, 15), sea(w, 218, 300, mood, { sunX: 240, colour: '#3c5aa0' }),
      beach(w, 268, h, '#f3c39c', { seed: 5, foam: '#fff4ea' }),
      path('M214 284H266L300 372H180z', down('#fff6ea', '#ffe2cf'), { opacity: 0.9 }),
      stroke(arch, '#fff6e8', 5), blossoms,
      [82, 112, 356, 386].map((x, index) => [rect(x, 292 + (index % 2) * 8, 20, 4, '#fff6ea'), stroke(`M${x + 2} ${278 + (index % 2) * 8}v32M${x + 18} ${294 + (index % 2) * 8}v16M${x + 2} ${278 + (index % 2) * 8}h16v16`, '#fff6ea', 2)]),
      shadow(240, 322, 58, 7, '#5a2450', 0.4),
      person({ x: 222, y: 320, height: 136, woman: true, wear: 'gown', top: '#ffffff', bottom: '#ffffff', sleeves: 'none', hair: 'bun', hairColour: '#5a3018', skin: skins[0], left: 'easy', right: 'link', ...inLight(mood, 0.06), extra: [path('M-3 -89C-8 -76 -13 -40 -18 -6Q0 2 16 -6C12 -40 8 -76 3 -89z', '#ffffff', { opacity: 0.5 }), ellipse(0, -89, 3.4, 1.5, '#ffffff')] }),
      person({ x: 262, y: 320, height: 146, top: '#1e3a72', bottom: '#1e3a72', sleeves: 'long', left: 'link', right: 'down', skin: skins[2], ...inLight(mood, 0.15) }),
      flowers(176, 316, 130, 34, ['#ffffff', '#ffb3a6', '#ffd9cf'], 34, 4, 2.2),
      air(w, h, mood, 240, 186, 0.2),
    ]
  },
  'Religious-tours': (w, h) => {
    const mood = moods.golden
    return [
      sky(w, 260, mood), sun(240, 138, 40, mood, 7), streaks(w, 110, 60, mood.cloud, 3, 9, 0.55),
      layers(w, 220, 14, 3, '#5b93a0', mood.haze, 8),
      cypress(112, 272, 78, '#1f5a6a', mood.light), cypress(132, 274, 58, '#1f5a6a', mood.light), cypress(356, 272, 74, '#1f5a6a', mood.light), cypress(376, 274, 90, '#1f5a6a', mood.light),
      tower(168, 272, 22, 118, '#ffe6bd', '#0f8796', '#fff0c0'), tower(312, 272, 22, 118, '#ffe6bd', '#0f8796', '#fff0c0'),
      dome(240, 274, 122, '#ffe9c4', '#0f8796', '#fff0c0'),
      birds(300, 78, 6, '#0b3f66', 5, 4),
      meadow(w, 272, h, '#6f9a74', '#ffd98a', 3), path('M226 274H254C262 300 300 330 330 372H150C186 330 220 300 226 274z', down('#ffe9c4', '#e8b27c')),
      shadow(236, 336, 60, 7),
      anybody(4, { x: 204, y: 332, height: 84, woman: true, hair: 'hat', wear: 'dress', top: ink.cyan, bottom: ink.cyan, ...inLight(mood, 0.25), stance: 'walk' }),
      anybody(9, { x: 236, y: 336, height: 92, woman: false, top: '#fff1dc', bottom: '#d9b88c', wear: 'trousers', backpack: ink.orange, ...inLight(mood, 0.25), stance: 'walk' }),
      anybody(6, { x: 268, y: 332, height: 86, woman: true, top: ink.coral, wear: 'trousers', ...inLight(mood, 0.25), right: 'point' }),
      air(w, h, mood, 240, 138, 0.25),
    ]
  },
  'Multi-family': (w, h) => {
    const mood = moods.golden
    const people = { ...inLight(mood, 0.22) }
    return [
      sky(w, 250, mood), sun(366, 158, 22, mood, 9), cloud(110, 100, 190, '#ffecc8', 4, 0.7), cloud(300, 70, 130, '#ffe6bd', 6, 0.5),
      layers(w, 214, 12, 3, '#4f8f98', mood.haze, 18), tree(66, 282, 150, '#1f6a68', '#e8c86a', 3), tree(420, 284, 138, '#1f6a68', '#e8c86a', 6),
      villa(240, 274, 250, 128), bush(120, 280, 60, '#2a7a6a', '#f0cf74', 3), bush(362, 280, 64, '#2a7a6a', '#f0cf74', 5),
      meadow(w, 274, h, '#5fa077', '#ffe08a', 2),
      shadow(168, 326, 62, 6), shadow(314, 326, 62, 6),
      person({ ...people, x: 128, y: 324, height: 94, woman: true, top: ink.coral, bottom: ink.coral, wear: 'dress', hair: 'long', left: 'easy', right: 'link', skin: skins[0] }),
      person({ ...people, x: 152, y: 326, height: 60, child: true, top: ink.amber, bottom: '#2c4a7c', wear: 'shorts', left: [140, 150], right: [140, 150], skin: skins[0], hair: 'crop', hairColour: '#7b4526' }),
      person({ ...people, x: 177, y: 324, height: 102, top: '#fff1dc', bottom: '#2c4a7c', left: 'link', right: 'link', skin: skins[4] }),
      person({ ...people, x: 203, y: 327, height: 52, child: true, woman: true, top: ink.lagoon, bottom: ink.lagoon, wear: 'dress', hair: 'pony', skin: skins[4], left: [130, 160] }),
      person({ ...people, x: 284, y: 324, height: 102, top: ink.cyan, bottom: '#d9b88c', wear: 'shorts', left: 'wave', right: 'link', skin: skins[3], hair: 'crop' }),
      person({ ...people, x: 309, y: 327, height: 56, child: true, top: ink.orange, bottom: '#fff1dc', wear: 'shorts', left: [140, 150], right: [140, 150], skin: skins[3], hair: 'curly' }),
      person({ ...people, x: 334, y: 324, height: 95, woman: true, top: ink.amber, bottom: '#f1e3cc', wear: 'skirt', left: 'link', right: 'easy', skin: skins[2], hair: 'curly' }),
      air(w, h, mood, 366, 158, 0.2),
    ]
  },
  'Family-Reunion': (w, h) => {
    const mood = moods.dusk
    const guest = (seed, x, more) => anybody(seed, { x, y: 290, height: 96, seated: true, facing: true, ...inLight(mood, 0.14), left: [26, -30], right: [26, -30], ...more })
    const near = (seed, x, more) => [anybody(seed, { x, y: 404, height: 128, seated: true, ...inLight(mood, 0.16), left: [20, 60], right: [20, 60], ...more }), chair(x, 392, 62, '#5a3048')]
    return [
      sky(w, 250, mood), sun(240, 180, 24, mood, 9), streaks(w, 120, 50, mood.cloud, 8, 8, 0.5),
      layers(w, 206, 13, 3, '#5a4b86', mood.haze, 28), meadow(w, 250, h, '#3f6f72', '#ffc069', 3),
      tree(40, 306, 250, '#2a2f68', '#c0607a', 4), tree(444, 306, 240, '#2a2f68', '#c0607a', 8),
      lights(40, 120, 240, 86, 24, 10, 2.6), lights(240, 86, 440, 122, 24, 10, 2.6),
      guest(3, 142, { woman: false, top: ink.cyan, hair: 'short' }), guest(5, 190, { woman: true, top: ink.amber, hair: 'wavy' }), guest(8, 240, { height: 100, hairColour: '#e4e6ea', hair: 'short', woman: false, top: '#fff1dc', right: 'toast', holding: { right: glass() } }), guest(11, 290, { height: 93, hairColour: '#eceef1', hair: 'bun', woman: true, top: ink.coral }), guest(14, 338, { woman: false, hair: 'curly', top: '#1e4b95' }),
      shadow(240, 350, 170, 12), table(240, 356, 316, 102, '#fff3e0'),
      [120, 168, 216, 264, 312, 360].map((x, index) => [ellipse(x, 256, 13, 3.4, '#ffffff'), ellipse(x, 255.4, 8, 2, [ink.coral, ink.amber, '#8fbf8a'][index % 3])]),
      [144, 240, 336].map(x => [rect(x - 1.6, 240, 3.2, 14, '#fff6e4'), lamp(x, 238, 2.4)]), thing('red-apple', 192, 250, 10), thing('bread', 290, 249, 15), thing('grapes', 214, 249, 12), thing('shortcake', 264, 247, 16),
      near(21, 158, { woman: true, hair: 'pony', top: ink.lagoon }), near(25, 322, { woman: false, hair: 'short', top: ink.orange }), near(28, 240, { y: 392, height: 104, child: true, hair: 'crop', hairColour: '#7b4526', woman: false, top: ink.amber }),
      air(w, h, mood, 240, 170, 0.22),
    ]
  },
  'Family-adventure': (w, h) => {
    const mood = moods.morning
    const hikers = { ...inLight(mood, 0.18), stance: 'walk' }
    return [
      sky(w, 250, mood), sun(318, 112, 24, mood, 8), cloud(110, 92, 170, '#ffffff', 3, 0.75), birds(160, 60, 5, '#0b4a62', 4, 3),
      mountains(w, 250, 170, '#3f93ae', mood.haze, 9, { count: 5 }), mist(w, 236, 40, '#fff4d0', 0.7), mountains(w, 274, 76, '#1f7a8c', '#a5d3c0', 14, { count: 7, snow: false }),
      rect(0, 268, w, 30, '#2a8a86'), pines(-10, 292, 170, 62, '#145a66', '#ffe08a', 8, 3), pines(320, 292, 180, 66, '#145a66', '#ffe08a', 8, 6),
      meadow(w, 286, h, '#3f9278', '#ffe79a', 6), path('M250 290C300 300 210 316 190 372H300C300 330 330 306 262 290z', down('#ffeec4', '#e5b980'), { opacity: 0.9 }),
      shadow(238, 332, 86, 8),
      person({ ...hikers, x: 176, y: 328, height: 124, top: ink.orange, bottom: '#2c4a7c', backpack: '#0a6f86', hair: 'cap', left: [24, 40], right: 'link', skin: skins[1], holding: { left: stroke('M0 -4L-5 42', '#7a4a3a', 1.6) } }),
      person({ ...hikers, x: 216, y: 332, height: 78, child: true, top: ink.amber, bottom: '#394b63', wear: 'shorts', backpack: ink.coral, left: [130, 150], right: 'link', skin: skins[0], hair: 'short', hairColour: '#7b4526' }),
      person({ ...hikers, x: 252, y: 332, height: 70, child: true, woman: true, top: ink.lagoon, bottom: '#fff1dc', wear: 'shorts', backpack: ink.amber, left: 'link', right: [126, 150], skin: skins[0], hair: 'pony', hairColour: '#b9763a' }),
      person({ ...hikers, x: 294, y: 328, height: 116, woman: true, top: '#fff1dc', bottom: '#0b5874', backpack: ink.orange, left: 'link', right: 'point', skin: skins[4], hair: 'pony', hairColour: '#4a2a1e' }),
      air(w, h, mood, 318, 112, 0.2),
    ]
  },
  'Kid-friendly-vacation': (w, h) => {
    const mood = moods.golden
    const kids = { ...inLight(mood, 0.15), child: true, y: 330 }
    return [
      sky(w, 270, mood), sun(112, 176, 22, mood, 9), cloud(360, 92, 170, '#fff0d0', 3, 0.75), cloud(90, 76, 130, '#ffeccb', 9, 0.6),
      layers(w, 226, 12, 2, '#4f97a0', mood.haze, 28), wheel(262, 162, 98, '#1e5a8a', '#fff1cf'),
      [[96, ink.coral], [396, ink.cyan]].map(([x, colour]) => [
        path(`M${x - 52} 252L${x} 186L${x + 52} 252z`, down(mix(colour, '#ffffff', 0.3), colour)), path(`M${x - 17} 252L${x} 186L${x + 17} 252z`, '#fff3dc'),
        rect(x - 46, 250, 92, 36, down('#fff3dc', '#e9b98a')), rect(x - 15, 258, 30, 28, '#7a4a62', { rx: 14 }), stroke(`M${x} 186v-14`, '#fff3dc', 2), path(`M${x} 172l16 5l-16 5z`, ink.amber),
      ]),
      lights(50, 236, 430, 236, 16, 16, 2), meadow(w, 278, h, '#63a57c', '#ffe08a', 2),
      balloon(160, 196, 32, ink.coral, 84), balloon(322, 178, 34, ink.amber, 104), balloon(340, 200, 30, ink.lagoon, 84),
      shadow(240, 333, 100, 8),
      person({ ...kids, x: 176, height: 86, woman: true, hair: 'pony', hairColour: '#b9763a', top: ink.amber, bottom: ink.amber, wear: 'dress', left: [142, 166], right: 'link', skin: skins[0] }),
      person({ ...kids, x: 216, height: 96, top: ink.cyan, bottom: '#2c4a7c', wear: 'shorts', hair: 'curly', left: 'link', right: 'link', skin: skins[3], stance: 'step' }),
      person({ ...kids, x: 258, height: 80, woman: true, hair: 'bob', top: ink.coral, bottom: '#fff1dc', wear: 'skirt', left: 'link', right: 'cheer', skin: skins[4] }),
      person({ ...kids, x: 304, height: 90, hair: 'cap', top: ink.orange, bottom: '#fff1dc', wear: 'shorts', left: 'wave', right: [140, 164], skin: skins[1], stance: 'walk' }),
      air(w, h, mood, 112, 176, 0.2),
    ]
  },
  'Class-reunion': (w, h) => {
    const mood = moods.golden
    const mates = { ...inLight(mood, 0.22), y: 330 }
    const caps = [[150, 92, -20], [200, 62, 12], [262, 78, -8], [318, 58, 22], [352, 104, -14]]
    return [
      sky(w, 260, mood), sun(360, 168, 22, mood, 9), cloud(110, 110, 160, '#ffecc8', 5, 0.7),
      layers(w, 232, 10, 2, '#4f8f98', mood.haze, 14), tree(58, 290, 128, '#1f6a68', '#e8c86a', 3), tree(424, 290, 132, '#1f6a68', '#e8c86a', 9),
      rect(118, 190, 244, 90, down('#f0a878', '#b9695c')), path('M108 192L132 170H348L372 192z', '#5b4478'),
      times(8, index => rect(130 + index * 29, 206, 15, 24, index % 3 ? '#ffdf98' : '#fff0c8', { rx: 7 })), times(8, index => (index === 3 || index === 4 ? '' : rect(130 + index * 29, 244, 15, 26, '#ffdf98', { rx: 2 }))),
      rect(212, 132, 56, 148, down('#f7bb8a', '#c87864')), path('M204 134L240 92L276 134z', '#5b4478'), circle(240, 154, 14, '#fff6dc'), stroke('M240 154V145M240 154L247 158', ink.navy, 2),
      rect(226, 236, 28, 44, '#5a3a62', { rx: 14 }), [196, 180].map((y, index) => rect(226 + index * 0, y, 28, 4, '#fff0c8', { opacity: index * 0.4 })),
      meadow(w, 280, h, '#5fa077', '#ffe08a', 5),
      caps.map(([x, y, turn]) => thing('graduation-cap', x, y, 28, { turn })),
      shadow(240, 333, 130, 9),
      person({ ...mates, x: 150, height: 122, woman: true, top: ink.coral, bottom: ink.coral, wear: 'dress', hair: 'wavy', hairColour: '#7b4526', left: 'cheer', right: 'around', skin: skins[0] }),
      person({ ...mates, x: 190, height: 132, top: '#1e4b95', bottom: '#d9b88c', sleeves: 'long', left: 'around', right: 'around', skin: skins[3], hair: 'crop' }),
      person({ ...mates, x: 230, height: 120, woman: true, top: ink.amber, bottom: '#1e3560', hair: 'bob', left: 'around', right: 'around', skin: skins[4] }),
      person({ ...mates, x: 270, height: 134, top: '#fff1dc', bottom: '#394b63', left: 'around', right: 'around', skin: skins[1], hairColour: '#4a2a1e' }),
      person({ ...mates, x: 310, height: 122, woman: true, top: ink.cyan, bottom: '#f1e3cc', wear: 'skirt', hair: 'curly', left: 'around', right: 'around', skin: skins[2] }),
      person({ ...mates, x: 348, height: 130, top: ink.orange, bottom: '#2c4a7c', left: 'around', right: 'cheer', skin: skins[0], hairColour: '#b9763a' }),
      air(w, h, mood, 360, 168, 0.2),
    ]
  },
  'Pro-sports-vacation': (w, h) => {
    const mood = moods.dusk
    const stand = (top, bottom, tone, seed) => {
      const luck = chance(seed)
      return [
        path(`M-10 ${top + 22}Q240 ${top - 20} 490 ${top + 22}V${bottom + 18}Q240 ${bottom - 18} -10 ${bottom + 18}z`, down(mix(tone, '#ffffff', 0.08), tone)),
        times(300, () => {
          const x = luck.between(0, 480)
          const arc = ((x - 240) / 240) ** 2 * 20 - 12
          return circle(x, luck.between(top + 18, bottom + 8) + arc, luck.between(1.7, 2.6), luck.pick([ink.amber, ink.coral, '#fff1dc', ink.lagoon, '#fff1dc', ink.orange]), { opacity: luck.between(0.45, 0.95) })
        }),
      ]
    }
    const mast = x => [stroke(`M${x} 140V40`, '#2a2f66', 4), rect(x - 22, 26, 44, 20, '#2a2f66', { rx: 3 }), times(8, index => lamp(x - 16 + (index % 4) * 10.6, 31 + Math.floor(index / 4) * 9, 3, '#fff0c0', 0.5))]
    return [
      sky(w, 220, mood), stars(w, 60, 3, 20), streaks(w, 100, 30, mood.cloud, 5, 8, 0.5), mast(92), mast(388),
      stand(112, 158, '#3a3f80', 3), path('M-10 172Q240 136 490 172V180Q240 144 -10 180z', ink.cyan), stand(160, 206, '#2a2f6c', 8),
      path('M-10 226Q240 184 490 226V372H-10z', down('#58b07a', '#1f7a68')),
      times(5, index => path(`M${20 + index * 96} 208L${-60 + index * 132} 372h66L${68 + index * 96} 208z`, '#ffffff', { opacity: 0.08 })),
      ellipse(240, 262, 62, 19, 'none', { stroke: '#ffffff', 'stroke-width': 2.4, opacity: 0.75 }), stroke('M0 262H480', '#ffffff', 2.4, { opacity: 0.75 }),
      beam(92, 44, -34, 230, 44, '#fff0c0', 0.36), beam(388, 44, 34, 230, 44, '#fff0c0', 0.36),
      ellipse(240, 262, 8, 2.4, '#04122e', { opacity: 0.3 }), thing('soccer-ball', 240, 254, 17),
      confetti(100, 60, 280, 130, 40, 6, 3.4),
      rect(0, 334, w, 40, down('#232a66', '#0d1440')), rect(0, 326, w, 5, '#fff1dc'), times(13, index => rect(index * 40 + 6, 330, 3, 44, '#fff1dc', { opacity: 0.7 })),
      [150, 196, 244, 290, 336].map((x, index) => anybody(index + 42, { x, y: 412 + (index % 2) * 5, height: 128, top: index % 2 ? ink.orange : ink.cyan, bottom: '#2c4a7c', wear: 'trousers', sleeves: 'short', left: index % 2 ? 'cheer' : 'around', right: index % 2 ? 'cheer' : 'wave', ...inLight(mood, 0.25) })),
      air(w, h, mood, 240, 150, 0.16),
    ]
  },
  'Music-and-concerts': (w, h) => {
    const mood = moods.night
    return [
      rect(0, 0, w, h, down('#0a1a4a', '#2a2a72', '#8a3f78', '#f08050')), stars(w, 70, 5, 30),
      path('M70 250V66Q240 26 410 66V250z', down('#141a4c', '#3a2a70')), stroke('M70 250V66Q240 26 410 66V250', '#3f4a9a', 6),
      times(8, index => lamp(92 + index * 42, 62 - Math.sin(((index + 0.5) / 8) * Math.PI) * 16, 3.4, index % 2 ? '#ffb84e' : '#69ceda', 0.7)),
      circle(240, 168, 128, glow([0, '#ffcf70', 0.85], [0.35, '#ff8a4c', 0.4], [1, '#ff5f55', 0])),
      [[-30, '#69ceda'], [-14, '#ffb84e'], [0, '#fff1c0'], [14, '#ff7d66'], [30, '#69ceda']].map(([angle, colour], index) => beam(126 + index * 57, 52, angle, 240, 34, colour, 0.55)),
      rect(70, 226, 340, 26, down('#4a2a6a', '#1a1440')), [92, 364].map(x => [rect(x - 14, 164, 38, 64, '#10123a', { rx: 3 }), circle(x + 5, 182, 10, '#2f3575'), circle(x + 5, 208, 13, '#2f3575'), circle(x + 5, 208, 5, '#5a64b0')]),
      person({ x: 186, y: 230, height: 74, top: ink.cyan, bottom: '#1c2346', left: [40, 92], right: [50, -60], dusk: '#1a1450', dim: 0.4, light: [0, -1.2, '#ffe0a0', 1, 0.3] }), thing('guitar', 190, 190, 34, { turn: 8 }),
      person({ x: 240, y: 230, height: 80, woman: true, wear: 'dress', top: ink.coral, bottom: ink.coral, left: 'hip', right: 'cheer', hair: 'wavy', dusk: '#3a1450', dim: 0.2, light: [0, -1.2, '#ffe0a0', 1, 0.3] }),
      thing('drum', 296, 212, 36), person({ x: 296, y: 222, height: 66, seated: true, top: ink.amber, left: [60, 130], right: [60, 130], dusk: '#1a1450', dim: 0.4, light: [0, -1.2, '#ffe0a0', 1, 0.3] }),
      rect(0, 250, w, 112, down('#6a2f72', '#1a1446', '#0a0e30')), circle(240, 262, 150, glow([0, '#ffb065', 0.4], [1, '#ffb065', 0])),
      crowd(w, 352, 98, '#2c1a5c', [0, -1.1, '#ffc08a', 0.95, 0.4], 31, 15, 0.5, 0.7), crowd(w, 410, 132, '#121244', [0, -1.1, '#ff9f74', 0.95, 0.4], 61, 11, 0.6, 0.86),
      air(w, h, mood, 240, 150, 0.14),
    ]
  },
  Theatre: (w, h) => {
    const drape = (from, to, side) => times(7, index => {
      const t = index / 7
      const x = from + (to - from) * t
      const width = (to - from) / 7
      const sway = side * 26 * Math.sin(t * 2.2)
      return path(`M${x} 0H${x + width}Q${x + width + sway} 170 ${x + width - side * 10 * t} 292H${x - side * 10 * t}Q${x + sway} 170 ${x} 0z`, down(index % 2 ? '#d9482c' : '#f26a30', index % 2 ? '#7a1f3e' : '#a52f3c'))
    })
    return [
      rect(0, 0, w, h, down('#0c1f55', '#14468a', '#0f7f96')), circle(240, 178, 170, glow([0, '#ffe9a8', 0.95], [0.4, '#ffc46b', 0.45], [1, '#ff9a4c', 0])),
      moon(292, 84, 18), street(132, 262, 216, 92, 4, { shade: '#1a2f78', dim: 0.5, count: 7, share: 0.7 }),
      path('M90 262Q240 248 390 262V300H90z', down('#ffcf8a', '#b5654a')), beam(240, -20, 0, 300, 90, '#fff1c4', 0.5),
      shadow(240, 284, 50, 6), person({ x: 216, y: 280, height: 108, woman: true, wear: 'gown', top: ink.amber, bottom: ink.amber, sleeves: 'none', hair: 'bun', hairColour: '#7b4526', left: 'out', right: 'link', skin: skins[0], light: [0, -1.2, '#fff3cf', 0.9, 0.3] }),
      person({ x: 258, y: 280, height: 116, top: '#1e3a72', bottom: '#1c2346', sleeves: 'long', left: 'link', right: 'wave', skin: skins[2], light: [0, -1.2, '#fff3cf', 0.9, 0.3] }),
      drape(-6, 104, 1), drape(486, 376, -1),
      path('M0 0H480V40Q440 70 400 44Q360 76 320 46Q280 78 240 48Q200 78 160 46Q120 76 80 44Q40 70 0 40z', down('#f26a30', '#8a2440')), stroke('M0 40Q40 70 80 44Q120 76 160 46Q200 78 240 48Q280 78 320 46Q360 76 400 44Q440 70 480 40', '#ffce73', 3.4),
      rect(0, 292, w, 80, down('#5a1f44', '#1a0f3a')), times(13, index => lamp(20 + index * 36.6, 293, 2.6, '#ffce73', 0.6)),
      times(9, index => {
        const x = 28 + index * 53
        return [path(`M${x - 21} 372V338Q${x - 21} 322 ${x} 322T${x + 21} 338V372z`, '#8a2440'), circle(x, 322, 11.5, ['#2b1b2e', '#4a2a3e', '#5a3444'][index % 3]), path(`M${x - 18} 372Q${x - 16} 338 ${x} 336Q${x + 16} 338 ${x + 18} 372z`, ['#1e3a72', '#0f7f96', '#6a2f5a'][index % 3])]
      }),
      air(w, h, moods.night, 240, 170, 0.1),
    ]
  },
  'Romantic-getaway': (w, h) => {
    const mood = moods.dusk
    return [
      sky(w, 220, mood), stars(w, 80, 6, 28), sun(240, 190, 30, mood, 8), streaks(w, 120, 40, mood.cloud, 6, 9, 0.6),
      layers(w, 200, 8, 2, '#5a4b86', mood.haze, 34), sea(w, 212, h, mood, { sunX: 240, colour: '#12256a' }),
      [[74, 222, 66], [136, 217, 46], [414, 224, 70], [352, 217, 46]].map(([x, y, size]) => bungalow(x, y, size, '#8a5a62', '#3a2a5a')),
      palm(22, 384, 296, '#1a1c4c', '#7a4a78', 3, 0.12),
      path('M204 292H276L316 372H164z', down('#c98a72', '#5a3a5c')), times(6, index => stroke(`M${200 - index * 7} ${300 + index * 13}H${280 + index * 7}`, '#3a2048', 1.6, { opacity: 0.55 })),
      [[204, 292], [276, 292]].map(([x, y]) => [rect(x - 2.5, y - 18, 5, 24, '#4a2a4c'), lamp(x, y - 20, 3)]),
      shadow(240, 312, 42, 6),
      person({ x: 222, y: 346, height: 122, woman: true, seated: true, top: '#fff1dc', bottom: '#fff1dc', sleeves: 'none', hair: 'wavy', hairColour: '#4a2a1e', left: [18, 20], right: [24, 4], turned: 9, skin: skins[0], ...inLight(mood, 0.2) }),
      person({ x: 256, y: 346, height: 130, seated: true, top: ink.cyan, bottom: '#1e3560', left: 'around', right: [18, 20], turned: -7, skin: skins[2], ...inLight(mood, 0.25) }),
      air(w, h, mood, 240, 190, 0.22),
    ]
  },
  'Romantic-Anniversary': (w, h) => {
    const mood = moods.night
    return [
      sky(w, 250, mood), stars(w, 130, 9, 50), moon(330, 70, 19),
      hills(w, 214, 40, '#1a4a82', mood.haze, 5), times(70, index => { const luck = chance(index + 3); const x = luck.between(0, 480); return lamp(x, 214 + luck.between(-8, 22), luck.between(0.8, 1.5), '#ffc46b', 0.5) }),
      sea(w, 236, 300, mood, { sunX: 330, colour: '#0a2050', glare: 0.6 }),
      rect(0, 276, w, 90, down('#6a4468', '#241c4c')), times(17, index => path(`M${index * 30 - 3} 276v-30q4 -8 8 0v30z`, '#e8c9b4', { opacity: 0.85 })), rect(0, 240, w, 7, '#f7ddc4'), rect(0, 274, w, 6, '#f7ddc4'),
      lights(-10, 40, 240, 66, 24, 11, 2.6), lights(240, 66, 490, 40, 24, 11, 2.6),
      circle(240, 244, 120, glow([0, '#ffb95a', 0.6], [0.5, '#ff9a4c', 0.18], [1, '#ff9a4c', 0])),
      shadow(240, 346, 120, 9),
      person({ x: 166, y: 348, height: 150, woman: true, seated: true, wear: 'dress', top: ink.coral, bottom: ink.coral, sleeves: 'none', hair: 'bun', hairColour: '#4a2a1e', skin: skins[0], left: [16, 22], right: [44, 112], holding: { right: glass('#c9374c') }, turned: 6, dusk: mood.figure, dim: 0.2, light: [1.3, -0.4, '#ffd27a', 0.95, 0.4] }),
      person({ x: 314, y: 348, height: 156, seated: true, top: '#fff1dc', bottom: '#1e3560', sleeves: 'long', skin: skins[3], hair: 'crop', left: [44, 112], right: [16, 22], holding: { left: glass('#c9374c') }, turned: -6, dusk: mood.figure, dim: 0.25, light: [-1.3, -0.4, '#ffd27a', 0.95, 0.4] }),
      chair(166, 356, 84, '#3a2450'), chair(314, 356, 84, '#3a2450'), table(240, 352, 118, 74, '#fff3e0'), rect(236, 250, 8, 27, '#fffaf0'), path('M240 236q7 9 0 14q-7 -5 0 -14z', '#ffd45a'), lamp(240, 244, 3, '#ffce73', 1), thing('rose', 214, 264, 30, { turn: -12 }), thing('wrapped-gift', 268, 266, 22),
      air(w, h, mood, 240, 230, 0.14),
    ]
  },
  'Class-trip': (w, h) => {
    const mood = moods.day
    const pupils = { ...inLight(mood, 0.1), child: true, y: 336 }
    return [
      sky(w, 240, mood), sun(386, 82, 22, mood, 7), cloud(120, 96, 190, '#ffffff', 3, 0.9), cloud(300, 70, 130, '#ffffff', 6, 0.7), birds(210, 52, 5, '#0b5874', 3, 4),
      layers(w, 196, 16, 3, '#3f9f86', mood.haze, 12), tree(54, 262, 96, '#1f7a66', '#ffe79a', 4), tree(436, 262, 104, '#1f7a66', '#ffe79a', 7),
      rect(0, 250, w, 120, down('#8fb0b8', '#5f8296')), stroke('M0 304H480', '#ffffff', 3, { 'stroke-dasharray': '24 20', opacity: 0.7 }),
      bus(236, 290, 318, ink.amber),
      shadow(240, 338, 120, 7),
      person({ ...pupils, x: 152, height: 84, woman: true, hair: 'pony', hairColour: '#b9763a', top: '#fff1dc', bottom: ink.coral, wear: 'skirt', backpack: ink.cyan, right: 'link', left: 'wave', skin: skins[0] }),
      person({ ...pupils, x: 192, height: 90, hair: 'curly', top: ink.cyan, bottom: '#2c4a7c', wear: 'shorts', backpack: ink.orange, skin: skins[3], stance: 'walk' }),
      person({ ...pupils, x: 232, height: 82, woman: true, hair: 'bob', top: ink.coral, bottom: '#1e3560', wear: 'trousers', backpack: ink.amber, skin: skins[4] }),
      person({ ...pupils, x: 272, height: 92, hair: 'cap', top: ink.lagoon, bottom: '#d9b88c', wear: 'shorts', backpack: '#1e4b95', skin: skins[1], stance: 'walk', right: 'wave' }),
      person({ ...pupils, x: 320, height: 126, child: false, woman: true, hair: 'bun', top: '#1e4b95', bottom: '#f1e3cc', wear: 'skirt', skin: skins[2], left: 'out', right: 'easy' }),
      air(w, h, mood, 386, 82, 0.16),
    ]
  },
  'Welness-retreat': (w, h) => {
    const mood = moods.morning
    const pad = (x, y, r) => path(`M${x} ${y}L${x + r * 0.97} ${y - r * 0.07}A${r} ${r * 0.28} 0 1 0 ${x + r * 0.8} ${y + r * 0.17}z`, down('#6fc4a2', '#1f7f7a'))
    const bloom = (x, y, s) => [[-0.9, -0.5], [0.9, -0.5], [-0.5, -0.85], [0.5, -0.85], [0, -1]].map(([dx, dy]) => path(`M${x} ${y}Q${x + dx * s * 0.9 - s * 0.25} ${y + dy * s * 0.5} ${x + dx * s} ${y + dy * s}Q${x + dx * s * 0.3 + s * 0.25} ${y + dy * s * 0.6} ${x} ${y}z`, down('#fff3ee', '#ff9f94')))
    return [
      sky(w, 230, mood), sun(240, 138, 44, mood, 6), streaks(w, 90, 40, '#fffaf0', 8, 8, 0.6),
      mountains(w, 220, 110, '#6fb9bd', mood.haze, 21, { count: 5, snow: false }), mist(w, 200, 50, '#fff8e0', 0.8), layers(w, 204, 9, 2, '#3f9a98', mood.haze, 9), pines(0, 224, 130, 34, '#1f7478', mood.light, 8, 4), pines(352, 224, 130, 34, '#1f7478', mood.light, 8, 8),
      sea(w, 222, h, mood, { sunX: 240, colour: '#1a8591', glare: 0.8 }),
      path('M134 302H346L378 322H102z', down('#f3cf9f', '#c98f62')), path('M102 322H378V334H102z', '#8f5a48'), times(8, index => stroke(`M${140 + index * 27} 302L${112 + index * 36.5} 322`, '#a86f50', 1.2, { opacity: 0.6 })),
      ellipse(240, 344, 130, 8, '#0c4a5a', { opacity: 0.35, filter: blur(6, 3) }),
      shadow(240, 312, 56, 7), lotus(240, 312, 132, { skin: skins[1], top: '#fff6e8', bottom: '#0f8796', hairColour: '#4a2a1e', light: [0, -1.2, '#fff3c4', 1, 0.4] }),
      [148, 334].map(x => [rect(x - 4, 296, 8, 13, '#fffaf0', { rx: 2 }), lamp(x, 293, 2.4)]),
      pad(70, 318, 30), pad(120, 350, 34), pad(400, 326, 34), pad(356, 352, 28), bloom(72, 314, 15), bloom(402, 320, 18), bloom(352, 348, 12),
      overhang(-8, -8, 120, '#2a8a82', '#b8e0b0', 4, 1), overhang(488, -8, 110, '#2a8a82', '#b8e0b0', 9, -1),
      air(w, h, mood, 240, 138, 0.2),
    ]
  },
  'Outdoor-adventure': (w, h) => {
    const mood = moods.night
    return [
      sky(w, 240, mood), stars(w, 150, 14, 90), moon(126, 68, 15),
      mountains(w, 236, 168, '#1f5f96', '#6fa8b0', 25, { count: 5, light: '#9fd6e4' }), mountains(w, 242, 66, '#134a7a', '#4f90a0', 30, { count: 8, snow: false, light: '#7fc4d8' }),
      sea(w, 238, 300, mood, { sunX: 126, colour: '#0c3a6c', glare: 0.5 }), pines(-14, 286, 160, 100, '#0c3350', '#3f93a0', 6, 7), pines(340, 286, 160, 108, '#0c3350', '#3f93a0', 6, 12),
      meadow(w, 280, h, '#1a4f5c', '#ffb65a', 6),
      tent(176, 316, 128, ink.orange),
      person({ x: 366, y: 366, height: 100, seated: true, facing: true, top: ink.cyan, bottom: '#2c4a7c', left: [30, 70], right: [24, -20], skin: skins[1], hair: 'short', hairColour: '#7b4526', dusk: mood.figure, dim: 0.35, light: [-1.4, -0.2, '#ffb65a', 1, 0.4] }),
      person({ x: 274, y: 368, height: 94, seated: true, facing: true, woman: true, top: ink.amber, bottom: '#1e5a8a', left: [24, -20], right: [34, 76], skin: skins[0], hair: 'long', hairColour: '#4a2a1e', dusk: mood.figure, dim: 0.35, light: [1.4, -0.2, '#ffb65a', 1, 0.4] }),
      campfire(320, 338, 20), air(w, h, mood, 290, 280, 0.16),
    ]
  },
  'Culture-trips': (w, h) => {
    const mood = moods.golden
    return [
      sky(w, 220, mood), sun(126, 158, 24, mood, 8), cloud(330, 80, 180, '#ffecc8', 7, 0.7), birds(180, 66, 6, '#0b3f66', 4, 3),
      layers(w, 196, 10, 2, '#5b93a0', mood.haze, 41), tower(352, 214, 19, 112, '#f7c48f', '#b9563c', '#ffe3ad'), dome(268, 216, 92, '#ffe0b4', '#c65a38', '#ffe3ad'),
      street(-10, 236, 500, 62, 6, { count: 14, shade: '#6a4478', dim: 0.1 }),
      sea(w, 236, 330, mood, { sunX: 126, colour: '#0f5f86' }), bridge(-10, 272, 500, 52, '#d99a6a', 4),
      sailboat(96, 296, 30, '#fff3d8', '#3a2f66'),
      path('M0 312Q240 292 480 312V372H0z', down('#f7d3a0', '#b57a66')), times(9, index => rect(14 + index * 56, 290, 5, 22, '#4a3562')), rect(0, 288, w, 4, '#4a3562'),
      shadow(240, 344, 90, 8),
      person({ x: 192, y: 342, height: 124, woman: true, wear: 'dress', top: ink.cyan, bottom: ink.cyan, sleeves: 'none', hair: 'hat', hairColour: '#7b4526', left: 'hip', right: 'easy', skin: skins[0], ...inLight(mood, 0.18) }),
      person({ x: 238, y: 344, height: 134, top: '#fff1dc', bottom: '#2c4a7c', left: 'easy', right: 'point', backpack: ink.orange, skin: skins[2], ...inLight(mood, 0.18) }),
      person({ x: 286, y: 342, height: 122, woman: true, top: ink.coral, bottom: '#f1e3cc', hair: 'bob', left: 'easy', right: [30, 140], holding: { right: thing('camera', 1, -3, 12) }, skin: skins[4], ...inLight(mood, 0.18) }),
      air(w, h, mood, 126, 158, 0.2),
    ]
  },
  'Spring-break-party': (w, h) => {
    const mood = moods.day
    const party = { ...inLight(mood, 0.06), y: 326 }
    return [
      sky(w, 210, mood), sun(318, 84, 26, mood, 7), cloud(96, 116, 150, '#ffffff', 4, 0.9), cloud(398, 104, 150, '#ffffff', 9, 0.8),
      layers(w, 186, 7, 2, '#3f9fa0', mood.haze, 51), sea(w, 198, 300, mood, { sunX: 318, colour: '#0a93a8', glare: 0.7 }),
      sailboat(120, 212, 26, '#ffffff', ink.orange), beach(w, 254, h, '#ffd9a0', { seed: 7, tilt: 10 }),
      palm(44, 336, 250, '#0f5f6c', '#5fc0a0', 4, 0.14), palm(444, 336, 226, '#0f5f6c', '#5fc0a0', 9, -0.12),
      [[108, ink.coral, 8], [124, ink.amber, 14]].map(([x, colour, turn]) => shapeBoard(x, 324, 86, colour, turn)), parasol(368, 330, 108, ink.orange),
      shadow(240, 330, 100, 7, '#8a5a3a', 0.4),
      person({ ...party, x: 172, height: 124, woman: true, wear: 'shorts', top: ink.amber, bottom: '#1e6a9a', sleeves: 'none', hair: 'wavy', hairColour: '#b9763a', left: 'wave', right: 'cheer', skin: skins[0], stance: 'step' }),
      person({ ...party, x: 220, height: 132, wear: 'shorts', top: '#ffffff', bottom: ink.orange, left: 'cheer', right: 'toast', holding: { right: thing('tropical-drink', 0, -7, 15) }, skin: skins[3], hair: 'crop', stance: 'wide' }),
      person({ ...party, x: 268, height: 122, woman: true, wear: 'skirt', top: ink.coral, bottom: '#fff1dc', sleeves: 'none', hair: 'pony', left: 'toast', right: 'cheer', holding: { left: thing('tropical-drink', 0, -7, 15) }, skin: skins[4], stance: 'lean' }),
      person({ ...party, x: 314, height: 130, wear: 'shorts', top: ink.cyan, bottom: ink.amber, left: 'cheer', right: 'wave', skin: skins[1], hair: 'curly', hairColour: '#7b4526', stance: 'step' }),
      confetti(120, 100, 240, 90, 22, 9, 3.4), beachBall(238, 138, 17),
      air(w, h, mood, 318, 84, 0.14),
    ]
  },
}

const shapeBoard = (x, y, height, colour, turn) => [
  path(`M${x} ${y - height}C${x + 15} ${y - height * 0.7} ${x + 14} ${y - height * 0.2} ${x} ${y}C${x - 14} ${y - height * 0.2} ${x - 15} ${y - height * 0.7} ${x} ${y - height}z`, down(mix(colour, '#ffffff', 0.4), colour), { transform: `rotate(${turn} ${x} ${y})` }),
  stroke(`M${x} ${y - height * 0.96}V${y - 4}`, '#ffffff', 2.4, { transform: `rotate(${turn} ${x} ${y})`, opacity: 0.9 }),
]

const beachBall = (x, y, r) => [
  circle(x, y, r, '#ffffff'), path(`M${x} ${y - r}Q${x - r * 1.1} ${y} ${x} ${y + r}Q${x - r * 0.2} ${y} ${x} ${y - r}z`, ink.orange), path(`M${x} ${y - r}Q${x + r * 0.5} ${y} ${x} ${y + r}Q${x + r * 1.3} ${y} ${x} ${y - r}z`, ink.cyan),
  circle(x, y, r, glow([0, '#ffffff', 0.2], [0.6, '#ffffff', 0], [1, '#10204a', 0.35])),
]

export const pictures = Object.entries(scenes).map(([name, draw]) => ({ name, size: [480, 360], scale: 1.6, quality: 76, draw }))
