import { bridge, dome, skyline, street, tower, villa, wheel } from '../../vocabulary/buildings.mjs'
import { beach, flowers, hills, layers, meadow, mist, mountains, sea } from '../../vocabulary/land.mjs'
import { down, ellipse, ink, mix, path, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { cypress, palm, pines } from '../../vocabulary/plants.mjs'
import { airship, balloon, lights, lounger, parasol, sailboat, table, thing } from '../../vocabulary/things.mjs'
import { h, heaven, w } from './frame.mjs'

export const kayaks = (mood, luck) =>
  [
    [150, ink.orange],
    [300, ink.amber],
  ].map(([x, colour], index) => [
    anybody(index + luck.whole(1, 50), {
      x,
      y: 342,
      height: 94,
      seated: true,
      top: colour,
      left: [60, 60],
      right: [70, 50],
      dusk: mood.figure,
      dim: 0.15,
      light: [1, -0.9, mood.light, 0.9, 0.3],
    }),
    stroke(`M${x - 44} 322L${x + 44} 286`, '#fff1dc', 3),
    path(
      `M${x - 62} 304Q${x} 320 ${x + 62} 304Q${x + 38} 326 ${x} 326T${x - 62} 304z`,
      down(mix(colour, '#ffffff', 0.3), colour),
    ),
    ellipse(x, 328, 54, 3, '#ffffff', { opacity: 0.4 }),
  ])

export const places = [
  (mood, luck) => [
    heaven(mood, luck),
    layers(w, 190, 10, 3, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)),
    sea(w, 214, h, mood, { sunX: 250 }),
    beach(w, 290, h, mix('#ffd9a0', mood.shade, 0.08), {
      seed: luck.whole(1, 20),
      tilt: luck.between(-40, 40),
    }),
    palm(60, 352, luck.between(190, 250), mix('#0f5f6c', mood.shade, 0.4), '#4fb09a', luck.whole(1, 30), 0.14),
    parasol(320, 338, 70, ink.orange),
    lounger(360, 340, 46),
    sailboat(300, 238, 36, '#fffaf0', mood.shade),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    skyline(w, 254, 150, mix(mood.shade, mood.haze, 0.5), mood.light, luck.whole(1, 50), { count: 16 }),
    skyline(w, 262, 110, mix(mood.shade, mood.haze, 0.16), mood.light, luck.whole(1, 50), {
      count: 11,
      share: 0.6,
    }),
    sea(w, 260, h, mood, { sunX: 240 }),
    bridge(-20, 292, 520, 40, mix('#d9754c', mood.shade, 0.3), 5),
    sailboat(130, 316, 34, '#fffaf0', mood.shade),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    layers(w, 190, 12, 2, mix(mood.shade, mood.haze, 0.4), mood.haze, luck.whole(1, 50)),
    tower(luck.between(100, 160), 232, 22, 116, '#f7c48f', '#b9563c', mood.light),
    dome(300, 234, 108, '#ffe0b4', luck.pick(['#c65a38', '#0f8796', '#3f6f9a']), mood.light),
    street(-10, 262, 500, 70, luck.whole(1, 70), { count: 11, shade: mood.shade, dim: 0.12 }),
    sea(w, 260, h, mood, { sunX: 180 }),
    bridge(-10, 300, 500, 46, mix('#d99a6a', mood.shade, 0.15), 4),
    [120, 330].map((x, index) => [
      path(`M${x - 30} 326Q${x} 342 ${x + 34} 322Q${x + 20} 346 ${x - 8} 346T${x - 30} 326z`, mood.shade),
      anybody(index + 4, { x, y: 346, height: 48, seated: true }),
    ]),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    mountains(w, 240, luck.between(140, 180), mix('#3f93ae', mood.shade, 0.25), mood.haze, luck.whole(1, 70)),
    mist(w, 226, 40, mood.light, 0.5),
    pines(-10, 256, 500, 44, mix('#145a66', mood.shade, 0.2), mood.light, 20, luck.whole(1, 50)),
    sea(w, 252, 330, mood, { sunX: 240, colour: mix('#0a6f86', mood.shade, 0.4) }),
    meadow(w, 318, h, mix('#3f9278', mood.shade, 0.2), mood.light, 4),
    anybody(luck.whole(1, 80), {
      x: 176,
      y: 346,
      height: 92,
      backpack: ink.orange,
      stance: 'walk',
      dusk: mood.figure,
      dim: 0.2,
      light: [1, -0.9, mood.light, 0.9, 0.3],
    }),
    anybody(luck.whole(1, 80), {
      x: 210,
      y: 348,
      height: 86,
      backpack: ink.cyan,
      right: 'point',
      dusk: mood.figure,
      dim: 0.2,
      light: [1, -0.9, mood.light, 0.9, 0.3],
    }),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    layers(w, 226, 18, 4, mix('#c9754c', mood.shade, 0.25), mood.haze, luck.whole(1, 50), {
      rough: 0.5,
      bottom: h + 10,
    }),
    [
      [130, 130, 76, [ink.orange, ink.amber]],
      [290, 96, 96, [ink.cyan, '#fff1dc']],
      [400, 170, 48, [ink.coral, '#fff1dc']],
      [214, 196, 38, ['#1e4b95', ink.amber]],
    ].map(([x, y, size, colours]) =>
      airship(x + luck.between(-20, 20), y + luck.between(-12, 12), size, colours, mood.light),
    ),
    flowers(0, 320, w, 40, [ink.amber, '#ffffff', ink.coral], 60, 4, 2.4),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    layers(w, 214, 14, 3, mix('#3f8f78', mood.shade, 0.3), mood.haze, luck.whole(1, 50)),
    wheel(300, 180, 92, '#1e5a8a', '#fff1cf'),
    street(-10, 284, 230, 66, luck.whole(1, 60), { count: 5, shade: mood.shade, dim: 0.15 }),
    lights(-10, 226, 490, 226, 20, 20, 2),
    meadow(w, 282, h, mix('#5fa077', mood.shade, 0.2), mood.light, 4),
    balloon(180, 238, 24, ink.coral, 66),
    [3, 8, 14].map((who, index) =>
      anybody(who + luck.whole(1, 30), {
        x: 172 + index * 34,
        y: 342,
        height: 82,
        dusk: mood.figure,
        dim: 0.2,
        light: [1, -0.9, mood.light, 0.9, 0.3],
      }),
    ),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    mountains(w, 246, 120, mix('#3f93ae', mood.shade, 0.35), mood.haze, luck.whole(1, 70)),
    hills(w, 250, 30, mix('#2a7a6a', mood.shade, 0.3), mood.haze, luck.whole(1, 50)),
    sea(w, 262, h, mood, { sunX: 240, colour: mix('#0a93a8', mood.shade, 0.4) }),
    kayaks(mood, luck),
  ],
  (mood, luck) => [
    heaven(mood, luck),
    layers(w, 206, 20, 4, mix('#3f8f5f', mood.shade, 0.2), mood.haze, luck.whole(1, 50), { bottom: h + 10 }),
    times(9, row =>
      stroke(`M${-60 + row * 66} 372Q${60 + row * 44} 310 ${130 + row * 26} 286`, '#1f6a5a', 7, {
        opacity: 0.5,
      }),
    ),
    cypress(80, 282, 90, '#1f5a5a', mood.light),
    cypress(102, 284, 70, '#1f5a5a', mood.light),
    villa(330, 270, 130, 66, { shade: mood.shade }),
    table(170, 344, 130, 44, '#fff6e8'),
    thing('wine-glass', 146, 286, 28),
    thing('grapes', 178, 292, 24),
    thing('cheese-wedge', 206, 294, 22),
  ],
]
