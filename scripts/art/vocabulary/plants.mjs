import { chance, circle, curve, down, group, mix, path, stroke, times } from './paint.mjs'

// Every plant stands with its foot at (x, y).

export const palm = (x, y, height, colour, light, seed = 1, lean = 0.12) => {
  const luck = chance(seed)
  const [topX, topY] = [x + height * lean, y - height]
  const [bendX, bendY] = [x + height * lean * 0.1, y - height * 0.55]
  const w = height * 0.019
  const trunk = `M${x - w * 1.5} ${y}Q${bendX - w} ${bendY} ${topX - w * 0.6} ${topY}L${topX + w * 0.6} ${topY}Q${bendX + w} ${bendY} ${x + w * 1.5} ${y}z`
  const frond = (angle, length, tone) => {
    const level = Math.abs(Math.cos(angle))
    const [endX, endY] = [
      Math.cos(angle) * length,
      Math.sin(angle) * length * 0.78 + length * (0.05 + 0.38 * level ** 2),
    ]
    const [midX, midY] = [Math.cos(angle) * length * 0.5, Math.sin(angle) * length * 0.5 - length * 0.07 * level]
    const spine = t => [2 * t * (1 - t) * midX + t * t * endX, 2 * t * (1 - t) * midY + t * t * endY]
    // Leaflets leave the spine on both sides and hang a little.
    const leaflets = times(19, index => {
      const t = (index + 1.5) / 20
      const [px, py] = spine(t)
      const [nx, ny] = spine(Math.min(1, t + 0.04))
      const heading = Math.atan2(ny - py, nx - px)
      const size = length * 0.25 * Math.sin((0.16 + 0.8 * t) * Math.PI) ** 0.7
      return [-0.72, 0.72].map(spread => {
        const [dx, dy] = [Math.cos(heading + spread) * size, Math.sin(heading + spread) * size + size * 0.42]
        const [wx, wy] = [-dy * 0.085, dx * 0.085]
        return `M${px} ${py}Q${px + dx * 0.45 + wx} ${py + dy * 0.35 + wy} ${px + dx} ${py + dy}Q${px + dx * 0.45 - wx} ${py + dy * 0.35 - wy} ${px} ${py}z`
      })
    })
    const w = length * 0.012
    return path(
      `M0 ${-w}Q${midX} ${midY - w} ${endX} ${endY}Q${midX} ${midY + w} 0 ${w}z${leaflets.flat().join('')}`.replace(
        /\d+\.\d{2,}/g,
        value => Number(value).toFixed(1),
      ),
      tone,
    )
  }
  const angles = [-2.02, -1.08, -2.4, -0.72, -2.8, -0.34, 3.05, 0.08, 2.6, 0.5]
  return [
    path(trunk, down(mix(colour, light, 0.3), colour)),
    times(9, index => {
      const t = (index + 1) / 10
      const px = (1 - t) ** 2 * x + 2 * t * (1 - t) * bendX + t * t * topX
      const py = (1 - t) ** 2 * y + 2 * t * (1 - t) * bendY + t * t * topY
      return stroke(`M${px - w} ${py}q${w} ${w * 0.6} ${w * 2} 0`, mix(colour, light, 0.45), w * 0.22, {
        opacity: 0.5,
      })
    }),
    group(
      { transform: `translate(${topX} ${topY})` },
      angles.map((angle, index) =>
        frond(
          angle + luck.between(-0.12, 0.12),
          height * luck.between(0.32, 0.42),
          mix(colour, light, index % 3 === 0 ? 0.18 : index % 3 === 1 ? 0.06 : 0),
        ),
      ),
      circle(-w, w, w * 1.1, mix(colour, light, 0.25)),
      circle(w * 0.9, w * 1.3, w * 1.1, mix(colour, light, 0.1)),
    ),
  ]
}

