import Yoga, { Direction, Display, Errata, MeasureMode, Overflow, PositionType } from 'yoga-layout'

import { INSETS, SIZE } from './device.mjs'
import { breakText, inputRuns, runsOf } from './text.mjs'
import { yogaStyles } from './yogaStyles.mjs'

export const isText = node => node.name === 'RCTText'
export const isInput = node => /^AndroidTextInput$|TextInputView$/.test(node.name)
export const isScroll = node => /ScrollView$/.test(node.name)
export const isModal = node => /ModalHostView/.test(node.name)
/** Nodes without laid-out children: their children are text. */
const isLeaf = node => isText(node) || isInput(node)

const halves = size => Math.ceil(size * 2) / 2

/** Adds the insets to safe-area views. */
const keepSafe = (yoga, { props, look }) => {
  const isMargin = props.mode === 'margin'
  const kind = isMargin ? 'margin' : 'padding'
  for (const [side, how] of Object.entries(props.edges ?? { top: 'additive', bottom: 'additive' })) {
    if (how === 'off') continue
    const name = `${kind}${side[0].toUpperCase()}${side.slice(1)}`
    const axis = /top|bottom/.test(side) ? 'Vertical' : 'Horizontal'
    const own = look[name] ?? look[`${kind}${axis}`] ?? look[kind] ?? 0
    yogaStyles[name](yoga, how === 'maximum' ? Math.max(own, INSETS[side]) : own + INSETS[side])
  }
}

/**
 * Lays out the view tree with Yoga, like phones do. Its nodes live as long as their views, so only changes are laid out
 * again.
 */
export class Layout {
  entries = new Map()
  round = 0

  /** `textOf` returns a field's text. */
  constructor(textOf) {
    this.textOf = textOf
    this.config = Yoga.Config.create()
    this.config.setPointScaleFactor(SIZE.scale)
    // Phones keep Yoga's legacy behaviour.
    this.config.setErrata(Errata.All)
    this.blank = Yoga.Node.create(this.config)
    this.root = { yoga: Yoga.Node.create(this.config), children: [] }
  }

  /** Returns the views whose position or size changed. */
  calculate(nodes) {
    this.round++
    this.arrange(
      this.root,
      nodes.map(node => this.update(node)),
    )
    for (const [tag, entry] of this.entries) {
      if (entry.round === this.round) continue
      entry.holder?.yoga.removeChild(entry.yoga)
      this.entries.delete(tag)
    }
    this.root.yoga.calculateLayout(SIZE.width, SIZE.height, Direction.LTR)
    return nodes.flatMap(node => this.read(node))
  }
  read(node, parent) {
    const entry = this.entries.get(node.tag)
    const { left: x, top: y, width, height } = entry.yoga.getComputedLayout()
    const { box } = entry
    const isSame = box?.x === x && box.y === y && box.width === width && box.height === height
    if (!isSame) Object.assign(entry, { before: box, box: { x, y, width, height } })
    entry.parent = parent
    const changed = isLeaf(node) ? [] : node.children.flatMap(child => this.read(child, node))
    return isSame ? changed : [node, ...changed]
  }

  update(node) {
    const known = this.entries.get(node.tag)
    if (known?.node === node) {
      this.keep(known)
      return known
    }
    const entry = known ?? this.create(node)
    if (entry.node?.look !== node.look) this.style(entry, node)
    Object.assign(entry, { node, round: this.round })
    if (isText(node)) this.layOutViews(entry)
    if (isLeaf(node)) entry.yoga.markDirty()
    else
      this.arrange(
        entry,
        node.children.map(child => this.update(child)),
      )
    return entry
  }
  /** Inline views within a text. */
  layOutViews(entry) {
    entry.views = runsOf(entry.node).flatMap(run => run.view ?? [])
    for (const view of entry.views) {
      this.update(view).yoga.calculateLayout(undefined, undefined, Direction.LTR)
      this.read(view, entry.node)
    }
  }
  create(node) {
    const entry = { yoga: Yoga.Node.create(this.config), children: [] }
    this.entries.set(node.tag, entry)
    if (isLeaf(node)) entry.yoga.setMeasureFunc((width, mode) => this.measure(entry.node, width, mode))
    return entry
  }
  keep(entry) {
    entry.round = this.round
    const held = isLeaf(entry.node) ? (entry.views ?? []) : entry.node.children
    for (const { tag } of held) this.keep(this.entries.get(tag))
  }
  arrange(entry, children) {
    if (children.length === entry.children.length && children.every((child, at) => child === entry.children[at])) return
    for (const child of entry.children) {
      if (child.holder !== entry) continue
      entry.yoga.removeChild(child.yoga)
      child.holder = undefined
    }
    for (const [index, child] of children.entries()) {
      child.holder?.yoga.removeChild(child.yoga)
      child.holder = entry
      entry.yoga.insertChild(child.yoga, index)
    }
    entry.children = children
  }

  style({ yoga }, node) {
    yoga.copyStyle(this.blank)
    for (const [name, value] of Object.entries(node.look)) if (value != null) yogaStyles[name]?.(yoga, value)
    if (/^RNSScreenStackHeader|^RNSSearchBar/.test(node.name)) yoga.setDisplay(Display.None)
    if (node.name === 'RNCSafeAreaView') keepSafe(yoga, node)
    if (isScroll(node)) yoga.setOverflow(Overflow.Scroll)
    if (!isModal(node)) return
    yoga.setPositionType(PositionType.Absolute)
    yoga.setWidth(SIZE.width)
    yoga.setHeight(SIZE.height)
  }

  /** Line breaks of a text or a field's value. */
  lines(node, width) {
    if (isText(node)) {
      const runs = runsOf(node).map(run => (run.view ? { ...run, box: this.entries.get(run.view.tag).box } : run))
      return breakText(runs, width, node.props)
    }
    const { multiline } = node.props
    return breakText(inputRuns(node.props, this.textOf(node)), multiline ? width : Infinity, {
      numberOfLines: multiline ? 0 : 1,
    })
  }
  measure(node, width, mode) {
    const used = this.lines(node, mode === MeasureMode.Undefined ? Infinity : width)
    return {
      width: mode === MeasureMode.Exactly ? width : Math.min(width || Infinity, halves(used.width)),
      height: halves(used.height),
    }
  }
}
