import { down, mix, path, stroke, ellipse } from './paint.mjs'

export const sailboat = (x, y, size, sail, hull) => [
  ellipse(x, y + size * 0.2, size * 0.5, size * 0.05, hull, { opacity: 0.35 }),
  path(`M${x - size * 0.02} ${y - size}V${y}H${x - size * 0.42}Q${x - size * 0.16} ${y - size * 0.45} ${x - size * 0.02} ${y - size}z`, down(sail, mix(sail, hull, 0.25))),
  path(`M${x + size * 0.03} ${y - size * 0.85}Q${x + size * 0.3} ${y - size * 0.4} ${x + size * 0.36} ${y}H${x + size * 0.03}z`, down(sail, mix(sail, '#ff9440', 0.4))),
  path(`M${x - size * 0.5} ${y + size * 0.04}H${x + size * 0.5}Q${x + size * 0.4} ${y + size * 0.2} ${x + size * 0.28} ${y + size * 0.2}H${x - size * 0.34}Q${x - size * 0.46} ${y + size * 0.14} ${x - size * 0.5} ${y + size * 0.04}z`, hull),
  stroke(`M${x} ${y - size * 1.04}V${y + size * 0.06}`, hull, size * 0.025),
]
