// Hotels in towns: in old ones of the north and the south, and in the small ones of newer countries.
import { bridge, dome, street } from '../../vocabulary/buildings.mjs'
import { flowers, layers, meadow } from '../../vocabulary/land.mjs'
import {
  blur,
  chance,
  circle,
  down,
  ellipse,
  group,
  ink,
  mix,
  path,
  rect,
  stroke,
  times,
} from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { bush, cypress, tree } from '../../vocabulary/plants.mjs'
import { car, lamp, lights, parasol } from '../../vocabulary/things.mjs'
import { arch, atHour, awake, cobbles, glassOf, pool, receding, sunlit, warm } from './facades.mjs'
import { h, halo, w } from './frame.mjs'

/**
 * Foliage takes its colour from here, so pines, bushes and most trees follow the same mood. The
 * result is a plain colour, not a gradient, because callers pass it on to mix and down.
 */
const green = mood => mix('#2a7a6a', mood.shade, 0.3)

// The pines of the south carry their crown like a parasol.
const parasolPine = (x, y, height, mood, seed) => {
  // The fifteen clump sizes draw on a generator of the tree's own. The calling scene spends a
  // single draw on the seed, so changing the number of clumps leaves the rest of that scene as it
  // was.
  const luck = chance(seed)
  return [
    stroke(
      `M${x} ${y}Q${x + height * 0.03} ${y - height * 0.5} ${x - height * 0.02} ${y - height * 0.8}M${x + height * 0.01} ${y - height * 0.55}L${x + height * 0.14} ${y - height * 0.78}M${x + height * 0.01} ${y - height * 0.6}L${x - height * 0.16} ${y - height * 0.8}`,
      mix('#7a4a3a', mood.shade, 0.3),
      height * 0.034,
    ),
    times(15, index => {
      // Runs from -0.467 to 0.467 with clump 7 at 0, so the crown is even about the trunk. The
      // cosine then makes the middle larger and higher: at height 176 the radius is about 25.5 in
      // the middle and 15.3 at the ends, before luck varies it by up to 15 per cent, which gives
      // the flat dome.
      const place = (index + 0.5) / 15 - 0.5
      const r = height * (0.075 + 0.07 * Math.cos(place * 3)) * luck.between(0.85, 1.15)
      return ellipse(
        x + place * height * 0.72,
        y - height * (0.82 + 0.05 * Math.cos(place * 3)),
        r * 1.15,
        r * 0.72,
        down(mix(green(mood), mood.light, 0.34), green(mood)),
      )
    }),
  ]
}

/**
 * Every entry takes a mood and a generator and returns a nested list of shapes, painted from first
 * to last, so whatever stands nearer must come later in the list. Draws from luck are taken in the
 * order the code runs: moving, adding or dropping one changes the picks that follow it, even if
 * the shape itself looks unrelated.
 */
