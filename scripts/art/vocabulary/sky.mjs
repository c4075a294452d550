import { blur, chance, circle, down, ellipse, fade, glow, group, ink, path, rect, stroke, times } from './paint.mjs'

// A mood is one hour of the day: the sky from top to horizon, the light, the haze that distance fades into,
// the shade that near things turn to, and the water from the horizon to the shore.
export const moods = {
  golden: {
    sky: ['#0d4f84', '#2f9db0', '#9fd6c9', '#ffe6ae', '#ffbf5e', '#ff9440'],
    sun: '#fff3c4',
    light: '#ffd27a',
    haze: '#ffc27a',
    shade: '#0b2f5c',
    cloud: '#ffdca6',
    figure: '#4a2358',
    water: ['#ffcf85', '#e8a080', '#5f93ae', '#1b7698', '#0a426f'],
  },
  dusk: {
    sky: ['#04204e', '#1f3f7d', '#6b4f8d', '#d96a78', '#ff9a55', '#ffcb6b'],
    sun: '#ffe9ae',
    light: '#ffb866',
    haze: '#e88a72',
    shade: '#0b1c48',
    cloud: '#ff9f7d',
    figure: '#2c1a55',
    water: ['#ffb873', '#e07a7c', '#7f5294', '#2f3d84', '#101f55'],
  },
  rose: {
    sky: ['#27408a', '#7b5fa8', '#e5869a', '#ffb692', '#ffdca0'],
    sun: '#fff2cd',
    light: '#ffd0a0',
    haze: '#f6a794',
    shade: '#2a2a66',
    cloud: '#ffc9b4',
    figure: '#4b2a66',
    water: ['#ffdcb4', '#ee9fa2', '#9176b2', '#4a5ca4', '#2a3a80'],
  },
  day: {
    sky: ['#0687a5', '#38b8c7', '#9fe0dd', '#e9f6dc', '#fff0c4'],
    sun: '#fffbe6',
    light: '#fff0b8',
    haze: '#bfe6dc',
    shade: '#0b5874',
    cloud: '#ffffff',
    figure: '#2a4a7a',
    water: ['#dcf5e2', '#84d9d6', '#2bb2c0', '#0a8da6', '#066f8b'],
  },
  morning: {
    sky: ['#0f6e8c', '#4bb3ba', '#b5e2d0', '#fdf0c5', '#ffdc96'],
    sun: '#fffae0',
    light: '#ffe9b0',
    haze: '#d9e8c8',
    shade: '#0b4a62',
    cloud: '#fff6dc',
    figure: '#2f4a70',
    water: ['#fdf0c8', '#aedfce', '#52b3b8', '#1b889b', '#0d6480'],
  },
  night: {
    sky: ['#030e2b', '#0a2759', '#17508a', '#2c8a9d', '#f0a968'],
    sun: '#fff6d8',
    light: '#ffc46b',
    haze: '#2f6f92',
    shade: '#06122f',
    cloud: '#3f7fa5',
    figure: '#0d1c4a',
    water: ['#c49a80', '#4a789a', '#17508a', '#0c3068', '#071c48'],
  },
}

export const sky = (width, height, mood) => rect(0, 0, width, height, down(...mood.sky))

export const sun = (x, y, r, mood, reach = 7) => [
  circle(
    x,
    y,
    r * reach,
    glow([0, mood.light, 0.75], [0.25, mood.light, 0.38], [0.6, mood.light, 0.1], [1, mood.light, 0]),
  ),
  circle(x, y, r * 2.1, glow([0, mood.sun, 0.9], [0.45, mood.sun, 0.55], [1, mood.sun, 0])),
  circle(x, y, r, down('#ffffff', mood.sun)),
]

export const moon = (x, y, r) => [
  circle(x, y, r * 6, glow([0, '#fff3cf', 0.35], [0.4, '#fff3cf', 0.1], [1, '#fff3cf', 0])),
  circle(x, y, r, down('#ffffff', '#ffeec2')),
  circle(x - r * 0.3, y - r * 0.2, r * 0.2, '#f3dca6', { opacity: 0.5 }),
  circle(x + r * 0.3, y + r * 0.3, r * 0.28, '#f3dca6', { opacity: 0.4 }),
]

// A heap of round tops on a level base that dissolves downwards, as clouds do near the horizon.
export const cloud = (x, y, width, colour, seed, opacity = 0.8) => {
  const luck = chance(seed)
  const count = 7
  const tops = times(count, index => {
    const place = (index + 0.5) / count
    const r = width * (0.05 + 0.1 * Math.sin(place * Math.PI) * luck.between(0.75, 1.25))
    return { x: x + (place - 0.5) * width * 0.86, r }
  })
  const d = tops.map(top => `M${top.x - top.r * 1.25} ${y}a${top.r * 1.25} ${top.r} 0 0 1 ${top.r * 2.5} 0z`).join('')
  return path(d, fade(colour, 1, 0.15), { opacity })
}

export const streaks = (width, y, spread, colour, seed, count = 7, opacity = 0.5) => {
  const luck = chance(seed)
  return group(
    { filter: blur(width / 160, width / 700), opacity },
    times(count, () =>
      ellipse(
        luck.between(0, width),
        y + luck.between(-spread, spread),
        luck.between(0.08, 0.3) * width,
        luck.between(0.004, 0.013) * width,
        colour,
      ),
    ),
  )
}

export const stars = (width, height, seed, count = 60) => {
  const luck = chance(seed)
  return times(count, () =>
    circle(luck.between(0, width), luck.next() ** 1.4 * height, luck.between(0.35, 1.1) * (width / 480), '#fff8e2', {
      opacity: luck.between(0.3, 0.95),
    }),
  )
}

export const birds = (x, y, size, colour, count = 4, seed = 1) => {
  const luck = chance(seed)
  return times(count, index => {
    const s = size * luck.between(0.6, 1.1)
    const [bx, by] = [x + index * size * 2.1 + luck.between(-1, 1) * size, y + luck.between(-1, 1) * size * 1.3]
    return stroke(
      `M${bx - s} ${by - s * 0.25}q${s * 0.55} ${-s * 0.35} ${s} ${s * 0.25}q${s * 0.45} ${-s * 0.6} ${s} ${-s * 0.25}`,
      colour,
      s * 0.16,
    )
  })
}

// Light lies over everything last, so that near and far belong to one air.
export const air = (width, height, mood, sunX, sunY, strength = 0.2) => [
  circle(
    sunX,
    sunY,
    Math.max(width, height) * 0.6,
    glow([0, mood.light, strength], [0.5, mood.light, strength * 0.3], [1, mood.light, 0]),
    { style: 'mix-blend-mode:screen' },
  ),
  circle(
    width / 2,
    height / 2,
    Math.hypot(width, height) * 0.56,
    glow([0, ink.navy, 0], [0.62, ink.navy, 0], [1, mood.shade, 0.34]),
  ),
]
