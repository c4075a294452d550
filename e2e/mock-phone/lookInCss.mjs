export const escaped = text => String(text).replace(/[&<>"]/g, char => `&#${char.codePointAt(0)};`)
export const px = value => (typeof value === 'number' ? `${value}px` : value)
export const styleText = css =>
  Object.entries(css)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${name}:${value}`)
    .join(';')

/** Native colours are numbers in the order alpha, red, green, blue. */
export const colorOf = value => {
  if (typeof value !== 'number') return value ?? undefined
  const [alpha, ...rgb] = [24, 16, 8, 0].map(bits => (value >>> bits) & 255)
  return `rgba(${[...rgb, (alpha / 255).toFixed(3)]})`
}

const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft']
const LOGICAL_CORNERS = ['TopStart', 'TopEnd', 'BottomEnd', 'BottomStart']
const radiusOf = look => {
  const radii = CORNERS.map(
    (corner, index) =>
      look[`border${LOGICAL_CORNERS[index]}Radius`] ?? look[`border${corner}Radius`] ?? look.borderRadius ?? 0,
  )
  return radii.some(Boolean) ? radii.map(px).join(' ') : undefined
}

const stepText = ([name, value]) => {
  // Reanimated uses radians.
  if (/^(rotate|skew)/.test(name) && typeof value === 'number') return `${name}(${value}rad)`
  if (name === 'matrix') return `${value.length === 16 ? 'matrix3d' : 'matrix'}(${value})`
  return `${name}(${/^translate|^perspective/.test(name) ? [value].flat().map(px) : value})`
}
const transformOf = ({ transform }) => {
  const steps = [transform].flat().filter(Boolean).flatMap(Object.entries)
  return steps.length ? steps.map(stepText).join(' ') : undefined
}

const shadowText = ({ inset, offsetX = 0, offsetY = 0, blurRadius = 0, spreadDistance = 0, color }) =>
  [inset && 'inset', ...[offsetX, offsetY, blurRadius, spreadDistance].map(px), colorOf(color) ?? 'black']
    .filter(Boolean)
    .join(' ')
const shadowOf = ({ boxShadow, elevation, backgroundColor }) => {
  const shadows = [boxShadow].flat().filter(Boolean)
  if (shadows.length) return shadows.map(each => (typeof each === 'string' ? each : shadowText(each))).join()
  // Android's elevation casts a shadow only with a background.
  return elevation && backgroundColor ? `0 ${elevation / 2}px ${elevation * 1.2}px rgba(0,0,0,.28)` : undefined
}

/** A view's CSS without position and border. */
export const lookOf = look => ({
  background: colorOf(look.backgroundColor),
  'border-radius': radiusOf(look),
  'box-shadow': shadowOf(look),
  opacity: look.opacity,
  overflow: /hidden|scroll/.test(look.overflow) ? 'hidden' : undefined,
  transform: transformOf(look),
  'transform-origin': Array.isArray(look.transformOrigin)
    ? look.transformOrigin.map(px).join(' ')
    : look.transformOrigin,
})

/** Borders are drawn above the background and don't affect the layout. */
export const borderOf = look => {
  const logical = { Left: 'Start', Right: 'End' }
  const sides = ['Top', 'Right', 'Bottom', 'Left'].map(side => ({
    name: `border-${side.toLowerCase()}`,
    width: look[`border${side}Width`] ?? look[`border${logical[side]}Width`] ?? look.borderWidth ?? 0,
    color: colorOf(look[`border${side}Color`] ?? look.borderColor) ?? 'black',
  }))
  if (!sides.some(({ width }) => width)) return ''
  const lines = sides.map(({ name, width, color }) => `${name}:${width}px ${look.borderStyle ?? 'solid'} ${color}`)
  return `<div style="inset:0;border-radius:inherit;${lines.join(';')}"></div>`
}