export const pine = (x, y, height, colour, light) => {
  const tiers = 5
  return [
    path(
      `M${x - height * 0.02} ${y}h${height * 0.04}v${-height * 0.2}h${-height * 0.04}z`,
      mix(colour, '#3a2030', 0.5),
    ),
    times(tiers, index => {
      const top = y - height + index * height * 0.155
      const half = height * (0.085 + index * 0.037)
      const base = top + height * 0.27
      return path(
        `M${x} ${top}Q${x + half * 0.35} ${top + height * 0.17} ${x + half} ${base}Q${x + half * 0.4} ${base - height * 0.02} ${x} ${base + height * 0.015}Q${x - half * 0.4} ${base - height * 0.02} ${x - half} ${base}Q${x - half * 0.35} ${top + height * 0.17} ${x} ${top}z`,
        down(mix(colour, light, 0.22 - index * 0.02), colour),
      )
    }).reverse(),
  ]
}

export const pines = (x, y, width, height, colour, light, count, seed) => {
  const luck = chance(seed)
  return times(count, index =>
    pine(
      x + (index + luck.between(0.1, 0.9)) * (width / count),
      y + luck.between(0, height * 0.08),
      height * luck.between(0.6, 1.1),
      colour,
      light,
    ),
  )
}

export const cypress = (x, y, height, colour, light) =>
  path(
    `M${x} ${y - height}C${x + height * 0.13} ${y - height * 0.55} ${x + height * 0.1} ${y} ${x} ${y}C${x - height * 0.1} ${y} ${x - height * 0.13} ${y - height * 0.55} ${x} ${y - height}z`,
    down(mix(colour, light, 0.3), colour),
  )

// A round crown built of leaf clouds: the low ones in shade, the high ones in the sun.
export const tree = (x, y, height, colour, light, seed = 1) => {
  const luck = chance(seed)
  const [cx, cy, r] = [x, y - height * 0.64, height * 0.34]
  const clumps = times(34, index => {
    const turn = index * 2.4 + luck.between(-0.3, 0.3)
    const far = Math.sqrt((index + 0.5) / 34)
    return {
      x: cx + Math.cos(turn) * far * r * 0.95,
      y: cy + Math.sin(turn) * far * r * 0.74,
      r: r * luck.between(0.24, 0.34),
    }
  }).sort((a, b) => b.y - a.y)
  return [
    path(
      `M${x - height * 0.035} ${y}Q${x - height * 0.012} ${y - height * 0.3} ${x - height * 0.09} ${y - height * 0.55}L${x + height * 0.09} ${y - height * 0.55}Q${x + height * 0.015} ${y - height * 0.3} ${x + height * 0.04} ${y}z`,
      mix(colour, '#4a2a2a', 0.6),
    ),
    clumps.map(clump => {
      const sunny = Math.max(0, Math.min(1, (cy + r * 0.7 - clump.y) / (r * 1.5)))
      return circle(
        clump.x,
        clump.y,
        clump.r,
        down(mix(colour, light, 0.06 + 0.46 * sunny), mix(colour, light, 0.02 + 0.12 * sunny)),
      )
    }),
  ]
}

export const bush = (x, y, width, colour, light, seed = 1) => {
  const luck = chance(seed)
  return times(7, index => {
    const place = (index + 0.5) / 7
    const r = width * (0.1 + 0.09 * Math.sin(place * Math.PI)) * luck.between(0.85, 1.2)
    return circle(x + (place - 0.5) * width, y - r * 0.55, r, down(mix(colour, light, 0.4), colour))
  })
}

// Leaves that hang into the picture from a corner and give it a near edge.
export const overhang = (x, y, size, colour, light, seed = 1, side = 1) => {
  const luck = chance(seed)
  return times(6, index => {
    const angle = 0.15 + index * 0.26 + luck.between(-0.06, 0.06)
    const length = size * luck.between(0.8, 1.15)
    const [ex, ey] = [Math.cos(angle) * length * side, Math.sin(angle) * length]
    const [nx, ny] = [-ey * 0.1, ex * 0.1]
    return [
      path(
        `M${x} ${y}Q${x + ex * 0.5 + nx} ${y + ey * 0.5 + ny} ${x + ex} ${y + ey}Q${x + ex * 0.5 - nx} ${y + ey * 0.5 - ny} ${x} ${y}z`,
        mix(colour, light, index % 2 ? 0.16 : 0),
      ),
      stroke(
        curve([
          [x, y],
          [x + ex * 0.5, y + ey * 0.5],
          [x + ex * 0.95, y + ey * 0.95],
        ]),
        light,
        size * 0.006,
        { opacity: 0.35 },
      ),
    ]
  })
}
