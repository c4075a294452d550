import type { TextStyle } from 'react-native'

// Layout units per step of the class scale: "mt-1.5" is a top margin of 6.
const STEP = 4

const sides: Record<string, string> = {
  '': '',
  t: 'Top',
  r: 'Right',
  b: 'Bottom',
  l: 'Left',
  x: 'Horizontal',
  y: 'Vertical',
}

const words: Record<string, TextStyle> = {
  'font-light': { fontWeight: '300' },
  'font-normal': { fontWeight: '400' },
  'font-medium': { fontWeight: '500' },
  'font-semibold': { fontWeight: '600' },
  'font-bold': { fontWeight: '700' },
  'text-left': { textAlign: 'left' },
  'text-center': { textAlign: 'center' },
  'text-right': { textAlign: 'right' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
}

const styleOfClass = (name: string): TextStyle | undefined => {
  const spacing = /^(-?)([mp])([trblxy]?)-(\d+(?:\.\d+)?)$/.exec(name)
  if (!spacing) return words[name]
  const [, minus, kind, side = '', steps] = spacing
  const property = `${kind === 'm' ? 'margin' : 'padding'}${sides[side]}`
  return { [property]: Number(steps) * STEP * (minus ? -1 : 1) }
}

const known = new Map<string, TextStyle>()

/** Converts a class list such as "mt-2 font-bold" to a style. Unknown classes are ignored. */
export const classStyles = (classNames: string) => {
  const found = known.get(classNames)
  if (found) return found
  const style: TextStyle = Object.assign({}, ...classNames.split(/\s+/).map(styleOfClass))
  known.set(classNames, style)
  return style
}