export const towns = {
  // A slate roof over the quay, beside an old bridge.
  quay: (mood, luck) => {
    // Stone and slate stay plain colours because lighter trims are mixed from them further down;
    // sunlit and down turn them into fills only where a surface is painted.
    const stone = atHour(luck.pick(['#f3e2c6', '#f0cfae', '#e6dcd6']), mood)
    // Picked apart from the stone, so any of the three walls can meet any of the three roofs.
    const slate = atHour(luck.pick(['#5f7f94', '#6a6f8a', '#557a78']), mood)
    // Held in a constant because the list below places it twice, upright and mirrored in the
    // water. Building it a second time would draw new windows from luck, and the reflection would
    // no longer match the house.
    const house = [
      rect(166, 128, 222, 122, sunlit(stone, mood)),
      path('M160 130Q170 92 182 84H372Q384 92 394 130z', down(mix(slate, mood.light, 0.4), slate)),
      rect(158, 126, 238, 6, mix(stone, '#ffffff', 0.55)),
      times(6, index => {
        // Dormers run from 188 to 353. Each surround reaches 3 past its 14-wide window on both
        // sides, so the last one ends at 370, just short of the round corner that starts at 372.
        const x = 188 + index * 33
        return [
          path(`M${x - 3} 122V102Q${x + 7} 88 ${x + 17} 102V122z`, mix(stone, '#ffffff', 0.3)),
          rect(x, 104, 14, 17, glassOf(mood, luck), { rx: 3 }),
        ]
      }),
      times(3, floor =>
        times(8, bay => {
          // Floors start at 138, 176 and 214, but the ground floor ignores y and stands its arches
          // on 250, the line of the quay. Bays 3 and 4 are lit there as the entrance. The last bay
          // reaches 376.8, and the round corner, painted later from 372, covers its end.
          const [x, y] = [176 + bay * 26.4, 138 + floor * 38]
          return floor === 2
            ? arch(x - 1, 250, 19, 34, bay === 3 || bay === 4 ? warm() : glassOf(mood, luck))
            : [
                rect(x, y, 16, 29, glassOf(mood, luck), { rx: 1 }),
                stroke(`M${x + 8} ${y}v29`, '#fffaf0', 1.2),
                rect(x - 3, y + 20, 22, 10, 'none', { stroke: '#2a2036', 'stroke-width': 1 }),
                times(4, bar => rect(x + bar * 5, y + 20, 0.9, 10, '#2a2036')),
              ]
        }),
      ),
      rect(160, 170, 234, 3, mix(stone, '#ffffff', 0.55)),
      rect(160, 208, 234, 4, mix(stone, '#ffffff', 0.55)),
      times(8, index =>
        path(`M${174 + index * 26.4} 212h21l3 11h-27z`, index % 2 ? '#fff6e8' : atHour(ink.coral, mood)),
      ),
      // The round corner with its own roof
      rect(372, 112, 44, 138, sunlit(mix(stone, '#ffffff', 0.15), mood)),
      path('M366 114Q370 74 394 60Q418 74 422 114z', down(mix(slate, mood.light, 0.5), slate)),
      stroke('M394 60V44', slate, 2),
      [126, 162, 200].map(y => [
        rect(380, y, 11, 24, glassOf(mood, luck), { rx: 5 }),
        rect(397, y, 11, 24, glassOf(mood, luck), { rx: 5 }),
      ]),
    ]
    // The mirror maps y to 520 - y, so the foot of the house at 250 lands at 270, just below the
    // water's edge at 268. The water has to be painted before the mirrored house, or it would
    // cover it, and the pale ripples come after both. The glow lies outside the house constant and
    // therefore has no reflection, while the quay, painted after it, hides its lower part.
    return [
      dome(
        64,
        236,
        66,
        mix('#e9c9a0', mood.haze, 0.45),
        mix('#5f8f9a', mood.haze, 0.4),
        mix(mood.light, mood.haze, 0.3),
      ),
      street(-10, 250, 190, 92, luck.whole(1, 60), { count: 5, shade: mood.shade, dim: 0.3 }),
      street(410, 250, 90, 96, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.3 }),
      house,
      halo(270, 236, 110),
      rect(0, 250, w, 20, down(mix('#d9c6a8', mood.shade, 0.2), mix('#9a8a86', mood.shade, 0.3))),
      times(3, row => stroke(`M0 ${255 + row * 5}H480`, '#5a4a52', 0.8, { opacity: 0.25 })),
      rect(0, 268, w, h - 268, down(mood.water[1], mood.water[2], mood.water[4])),
      group({ transform: 'translate(0 520) scale(1 -1)', opacity: 0.34, filter: blur(1.5, 3) }, house),
      times(26, index =>
        ellipse(luck.between(0, w), 274 + index * 3.4, luck.between(12, 46), 0.9, index % 3 ? '#ffffff' : '#ffd27a', {
          opacity: 0.25,
        }),
      ),
      bridge(-70, 284, 226, 46, mix('#d9b896', mood.shade, 0.25), 3),
      [12, 62, 112].map(x => [rect(x - 1.2, 222, 2.4, 20, mood.shade), lamp(x, 221, 2.6)]),
      tree(446, 252, 84, green(mood), mood.light, luck.whole(1, 9)),
      path('M300 292H392L380 304H312z', down('#ffffff', '#c9b4a8')),
      path('M318 292L324 282H370L376 292z', atHour(ink.cyan, mood)),
    ]
  },
  // Brick gables in steps, along a canal.
  gables: (mood, luck) => {
    // The length is tied to the modulo of 6 in house; an added colour is not reached until that
    // number changes too.
    const colours = ['#b4604c', '#8f5a5a', '#d9b48c', '#5f7f86', '#c98a5c', '#7a4f5c']
    // One draw turns the whole palette. With 4, the five houses take entries 4, 5, 0, 1 and 2, so
    // no two houses in the row share a colour.
    const first = luck.whole(0, 5)
    // Here x is the left side and top is where the straight wall begins; the gable rises above
    // that, and the foot is fixed at 250. The index settles the colour, the number of steps and
    // what stands at street level, where index 2 gets the lit shopfront and awning of the hotel
    // and the others a door.
    const house = (x, width, top, index) => {
      // Stays a plain colour, since the trim is mixed from it and the gable uses it flat, while
      // only the wall below goes through sunlit.
      const wall = atHour(colours[(first + index) % 6], mood)
      // Mixed from the wall rather than fixed, so ledges and window frames keep a hint of their
      // own house.
      const trim = mix(wall, '#fff6e4', 0.75)
      // Neighbours alternate between three and four steps of 13 units, so gables rise 39 or 52
      // above their walls.
      const steps = index % 2 ? 4 : 3
      // Steps are painted from the bottom up. A step is 14 tall on a pitch of 13, and the extra
      // unit closes the seam with the one below. The narrower step then covers most of the middle
      // of the ledge beneath it, which leaves the pale trim showing at the shoulders.
      const gable = times(steps, step => {
        // The lowest step has the full width of the house. The added 0.6 slows the narrowing so
        // that the top stays broad: a house 66 wide with three steps gets halves of 33, 23.8 and
        // 14.7, where dividing by 3 alone would end at 11.
        const half = (width / 2) * (1 - step / (steps + 0.6))
        return [
          rect(x + width / 2 - half, top - step * 13 - 13, half * 2, 14, wall),
          rect(x + width / 2 - half - 1.5, top - step * 13 - 15, half * 2 + 3, 3.4, trim),
        ]
      })
      // Widths of 76 and 96 take three windows, 66 to 70 take two. A framed window is 20 wide, so
      // three of them in 66 units would stand only 2 apart.
      const bays = width > 74 ? 3 : 2
      // The round window comes after the gable and the wall because it sits across the lowest
      // ledge, at 14 above the top of the wall.
      return [
        gable,
        rect(x, top, width, 250 - top, sunlit(wall, mood)),
        circle(x + width / 2, top - 14, 5.4, trim),
        circle(x + width / 2, top - 14, 3.8, warm()),
        times(3, floor =>
          times(bays, bay => {
            // Centres a 16-wide window in its bay: the first house, at 60 and 66 wide, gets 68.5
            // and 101.5. Rows that start at 214 or lower are dropped to leave the street level
            // free, so with a top of 146 the rows 154 and 187 stay, while 220 leaves false in the
            // list instead of shapes.
            const [left, y] = [x + ((bay + 0.5) * width) / bays - 8, top + 8 + floor * 33]
            return (
              y < 214 && [
                rect(left - 2, y - 2, 20, 26, trim),
                rect(left, y, 16, 22, glassOf(mood, luck)),
                stroke(`M${left + 8} ${y}v22M${left} ${y + 9}h16`, trim, 1.3),
              ]
            )
          }),
        ),
        index === 2
          ? [
              rect(x + 8, 214, width - 16, 36, warm()),
              times(4, post => rect(x + 7 + (post * (width - 17)) / 3, 214, 2.4, 36, '#5a3440')),
              path(`M${x + 2} 204H${x + width - 2}L${x + width + 3} 216H${x - 3}z`, atHour(ink.coral, mood)),
              halo(x + width / 2, 232, 80),
            ]
          : [
              arch(x + width / 2 - 9, 250, 18, 32, atHour(['#2f5f4a', ink.deep, '#8a2440'][index % 3], mood)),
              [0.1, 0.72].map(place => rect(x + width * place, 220, 12, 18, warm())),
            ],
      ]
    }
    // Each x is the x and width of the house before it added up, 60 + 66 = 126 and so on to 436.
    // Changing one width means moving all the houses to its right, or a gap or overlap appears.
    // The row is kept in a constant so that its reflection shows the same lit windows.
    const row = [
      house(60, 66, 132, 0),
      house(126, 70, 146, 1),
      house(196, 96, 116, 2),
      house(292, 68, 140, 3),
      house(360, 76, 126, 4),
    ]
    // The mirror maps y to 514 - y, which puts the foot of the row at 250 exactly on the water's
    // edge at 264. Railing, bicycles, boat and trees follow the reflection, so they stand in front
    // of the canal and are not mirrored in it. The railing has posts 20 apart from 4 to 484, past
    // the right side, so it seems to run on.
    return [
      street(-20, 250, 90, 96, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.3 }),
      street(430, 250, 70, 100, luck.whole(1, 60), { count: 2, shade: mood.shade, dim: 0.3 }),
      row,
      rect(0, 250, w, 16, down(mix('#c9b49c', mood.shade, 0.2), mix('#8f7f80', mood.shade, 0.3))),
      rect(0, 264, w, h - 264, down(mood.water[1], mood.water[2], mood.water[4])),
      group({ transform: 'translate(0 514) scale(1 -1)', opacity: 0.36, filter: blur(1.5, 3) }, row),
      times(26, index =>
        ellipse(luck.between(0, w), 270 + index * 3.4, luck.between(12, 46), 0.9, index % 3 ? '#ffffff' : '#ffd27a', {
          opacity: 0.25,
        }),
      ),
      times(25, index => rect(4 + index * 20, 238, 1.8, 13, '#2a2036')),
      rect(0, 237, w, 2, '#2a2036'),
      [
        [52, ink.coral],
        [318, ink.cyan],
      ].map(([x, colour]) => [
        [0, 17].map(dx => circle(x + dx, 245, 5.6, 'none', { stroke: '#1a2038', 'stroke-width': 1.5 })),
        stroke(`M${x} 245l6 -9h8l3 9M${x + 6} 236l3 9h-9M${x + 14} 236l-1 -4h4M${x + 4} 234h5`, colour, 1.8),
      ]),
      path('M86 286H214Q208 302 196 302H104Q92 302 86 286z', down(atHour('#3f7f86', mood), atHour('#1f4a5c', mood))),
      rect(112, 274, 74, 13, mix('#fff1dc', mood.shade, 0.15), { rx: 2 }),
      times(4, index => rect(118 + index * 17, 277, 11, 7, '#ffc766', { rx: 1 })),
      tree(28, 254, 96, green(mood), mood.light, luck.whole(1, 9)),
      tree(448, 254, 104, green(mood), mood.light, luck.whole(1, 9)),
    ]
  },
  // A grand hotel of red brick and white stone behind its garden.
  rotunda: (mood, luck) => {
    // One of the three picks is a pale cream, so nothing further down may count on a dark wall;
    // the trim is mixed from whichever was picked.
    const brick = atHour(luck.pick(['#c4705c', '#e9dcc8', '#d9a07c']), mood)
    // A plain colour, used as it is for the rod on the dome and turned into a gradient by tiles
    // for the roofs.
    const copper = atHour(luck.pick(['#5fa89a', '#5f7f94']), mood)
    // Shared by frames, bands, cornices and columns, which ties the wings to the middle.
    const trim = mix(brick, '#fffaf0', 0.78)
    // A function, so that both wings and the dome ask for a fill of their own instead of sharing
    // one value.
    const tiles = () => down(mix(copper, mood.light, 0.4), copper)
    // Takes the left side, the width, the top of the wall and the number of bays; walls run down
    // to 262. The roof rises 28 above the top and overhangs by 5 on both sides, and its eaves end
    // 2 below the top, where the trim covers the joint.
    const wing = (x, width, top, bays) => [
      rect(x, top, width, 262 - top, sunlit(brick, mood)),
      path(
        `M${x - 5} ${top + 2}Q${x + 4} ${top - 26} ${x + 12} ${top - 28}H${x + width - 12}Q${x + width - 4} ${top - 26} ${x + width + 5} ${top + 2}z`,
        tiles(),
      ),
      rect(x - 5, top, width + 10, 5, trim),
      times(bays, bay => {
        // Centres a 12-wide window in its bay; with six bays in 118 units the centres are 19.7
        // apart. Frames are 21 tall on floors of 28, which leaves gaps of 7 for the pale bands:
        // for a top of 142 the first frame ends at 175, the band lies at 177.5 and the next frame
        // starts at 182.
        const left = x + ((bay + 0.5) * width) / bays - 6
        return [
          circle(left + 6, top - 12, 5.6, trim),
          circle(left + 6, top - 12, 3.8, warm()),
          times(4, floor => [
            rect(left - 2, top + 12 + floor * 28, 16, 21, trim),
            rect(left, top + 14 + floor * 28, 12, 17, glassOf(mood, luck)),
          ]),
        ]
      }),
      times(4, floor => rect(x, top + 35.5 + floor * 28, width, 2.4, trim, { opacity: 0.8 })),
    ]
    // The front is symmetrical about x 240: wings at 62 to 180 and 300 to 418, with the middle at
    // 176 to 304 painted over their inner ends. Anything moved on one side needs its twin moved as
    // well. The ground starts at 260, above the foot of the walls at 262, so it must come after
    // them to hide the joint. The two lawns leave a path that widens from 68 to 180 units, and the
    // fountain's seven jets land within 33 units of its centre, inside the basin.
    return [
      times(7, index => tree(index * 84 - 10, 262, 104, mix(green(mood), mood.haze, 0.35), mood.light, index + 2)),
      wing(62, 118, 142, 6),
      wing(300, 118, 142, 6),
      // The middle, under its dome
      rect(176, 116, 128, 146, sunlit(brick, mood)),
      path('M196 104C196 76 226 74 238 64H242C254 74 284 76 284 104z', tiles()),
      times(3, index =>
        stroke(`M${216 + index * 24} 102Q${222 + index * 18} 80 240 67`, mood.light, 1, { opacity: 0.4 }),
      ),
      stroke('M240 66V56', copper, 2),

      rect(186, 100, 108, 6, trim),
      rect(170, 112, 140, 7, trim),
      times(5, index => arch(188 + index * 22.4, 156, 14, 28, glassOf(mood, luck))),
      times(5, index => rect(188 + index * 22.4, 168, 14, 22, glassOf(mood, luck))),
      rect(176, 196, 128, 4, trim),
      rect(184, 206, 112, 56, warm()),
      times(6, index => rect(181 + index * 22.6, 200, 6, 62, trim)),
      halo(240, 236, 120),
      rect(0, 260, w, h - 256, down(mix('#efdcc0', mood.shade, 0.12), mix('#c9a88c', mood.shade, 0.25))),
      path(
        'M-6 268H206L150 312H-6zM274 268H486V312H330z',
        down(mix('#6fae84', mood.light, 0.2), mix('#4f8f72', mood.shade, 0.2)),
      ),
      [18, 74, 130, 350, 406, 462].map(x => [
        circle(x, 268, 12, down(mix(green(mood), mood.light, 0.35), green(mood))),
        rect(x - 1.5, 278, 3, 8, '#5a3a38'),
      ]),
      flowers(10, 292, 150, 10, [ink.coral, '#ffffff', ink.amber], 40, 3, 2.4),
      flowers(322, 292, 150, 10, [ink.coral, '#ffffff', ink.amber], 40, 5, 2.4),
      ellipse(240, 300, 44, 9, '#fff6e4'),
      ellipse(240, 298.6, 38, 7, down('#8fe3e2', '#1fa0b4')),
      times(7, index =>
        stroke(`M240 276Q${240 + (index - 3) * 8} 266 ${240 + (index - 3) * 11} 298`, '#e9fbf8', 1.7, {
          opacity: 0.85,
        }),
      ),
      [206, 274].map(x => [rect(x - 1.2, 240, 2.4, 30, mood.shade), lamp(x, 239, 2.6)]),
    ]
  },
  // A garden house with a tower, between pines and lemon trees.
  loggia: (mood, luck) => {
    // Only the wall varies by luck among the colours of the building; the roof tiles have fixed
    // colours that change just with the mood.
    const wall = atHour(luck.pick(['#eeb06a', '#e39a7c', '#f3cf94']), mood)
    // Called once for the tower and once for the house.
    const tiles = () => down(atHour('#dd7f56', mood), atHour('#a34a3c', mood))
    // Serves the bands on both buildings and the posts of the arcade.
    const trim = mix(wall, '#fff6e4', 0.6)
    // Here y is the foot of the pot and every measure scales with size, so one drawing serves for
    // trees of 24 and 30. The fruits turn by 2.4 radians, close to the golden angle, so the six
    // spread out without meeting. They reach 0.295 of the size from the centre and stay inside the
    // crown's 0.38.
    const lemon = (x, y, size) => [
      path(
        `M${x - size * 0.3} ${y - size * 0.42}H${x + size * 0.3}L${x + size * 0.2} ${y}H${x - size * 0.2}z`,
        down('#d9805c', '#9a4a3c'),
      ),
      rect(x - size * 0.03, y - size * 0.8, size * 0.06, size * 0.4, '#6a4438'),
      circle(x, y - size, size * 0.38, down(mix('#3a9a6c', mood.light, 0.3), green(mood))),
      times(6, index =>
        circle(
          x + Math.cos(index * 2.4) * size * 0.24,
          y - size + Math.sin(index * 2.4) * size * 0.24,
          size * 0.055,
          '#ffcf3c',
        ),
      ),
    ]
    // The house starts at 178 and is painted after the tower, which ends at 188, so it stands in
    // front. In the arcade, arches and posts share a pitch of 33: a post fills 181 to 186, its
    // arch 186 to 212, and the sixth post closes the fifth arch. The cobbles come after the walls
    // to cover their foot at 282, while the tower door follows the cobbles. Pots, parasol and the
    // walker come last, nearest the viewer.
    return [
      layers(w, 214, 14, 3, mix('#4f8f6c', mood.shade, 0.3), mood.haze, luck.whole(1, 60)),
      dome(
        410,
        230,
        54,
        mix('#e9c9a0', mood.haze, 0.5),
        mix('#5f8f9a', mood.haze, 0.45),
        mix(mood.light, mood.haze, 0.3),
      ),
      parasolPine(64, 274, 176, mood, luck.whole(1, 60)),
      parasolPine(362, 262, 122, mood, luck.whole(1, 60)),
      [
        [382, 92],
        [446, 110],
        [464, 84],
      ].map(([x, tall]) => cypress(x, 282, tall, green(mood), mood.light)),
      // The tower
      rect(126, 92, 62, 190, sunlit(wall, mood)),
      path('M118 94L157 66L196 94z', tiles()),
      times(3, index => arch(132 + index * 18, 124, 13, 22, index === 1 ? warm() : glassOf(mood, luck))),
      rect(122, 126, 70, 4, trim),
      [140, 164].map(x => rect(x, 142, 12, 20, glassOf(mood, luck), { rx: 1 })),
      // The house, with its arcade
      rect(178, 152, 176, 130, sunlit(wall, mood)),
      path('M168 154L188 128H344L364 154z', tiles()),
      times(5, index => [
        rect(192 + index * 32, 166, 17, 26, glassOf(mood, luck), { rx: 1 }),
        [-6, 18].map(side => rect(192 + index * 32 + side, 166, 5, 26, atHour('#3f7f68', mood))),
      ]),
      rect(174, 206, 184, 5, trim),
      times(5, index => arch(186 + index * 33, 282, 26, 62, warm())),
      halo(262, 254, 120),
      times(6, index => rect(181 + index * 33, 236, 5, 46, trim)),
      times(24, index =>
        circle(
          178 + index * 7.6,
          210 + Math.sin(index * 1.7) * 5,
          luck.between(3, 6),
          index % 3 ? '#b46fb5' : '#3a8f6c',
          { opacity: 0.9 },
        ),
      ),
      cobbles(mood, 282),
      arch(147, 282, 20, 32, atHour('#3f7f68', mood)),
      lemon(206, 296, 24),
      lemon(322, 296, 24),
      lemon(100, 300, 30),
      parasol(412, 304, 52, atHour(ink.coral, mood)),
      rect(398, 286, 28, 3, '#fff3e0'),
      stroke('M412 288v16', '#5a3a4a', 2),
      bush(30, 296, 70, green(mood), mood.light, 3),
      anybody(luck.whole(1, 90), { x: 262, y: 304, height: 50, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
    ]
  },
  // A painted wooden house with a porch all round.
  porch: (mood, luck) => {
    // Picked as a pair, so the gable gets a colour chosen to go with its wall. The second one is
    // used only in the gable, blended there into the wall colour.
    const [first, second] = luck.pick([
      ['#fdf3e2', '#5f8f94'],
      ['#a9cfd0', '#f7efe4'],
      ['#f5dc9f', '#fdf6ea'],
      ['#e9b4a4', '#fdf3e6'],
    ])
    // The trim starts from pure white in all four schemes, but still passes through the mood, so
    // it doesn't glare at a dark hour.
    const [wall, trim] = [atHour(first, mood), atHour('#ffffff', mood)]
    // Kept plain for the rod on the tower; the roofs go through tiles.
    const roof = atHour(luck.pick(['#4f6478', '#6a5468', '#4a6f68']), mood)
    // Used for three roofs: the tower, the house and the porch.
    const tiles = () => down(mix(roof, mood.light, 0.35), roof)
    // Lines lie 6 apart from 5 below the top, and rounding down keeps the last one inside: a
    // height of 80 gives 13 lines, ending at 77. Callers stop the planking at 200, since the porch
    // roof covers the wall from 194 downwards.
    const planks = (x, y, width, tall) =>
      times(Math.floor(tall / 6), row => stroke(`M${x} ${y + 5 + row * 6}h${width}`, '#2a2036', 0.7, { opacity: 0.14 }))
    // The measures are those of the glass; the frame adds 2.5 at the sides and 3 above and below,
    // so neighbours need at least 5 more than the width between them. The bar sits at half the
    // height, which keeps it central in the shorter window of the gable.
    const sash = (x, y, width = 18, tall = 28) => [
      rect(x - 2.5, y - 3, width + 5, tall + 6, trim),
      rect(x, y, width, tall, glassOf(mood, luck)),
      stroke(`M${x} ${y + tall / 2}h${width}`, trim, 1.6),
    ]
    // Gaps are made by leaving out indexes, so they depend on the pitch. Balusters 16 to 18 are
    // missing, which opens 229 to 259.8 around the door at 232 to 256, and the rail is split to
    // match. In the fence, pickets 12 to 15 are missing, from 191 to 268, where the garden path
    // comes through. If a pitch or a count changes, the skipped indexes and the two rails have to
    // be worked out again.
    return [
      layers(w, 220, 14, 3, mix('#4f9a72', mood.shade, 0.3), mood.haze, luck.whole(1, 60)),
      times(5, index => tree(20 + index * 112, 270, 92, mix(green(mood), mood.haze, 0.3), mood.light, index + 2)),
      // The round tower
      rect(126, 120, 56, 150, sunlit(wall, mood)),
      planks(126, 120, 56, 80),
      path('M118 122L154 60L190 122z', tiles()),
      stroke('M154 62V50', roof, 2),
      [134, 158].map(x => sash(x, 134, 14, 30)),
      // The house
      rect(176, 130, 176, 140, sunlit(wall, mood)),
      planks(176, 130, 176, 70),
      path('M168 132L196 96H332L360 132z', tiles()),
      path('M220 132V116L264 74L308 116V132z', sunlit(mix(wall, atHour(second, mood), 0.6), mood)),
      path('M210 124L264 70L318 124L312 130L264 82L216 130z', trim),
      sash(255, 98, 18, 24),
      [194, 226, 284, 318].map(x => sash(x, 146)),
      sash(255, 146),
      rect(330, 74, 16, 30, atHour('#a8604f', mood)),
      // The porch
      rect(104, 222, 278, 50, warm()),
      times(6, index => rect(124 + index * 42, 230, 22, 36, mix('#ffc870', wall, 0.35), { rx: 1 })),
      rect(232, 226, 24, 46, atHour(ink.deep, mood)),
      halo(240, 240, 150),
      path('M92 214L112 194H372L392 214z', tiles()),
      rect(92, 212, 300, 8, trim),
      times(9, index => [
        rect(100 + index * 34.4, 218, 5, 54, trim),
        path(`M${105 + index * 34.4} 220q6 2 8 9l-8 0z`, trim),
      ]),
      times(34, index => (index > 15 && index < 19 ? '' : rect(104 + index * 8.2, 252, 2, 18, trim))),
      [
        [100, 132],
        [262, 122],
      ].map(([x, width]) => rect(x, 250, width, 3, trim)),
      rect(96, 270, 292, 6, mix(trim, mood.shade, 0.2)),
      meadow(w, 274, h, mix('#5fa077', mood.shade, 0.2), mood.light, luck.whole(1, 9)),
      path('M232 276H258L300 372H180z', mix('#f0dcc0', mood.shade, 0.1)),
      flowers(104, 276, 120, 12, ['#ffffff', ink.coral, ink.amber, '#b46fb5'], 34, 3, 2.4),
      flowers(266, 276, 116, 12, ['#ffffff', ink.coral, ink.amber, '#b46fb5'], 34, 5, 2.4),
      times(29, index => (index > 11 && index < 16 ? '' : path(`M${index * 17 - 4} 318v-24l4 -5l4 5v24z`, trim))),
      [
        [-6, 206],
        [262, 224],
      ].map(([x, width]) => rect(x, 300, width, 3.4, trim)),
      tree(
        428,
        296,
        190,
        mix(luck.pick(['#2a7a6a', '#c9703c', '#d9993c']), mood.shade, 0.2),
        mood.light,
        luck.whole(1, 9),
      ),
    ]
  },
  // Doors in a row, a pool and a sign to be seen from the highway.
  motorLodge: (mood, luck) => {
    // Plain, because the slabs and the office front are mixed from it.
    const wall = atHour(luck.pick(['#f6e3c8', '#f3c9ae', '#cfe3df']), mood)
    // A pair that alternates along both floors. The first colour also tints the office and fills
    // the sign, the second paints the car, and the two parasols take one each, so the order within
    // a pair matters.
    const doors = luck
      .pick([
        [ink.cyan, ink.amber],
        [ink.coral, '#2f8f8a'],
        ['#e08a3c', '#3f7fa8'],
      ])
      .map(colour => atHour(colour, mood))
    // Gives a painter for a wall seen at an angle: the near edge stands at x 172 from 148 to 274,
    // the far one at 486 from 186 to 262. Positions and sizes are then fractions of that face, so
    // halfway down is y 211 near and 224 far. Slightly less than 0 or more than 1 is used on
    // purpose, to let the roof and gallery overhang.
    const wing = receding([172, 148, 274], [486, 186, 262])
    // Draws the same outline twice, a blurred stroke three times as wide below and a pale sharp
    // one on top. The order matters, as the blur would dull the bright line.
    const glowing = (d, colour, width = 3) => [
      stroke(d, colour, width * 3, { opacity: 0.4, filter: blur(4) }),
      stroke(d, mix(colour, '#ffffff', 0.45), width),
    ]
    // The eight bays are 0.122 of the wall wide, with the door at 0.02 to 0.056, the window at
    // 0.066 to 0.116 and the post on the line between bays. The gallery slab at 0.46 comes after
    // the upper doors, which end there, and its shadow starts where the slab stops at 0.515. The
    // office covers the near end of the wing, and the forecourt from 264 covers the feet of both.
    return [
      layers(w, 206, 18, 3, mix('#b9705c', mood.shade, 0.35), mood.haze, luck.whole(1, 60), { rough: 0.5 }),
      wing(0, 0, 1, 1, down(wall, mix(wall, mood.shade, 0.2))),
      times(2, floor =>
        times(8, bay => [
          wing(0.02 + bay * 0.122, 0.16 + floor * 0.5, 0.036, 0.3, doors[(bay + floor) % 2]),
          wing(
            0.066 + bay * 0.122,
            0.18 + floor * 0.5,
            0.05,
            0.18,
            luck.maybe(awake(mood) + 0.15) ? '#ffd27a' : mix(mood.sky[1], mood.shade, 0.35),
          ),
        ]),
      ),
      wing(-0.01, -0.03, 1.01, 0.08, mix(wall, '#ffffff', 0.7)),
      wing(-0.01, 0.46, 1.01, 0.055, mix(wall, '#ffffff', 0.7)),
      wing(0, 0.515, 1, 0.03, mood.shade, { opacity: 0.3 }),
      times(30, index => wing(index / 30, 0.34, 0.004, 0.13, '#fffaf0')),
      wing(0, 0.33, 1, 0.014, '#fffaf0'),
      times(9, index => wing(index * 0.122, 0.04, 0.007, 0.96, '#fffaf0')),
      // The office
      path('M30 274V176L176 152V274z', sunlit(mix(wall, doors[0], 0.25), mood)),
      path('M44 268V194L164 178V268z', warm()),
      stroke('M74 268V190M104 268V186M134 268V182', '#5a3a44', 2.4),
      path('M10 182L92 152L200 134V146L92 166L14 194z', down('#ffffff', mix('#c9d6e2', mood.shade, 0.15))),
      halo(104, 230, 110),
      // The sign
      [312, 326].map(x => rect(x, 96, 5, 172, atHour('#5f6478', mood))),
      path('M262 116L284 74H392L370 116z', down(mix(doors[0], '#ffffff', 0.1), doors[0])),
      glowing('M274 110L290 80H380L364 110z', '#ffd27a', 1.8),
      [300, 327, 354].map(x =>
        path(`M${x} 84l3.2 7.4l8 .7l-6 5.2l1.9 7.8l-7.1 -4.2l-7.1 4.2l1.9 -7.8l-6 -5.2l8 -.7z`, '#fff6da'),
      ),
      rect(0, 264, w, h - 264, down(mix('#e3c9a8', mood.shade, 0.15), mix('#a88a80', mood.shade, 0.3))),
      pool(226, 300, 250, 34, mood),
      [96, 356].map((x, index) => parasol(x, 306, 42, doors[index])),
      car(430, 292, 88, doors[1], { shape: luck.pick(['sedan', 'open', 'suv']) }),
      lights(180, 150, 262, 116, 6, 5, 1.8),
    ]
  },
}
