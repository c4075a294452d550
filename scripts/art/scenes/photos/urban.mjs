// Hotels in large cities, each with an outline of its own.
import { skyline, windows } from '../../vocabulary/buildings.mjs'
import { blur, circle, down, ellipse, group, ink, mix, path, rect, stroke, times } from '../../vocabulary/paint.mjs'
import { anybody } from '../../vocabulary/people.mjs'
import { bush, tree } from '../../vocabulary/plants.mjs'
import { car, lamp, lights } from '../../vocabulary/things.mjs'
import { arch, atHour, awake, glassOf, receding, sunlit, warm } from './facades.mjs'
import { h, halo, w } from './frame.mjs'

/**
 * Takes no draw from luck, so it can be called anywhere in a scene without changing the picks
 * around it.
 */
const green = mood => mix('#2a7a6a', mood.shade, 0.3)
/**
 * The skyline stands on 292, below the line where road or pavement begins in the scenes that call
 * it, so its foot stays covered. It takes one draw for its seed, so where it is called matters for
 * the draws after it. The river scene calls skyline itself because its ground lies at 252.
 */
const towers = (mood, luck, tall = 170) =>
  skyline(w, 292, tall, mix(mood.shade, mood.haze, 0.55), mood.light, luck.whole(1, 60), { count: 12, share: 0.4 })
/**
 * The pale kerb is painted second and reaches from 6 above y to 1 below it, so no gap shows at the
 * joint. The roadway runs 4 past the bottom of the picture.
 */
const road = (mood, y = 294) => [
  rect(0, y, w, h - y + 4, down(mix('#9fb2ba', mood.shade, 0.25), mix('#4f6478', mood.shade, 0.45))),
  rect(0, y - 6, w, 7, mix('#e3ddd3', mood.shade, 0.2)),
]

/**
 * Shapes are listed from the back to the front. Constants above a return are built first, so a
 * house held in one takes its draws from luck before the skyline behind it does, although it is
 * painted later.
 */
