import { isIphone } from './device.mjs'
import { metricsOf, widthOf } from './fonts.mjs'

const TEXT_STYLES = [
  ...['color', 'fontFamily', 'fontSize', 'fontWeight', 'fontStyle', 'letterSpacing', 'lineHeight'],
  ...['textTransform', 'textDecorationLine', 'backgroundColor'],
]
const textStyleOf = props =>
  Object.fromEntries(TEXT_STYLES.filter(name => props[name] != null).map(name => [name, props[name]]))

const TRANSFORMS = {
  uppercase: text => text.toUpperCase(),
  lowercase: text => text.toLowerCase(),
  capitalize: text => text.replace(/(^|\s)\S/g, char => char.toUpperCase()),
}

/** The parts of a text with their inherited styles. */
export const runsOf = (node, inherited = {}) => {
  const style = { ...inherited, ...textStyleOf(node.props) }
  return node.children.flatMap(child => {
    if (child.name === 'RCTVirtualText') return runsOf(child, style)
    if (child.name !== 'RCTRawText') return [{ view: child, text: '\ufffc', style }]
    const text = String(child.props.text ?? '')
    return [{ text: TRANSFORMS[style.textTransform]?.(text) ?? text, style }]
  })
}

const PLACEHOLDER_GREY = 0xffaaaaaa
export const inputRuns = ({ placeholder, placeholderTextColor, ...props }, text) => {
  const style = textStyleOf(props)
  if (text) return [{ text, style }]
  return [{ text: placeholder || ' ', style: { ...style, color: placeholderTextColor ?? PLACEHOLDER_GREY } }]
}

/** Units that can't be broken: words, including those joined by a no-break space or a word joiner. */
const PIECES = /\n|[^\S\n\u00a0]+|(?:[^\s-]|\u00a0|-\u2060)+-*|-+/g

/** Fills lines with units of text. */
class Lines {
  lines = []
  constructor(room) {
    this.room = room + 0.5
    this.begin()
  }
  begin(height = 0) {
    this.line = { parts: [], width: 0, height }
  }
  end() {
    this.lines.push(this.line)
    this.begin()
  }
  add(text, { style, view }, metrics, width) {
    const { line } = this
    const last = line.parts.at(-1)
    if (last?.style === style && !view && !last.view)
      Object.assign(last, { text: last.text + text, width: last.width + width })
    else line.parts.push({ text, style, metrics, width, view })
    line.width += width
    line.height = Math.max(line.height, metrics.height)
  }
  fits = width => this.line.width + width <= this.room

  addView(run, metrics) {
    const { width, height } = run.box
    if (!this.fits(width) && this.line.parts.length) this.end()
    // An explicit line height is fixed.
    const lineHeight = run.style.lineHeight ?? Math.max(metrics.height, height)
    this.add(run.text, run, { ...metrics, height: lineHeight }, width)
  }
  addText(run, metrics) {
    this.line.height ||= metrics.height
    for (const piece of run.text.match(PIECES) ?? []) {
      if (piece === '\n') {
        this.end()
        this.begin(metrics.height)
      } else this.addPiece(piece, run, metrics)
    }
  }
  addPiece(piece, run, metrics) {
    const width = widthOf(piece, metrics)
    if (this.fits(width) || /^\s/.test(piece)) return this.add(piece, run, metrics, width)
    if (this.line.parts.some(part => part.text.trim())) this.end()
    if (width <= this.room) return this.add(piece, run, metrics, width)
    // A word longer than the line is broken anywhere.
    for (const char of piece) {
      const charWidth = widthOf(char, metrics)
      if (!this.fits(charWidth) && this.line.parts.length) this.end()
      this.add(char, run, metrics, charWidth)
    }
  }
}

/** Width without trailing spaces. */
const inkedWidth = ({ parts, width }) => {
  const last = parts.at(-1)
  const tail = last?.view ? undefined : last?.text.match(/\s+$/)?.[0]
  return tail ? width - widthOf(tail, last.metrics) : width
}

/** Breaks a text into lines of at most `room`. */
export const breakText = (runs, room, { numberOfLines = 0, includeFontPadding = !isIphone } = {}) => {
  const broken = new Lines(room)
  for (const run of runs) {
    if (run.view) broken.addView(run, metricsOf(run.style))
    else broken.addText(run, metricsOf(run.style))
  }
  if (broken.line.parts.length || broken.line.height || !broken.lines.length) broken.end()

  const isCut = numberOfLines > 0 && broken.lines.length > numberOfLines
  const lines = (isCut ? broken.lines.slice(0, numberOfLines) : broken.lines).map(line => ({
    ...line,
    inked: inkedWidth(line),
  }))
  // Kept for the error message about truncated texts.
  if (isCut) lines.at(-1).rest = broken.lines[numberOfLines].parts
  const padTop = includeFontPadding ? (lines[0].parts[0]?.metrics.padTop ?? 0) : 0
  const padBottom = includeFontPadding ? (lines.at(-1).parts[0]?.metrics.padBottom ?? 0) : 0
  return {
    lines,
    isCut,
    padTop,
    // A truncated text fills its line.
    width: isCut ? room : Math.min(room, Math.max(...lines.map(line => line.inked))),
    height: lines.reduce((sum, line) => sum + line.height, 0) + padTop + padBottom,
  }
}
