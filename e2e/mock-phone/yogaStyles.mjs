import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout'

// Yoga's constants: "flex-start" is FlexStart.
const pascal = name => name.replace(/(?:^|-)(\w)/g, (_, first) => first.toUpperCase())
const choice = (setter, choices, others = {}) => [
  setter,
  value => choices[pascal(others[value] ?? value)] ?? choices.Flex,
]
const sides = { start: 'flex-start', end: 'flex-end' }

const words = {
  alignItems: choice('setAlignItems', Align, sides),
  alignSelf: choice('setAlignSelf', Align, sides),
  alignContent: choice('setAlignContent', Align, sides),
  justifyContent: choice('setJustifyContent', Justify, sides),
  flexDirection: choice('setFlexDirection', FlexDirection),
  flexWrap: choice('setFlexWrap', Wrap, { nowrap: 'no-wrap' }),
  position: choice('setPositionType', PositionType),
  overflow: choice('setOverflow', Overflow),
  display: choice('setDisplay', Display),
  boxSizing: choice('setBoxSizing', BoxSizing),
}
const numbers = [
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis'],
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
]
const edges = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  Block: Edge.Vertical,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
}
const ratio = value =>
  typeof value === 'string'
    ? value
        .split('/')
        .map(Number)
        .reduce((width, height) => width / height)
    : value

/** Maps React Native's styles to Yoga's setters. */
export const yogaStyles = {
  ...Object.fromEntries(
    Object.entries(words).map(([name, [setter, read]]) => [name, (yoga, value) => yoga[setter](read(value))]),
  ),
  ...Object.fromEntries(numbers.map(name => [name, (yoga, value) => yoga[`set${pascal(name)}`](value)])),
  aspectRatio: (yoga, value) => yoga.setAspectRatio(ratio(value)),
  gap: (yoga, value) => yoga.setGap(Gutter.All, value),
  rowGap: (yoga, value) => yoga.setGap(Gutter.Row, value),
  columnGap: (yoga, value) => yoga.setGap(Gutter.Column, value),
}
for (const [name, edge] of Object.entries(edges)) {
  yogaStyles[`margin${name}`] = (yoga, value) => yoga.setMargin(edge, value)
  yogaStyles[`padding${name}`] = (yoga, value) => yoga.setPadding(edge, value)
  yogaStyles[`border${name}Width`] = (yoga, value) => yoga.setBorder(edge, value)
  const place = name ? `inset${name}` : 'inset'
  yogaStyles[/^(Left|Top|Right|Bottom|Start|End)$/.test(name) ? name.toLowerCase() : place] = (yoga, value) =>
    yoga.setPosition(edge, value)
}