export const urban = {
  // Stone in steps up to a golden crown.
  spire: (mood, luck) => {
    // Piers, cornices and dark windows are all mixed from this colour, so a new pick carries
    // through the whole tower.
    const stone = atHour(luck.pick(['#efdcc0', '#d9cdd0', '#cfd9d6']), mood)
    // One fill for the four steps of the crown and the needle. It doesn't depend on the mood, so
    // the crown keeps its brightness at any hour.
    const gold = down('#fff0b8', '#f2b04a', '#c9803c')
    // Unlike rect, this takes the centre and the foot, so tiers stack by their y. The lowest
    // stands on 296 and is 68 tall, so it ends at 228; the next starts at 230 and overlaps it by
    // 2. The cornice reaches 4 above the tier, and the tier above, painted later, hides its
    // middle.
    const tier = (x, y, width, tall) => {
      // Also the number of window columns, with one pier more to close the last. Widths of 188,
      // 122 and 84 give 14, 9 and 6. Windows and piers divide the same width - 6, which at 188
      // makes a pitch of 13, so the piers fall on the edges between columns.
      const piers = Math.round(width / 13)
      return [
        rect(x - width / 2, y - tall, width, tall, sunlit(stone, mood)),
        windows(x - width / 2 + 3, y - tall + 6, width - 6, tall - 8, piers, Math.round(tall / 11), luck, {
          share: 0.5,
          dark: mix(stone, '#12264a', 0.85),
          gap: 0.46,
        }),
        times(piers + 1, index =>
          rect(x - width / 2 + 1.6 + (index * (width - 6)) / piers, y - tall, 2.8, tall, mix(stone, '#ffffff', 0.4)),
        ),
        rect(x - width / 2 - 3, y - tall - 4, width + 6, 6, mix(stone, '#ffffff', 0.55), { rx: 1 }),
      ]
    }
    // Tiers go from the widest to the narrowest, since each covers part of the cornice below. The
    // crown narrows by 16 and climbs by 10 per step, in widths of 72, 56, 40 and 24, all centred
    // on 240; steps 12 tall overlap by 2. The road comes after the tower and hides its foot, and
    // the planters follow so that they stand on the kerb.
    return [
      towers(mood, luck, 190),
      rect(-10, 92, 74, 210, down(mix(mood.shade, mood.haze, 0.3), mix(mood.shade, mood.haze, 0.12))),
      windows(-4, 100, 62, 180, 5, 15, luck, { share: 0.45, dark: mix(mood.shade, '#04122e', 0.3) }),
      rect(424, 128, 68, 174, down(mix(mood.shade, mood.haze, 0.34), mix(mood.shade, mood.haze, 0.14))),
      windows(430, 136, 56, 146, 4, 12, luck, { share: 0.45, dark: mix(mood.shade, '#04122e', 0.3) }),
      tier(240, 296, 188, 68),
      tier(240, 230, 122, 88),
      tier(240, 144, 84, 40),
      times(4, step => [
        rect(204 + step * 8, 94 - step * 10, 72 - step * 16, 12, gold),
        times(5 - step, rib => rect(209 + step * 8 + rib * 13.4, 95 - step * 10, 3, 10, '#fff6d0')),
      ]),
      path('M236 66L240 26L244 66z', gold),
      halo(240, 84, 70),
      rect(196, 250, 88, 46, warm()),
      times(5, index => rect(195 + index * 21.6, 250, 2.4, 46, '#6a3f38')),
      path('M182 242H298L292 257H188z', down('#b93c4a', '#7f2440')),
      times(15, index => circle(189 + index * 7.3, 257, 2, '#fff3c4')),
      halo(240, 270, 90),
      road(mood),
      stroke('M0 330H480', '#ffffff', 2.5, { 'stroke-dasharray': '24 20', opacity: 0.6 }),
      car(luck.between(70, 130), 312, 72, ink.amber),
      [152, 328].map(x => [
        rect(x - 10, 284, 20, 12, '#5a3a44', { rx: 2 }),
        bush(x, 286, 28, green(mood), mood.light, x),
      ]),
    ]
  },
  // A tower like a sail, by the river and its bridge.
  sail: (mood, luck) => {
    // Used for the floor slabs, the outline, the mast and the base alike.
    const frame = atHour(luck.pick(['#f4f8fa', '#e9eef6', '#f6ece0']), mood)
    // Plain, because the gradient of the sail and the unlit panes are mixed from it.
    const glass = mix(mood.shade, mood.sky[1], 0.35)
    // Gives the right side of the sail at a height: 226 at y 62, about 309 at 157 and 344 at 252.
    // The root makes it swell fast near the top and slowly below. A y under 62 gives NaN and would
    // break the path; the smallest passed here is 66.
    const edge = y => 226 + 118 * Math.sqrt((y - 62) / 190)
    // Built once and placed twice, upright and in the river, so both show the same lit panes. The
    // outline is stroked again after the floors to cover the ends of the slabs, and the base comes
    // last, in front of the lowest floors.
    const house = [
      path(
        `M222 252V66${times(12, step => `L${edge(66 + step * 16.9)} ${66 + step * 16.9}`).join('')}z`,
        down(mix(glass, mood.sky[2], 0.7), mix(glass, mood.sky[2], 0.25), glass),
      ),
      times(15, floor => {
        // The underside of a row of panes, where its slab lies, from 88 down to 242 in steps of
        // 11.
        const y = 88 + floor * 11
        // Measured at y - 9, just above the panes, where the curve is narrower than at their foot,
        // and rounded down so that none sticks out. The top floor has room for 2.9 and gets 2, the
        // lowest gets 9.
        const bays = Math.floor((edge(y - 9) - 226) / 12)
        return [
          times(bays, bay =>
            rect(226 + bay * 12, y - 8, 10.4, 6.4, luck.maybe(awake(mood)) ? '#ffd98a' : mix(glass, mood.sky[2], 0.5), {
              opacity: 0.9,
            }),
          ),
          rect(222, y, edge(y) - 219, 2.2, frame),
        ]
      }),
      path(`M222 252V66${times(12, step => `L${edge(66 + step * 16.9)} ${66 + step * 16.9}`).join('')}`, 'none', {
        stroke: frame,
        'stroke-width': 5,
        'stroke-linejoin': 'round',
      }),
      rect(216, 60, 7, 192, sunlit(frame, mood)),
      rect(178, 224, 214, 28, sunlit(frame, mood)),
      rect(184, 230, 202, 20, warm()),
      times(13, index => rect(184 + index * 16.6, 230, 2, 20, frame)),
    ]
    // The mirror maps y to 504 - y, so the foot at 252 stays where it is, and the quay strip from
    // 247 to 253 is painted later to cover that seam. The bridge's hangers follow a parabola: the
    // one at x 98 starts at 216, and they grow longer towards both towers. All stop at 234, behind
    // the deck.
    return [
      skyline(w, 252, 150, mix(mood.shade, mood.haze, 0.55), mood.light, luck.whole(1, 60), { count: 13, share: 0.4 }),
      [
        [36, 4],
        [148, 4],
      ].map(([x, width]) => [
        rect(x - 3, 150, width, 102, mix(mood.shade, mood.haze, 0.15)),
        rect(x + 5, 150, width, 102, mix(mood.shade, mood.haze, 0.15)),
        rect(x - 3, 168, 12, 4, mix(mood.shade, mood.haze, 0.15)),
      ]),
      stroke('M-40 236Q10 190 39 152Q94 280 151 152Q176 200 214 230', mix(mood.shade, mood.haze, 0.15), 2),
      times(18, index =>
        stroke(
          `M${44 + index * 6} ${216 - Math.abs(index - 9) ** 2 * 0.72}V234`,
          mix(mood.shade, mood.haze, 0.15),
          0.8,
        ),
      ),
      rect(-10, 232, 226, 5, mix(mood.shade, mood.haze, 0.1)),
      house,
      rect(0, 250, w, h - 250, down(mood.water[1], mood.water[2], mood.water[4])),
      group({ transform: 'translate(0 504) scale(1 -1)', opacity: 0.4, filter: blur(1.5, 3.5) }, house),
      times(34, index =>
        ellipse(luck.between(0, w), 256 + index * 3, luck.between(12, 52), 0.9, index % 3 ? '#ffffff' : '#ffd27a', {
          opacity: 0.24,
        }),
      ),
      rect(0, 247, w, 6, mix('#e3ddd3', mood.shade, 0.25)),
      times(7, index =>
        tree(392 + (index % 3) * 30, 250, 40 + (index % 2) * 8, green(mood), mood.light, index + 1),
      ).slice(0, 3),
      path('M76 284H152L142 298H88z', down('#ffffff', '#c9d6e2')),
      path('M92 284L100 270H132L140 284z', down('#ffe0a0', '#f2a55a')),
    ]
  },
  // A quiet street of brick houses with steps up to their doors.
  brownstone: (mood, luck) => {
    // Five colours for five houses: whatever the starting point, each is used once. The modulo in
    // house has to follow the length of this list.
    const colours = ['#9a5644', '#b9765a', '#7f4a48', '#c99a78', '#8a6258']
    // This one draw moves the wall colours, the roof heights and the door colours together.
    const first = luck.whole(0, 4)
    // Takes nothing but its index, so that times can call it directly.
    const house = index => {
      // Pitch and width are both 106, so the walls meet. The row runs from -20 to 510, past both
      // sides of the picture.
      const [x, width] = [-20 + index * 106, 106]
      // Three heights, 9 apart. As 7 leaves 1 when divided by 3, neighbours differ: a start of 0
      // gives 88, 97, 106, 88 and 97.
      const top = 88 + ((index * 7 + first) % 3) * 9
      // The index moves by one per house, so neighbours take neighbouring entries of the list.
      const wall = atHour(colours[(first + index) % 5], mood)
      // Also the colour of the steps, which darken towards the street as more shade is mixed in.
      const trim = mix(wall, '#fff1dc', 0.55)
      // The third house, from 192 to 298, is the hotel whatever the draw, because the pavement,
      // the trees and the walker have fixed places around it.
      const isOurs = index === 2
      // The height makes up for the top, so all walls end at 300, below the pavement's edge at
      // 294. The awning, glow and lamps exist for the hotel alone; the other houses leave false in
      // the list.
      return [
        rect(x, top, width, 212 - (top - 88), sunlit(wall, mood)),
        rect(x - 1, top - 9, width + 2, 11, mix(wall, '#2a1a30', 0.35)),
        times(9, bracket => rect(x + 5 + bracket * 11.6, top, 4, 6, mix(wall, '#2a1a30', 0.45))),
        // The bay
        path(
          `M${x + 8} ${top + 22}L${x + 16} ${top + 16}H${x + 54}L${x + 62} ${top + 22}V262H${x + 8}z`,
          mix(wall, '#ffffff', 0.12),
        ),
        [0, 1, 2].map(floor => {
          // Windows hang from the roof line, so they shift with it from house to house, while the
          // door and its steps keep to 254.
          const y = top + 28 + floor * 48
          // The right-hand column has windows on two floors only, because the door takes its place
          // on the third.
          return [
            [14, 38].map(left => [
              rect(x + left, y, 18, 32, glassOf(mood, luck)),
              stroke(`M${x + left} ${y + 16}h18`, trim, 1.6),
              rect(x + left - 2, y - 4, 22, 4, trim),
            ]),
            rect(x + 8, y + 34, 54, 3.4, trim),
            floor < 2 && [
              rect(x + 74, y, 20, 32, glassOf(mood, luck)),
              stroke(`M${x + 74} ${y + 16}h20`, trim, 1.6),
              rect(x + 72, y - 5, 24, 5, trim),
              rect(x + 72, y + 32, 24, 3, trim),
            ],
          ]
        }),
        // The door and its steps
        arch(x + 72, 254, 24, 44, trim),
        arch(
          x + 75,
          254,
          18,
          39,
          isOurs
            ? warm()
            : atHour([ink.deep, '#8a2440', '#2f5f4a', '#1e4b95', '#c98a3c'][(first + index * 2) % 5], mood),
        ),
        times(6, step =>
          rect(x + 68 - step * 0.8, 254 + step * 7, 32 + step * 1.6, 7.4, mix(trim, mood.shade, step * 0.05)),
        ),
        stroke(`M${x + 66} 244V292M${x + 102} 244V292M${x + 66} 246l-4 44M${x + 102} 246l4 44`, '#2a2036', 1.6),
        isOurs && [
          path(`M${x + 62} 210H${x + 106}L${x + 110} 224H${x + 58}z`, down(ink.cyan, ink.deep)),
          halo(x + 84, 238, 56),
          lamp(x + 64, 236, 2.6),
          lamp(x + 104, 236, 2.6),
        ],
      ]
    }
    // The pavement covers the foot of the walls and of the lowest step, so it must come after the
    // houses. The two trees pick their colours separately, so one may be green beside one in
    // autumn leaf.
    return [
      towers(mood, luck, 230),
      times(5, house),
      rect(0, 294, w, 70, down(mix('#c9c2ba', mood.shade, 0.2), mix('#8f8f98', mood.shade, 0.35))),
      times(8, index => stroke(`M${index * 66 - 12} 294l-18 70`, '#5a5a6a', 1, { opacity: 0.25 })),
      tree(
        74,
        304,
        150,
        mix(luck.pick(['#2a7a6a', '#c9703c', '#d9993c']), mood.shade, 0.2),
        mood.light,
        luck.whole(1, 9),
      ),
      tree(
        398,
        306,
        162,
        mix(luck.pick(['#2a7a6a', '#c9703c', '#d9993c']), mood.shade, 0.2),
        mood.light,
        luck.whole(1, 9),
      ),
      lights(92, 208, 380, 208, 16, 13, 1.8),
      anybody(luck.whole(1, 90), { x: 160, y: 306, height: 52, stance: 'walk', dusk: mood.figure, dim: 0.2 }),
    ]
  },
  // A house like a ship's bow, where two streets meet.
  bow: (mood, luck) => {
    // Stays plain, as both faces, the corner, the trim and the pillars are mixed from it.
    const stone = atHour(luck.pick(['#e9c9a0', '#d9a58a', '#c9cfd6', '#f0dcc0']), mood)
    // Both walls start at the corner, 88 to 296, and shrink outwards, so the same fractions give
    // mirrored fronts. Their near edges at 216 and 256 lie under the rounded corner, painted later
    // from 212 to 260, which hides where they end.
    const [left, right] = [receding([216, 88, 296], [20, 142, 282]), receding([256, 88, 296], [452, 134, 284])]
    // Shared by the walls and the corner, so the cornice reads as one line round the building.
    const trim = mix(stone, '#ffffff', 0.5)
    // Takes a painter from receding and a fill, and works in fractions of the wall. Bands follow
    // the third and sixth floors, and the other floors leave false. The awning at 0.84 to 0.885
    // comes last, as it overlaps the lit ground floor that starts at 0.87. Each call draws its own
    // lights, so the two sides differ.
    const face = (wall, tone) => [
      wall(0, 0, 1, 1, tone),
      times(6, floor => [
        times(9, bay =>
          wall(
            0.03 + bay * 0.107,
            0.075 + floor * 0.123,
            0.062,
            0.074,
            luck.maybe(awake(mood)) ? '#ffd27a' : mix(mood.sky[1], mood.shade, 0.35),
          ),
        ),
        floor % 3 === 2 && wall(0, 0.168 + floor * 0.123, 1, 0.014, trim),
      ]),
      wall(0, 0, 1, 0.035, trim),
      wall(0, 0.035, 1, 0.014, mood.shade, { opacity: 0.25 }),
      wall(0, 0.87, 1, 0.13, '#ffd88f'),
      times(10, bay => wall(bay * 0.107, 0.87, 0.018, 0.13, mix(stone, '#2a1a30', 0.4))),
      wall(0, 0.84, 1, 0.045, atHour(ink.deep, mood)),
    ]
    // Here the road comes before the house, whose corner reaches down to 296 and would otherwise
    // be cut off at 280. The left face is mixed towards the light and the right one towards the
    // shade, which makes the corner stand out. The corner's windows match the rows beside them:
    // 0.123 of the 208 units at the near edge is about 25.6, the pitch used here.
    return [
      towers(mood, luck, 150),
      road(mood, 286),
      face(left, down(mix(stone, mood.light, 0.25), mix(stone, mood.light, 0.1))),
      face(right, down(mix(stone, mood.shade, 0.22), mix(stone, mood.shade, 0.34))),
      // The rounded corner
      rect(212, 88, 48, 208, sunlit(mix(stone, '#ffffff', 0.15), mood)),
      times(6, floor => [
        rect(218, 103 + floor * 25.6, 14, 16, glassOf(mood, luck), { rx: 1 }),
        rect(240, 103 + floor * 25.6, 14, 16, glassOf(mood, luck), { rx: 1 }),
      ]),
      rect(208, 84, 56, 10, trim, { rx: 2 }),
      path('M210 84Q236 52 262 84z', down(mix('#7fc9b8', mood.light, 0.3), atHour('#2f7f78', mood))),
      stroke('M236 68V48', mood.shade, 2),
      path('M237 48l16 5l-16 5z', ink.coral),
      rect(218, 262, 36, 34, warm()),
      rect(235, 262, 2.4, 34, '#6a3f38'),
      path('M206 254H266L260 264H212z', ink.coral),
      halo(236, 276, 80),
      times(7, index => path(`M${150 + index * 26} 306h15l-6 30h-19z`, '#ffffff', { opacity: 0.55 })),
      car(luck.between(330, 390), 314, 74, luck.pick([ink.amber, ink.cyan, '#ffffff'])),
      tree(34, 300, 84, green(mood), mood.light, 4),
      [120, 356].map(x => [rect(x - 1.4, 246, 2.8, 48, mood.shade), lamp(x, 244, 3)]),
    ]
  },
}
