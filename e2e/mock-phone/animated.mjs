// React Native's native animations: a graph of values that ends in views. An animation jumps to its end; an endless one
// stays at its start.
const number = value => (typeof value === 'number' ? value : Number.parseFloat(value) || 0)
const mix = (pattern, from, to, ratio) => {
  const ends = String(to).match(/-?[\d.]+/g) ?? []
  let index = 0
  return String(from).replace(/-?[\d.]+/g, start =>
    String(number(start) + (number(ends[index++]) - number(start)) * ratio),
  )
}
const interpolate = ({ inputRange, outputRange, extrapolateLeft = 'extend', extrapolateRight = 'extend' }, value) => {
  let index = 1
  while (index < inputRange.length - 1 && value > inputRange[index]) index++
  const [from, to] = [inputRange[index - 1], inputRange[index]]
  let ratio = to === from ? (value <= from ? 0 : 1) : (value - from) / (to - from)
  if (ratio < 0 && extrapolateLeft === 'clamp') ratio = 0
  if (ratio > 1 && extrapolateRight === 'clamp') ratio = 1
  const [start, end] = [outputRange[index - 1], outputRange[index]]
  return typeof start === 'number' ? start + (end - start) * ratio : mix(start, start, end, ratio)
}
const SUMS = {
  addition: (a, b) => a + b,
  subtraction: (a, b) => a - b,
  multiplication: (a, b) => a * b,
  division: (a, b) => a / b,
}

export const nativeAnimated = ({ viewOf, move, emit, after }) => {
  const nodes = new Map()
  const events = []
  const running = new Map()
  const value = tag => {
    const node = nodes.get(tag)
    if (!node) return 0
    const { config } = node
    if (config.type === 'value') return node.value + node.offset
    if (config.type === 'interpolation') return interpolate(config, value(node.parents[0]))
    if (SUMS[config.type]) return config.input.map(value).reduce(SUMS[config.type])
    if (config.type === 'modulus') return ((value(config.input) % config.modulus) + config.modulus) % config.modulus
    if (config.type === 'diffclamp') return Math.min(config.max, Math.max(config.min, value(config.input)))
    if (config.type === 'color') {
      const [r, g, b, a] = ['r', 'g', 'b', 'a'].map(name => value(config[name]))
      return (Math.round(a * 255) << 24) | (Math.round(r) << 16) | (Math.round(g) << 8) | Math.round(b) | 0
    }
    if (config.type === 'style')
      return Object.assign(
        {},
        ...Object.entries(config.style).map(([name, of]) =>
          nodes.get(of)?.config.type === 'transform' ? { transform: value(of) } : { [name]: value(of) },
        ),
      )
    if (config.type === 'transform')
      return config.transforms.map(step => ({
        [step.property]: step.type === 'animated' ? value(step.nodeTag) : step.value,
      }))
    if (config.type === 'props')
      return Object.assign(
        {},
        ...Object.entries(config.props).map(([name, of]) => (name === 'style' ? value(of) : { [name]: value(of) })),
      )
    return 0
  }
  const update = (tag, seen = new Set()) => {
    const node = nodes.get(tag)
    if (!node || seen.has(tag)) return
    seen.add(tag)
    if (node.isHeard) emit('onAnimatedValueUpdate', { tag, value: value(tag) })
    if (node.config.type === 'props' && node.view && viewOf(node.view)) move(viewOf(node.view), value(tag))
    for (const child of node.children) update(child, seen)
  }
  const set = (tag, to) => {
    const node = nodes.get(tag)
    if (!node) return
    node.value = to
    update(tag)
  }
  return {
    module: {
      queueAndExecuteBatchedOperations: undefined,
      startOperationBatch: () => undefined,
      finishOperationBatch: () => undefined,
      createAnimatedNode: (tag, config) =>
        void nodes.set(tag, {
          config: JSON.parse(JSON.stringify(config)),
          value: config.value ?? 0,
          offset: config.offset ?? 0,
          children: new Set(),
          parents: [],
        }),
      updateAnimatedNodeConfig: (tag, config) =>
        void Object.assign(nodes.get(tag), { config: JSON.parse(JSON.stringify(config)) }),
      connectAnimatedNodes: (parent, child) => {
        nodes.get(parent)?.children.add(child)
        nodes.get(child)?.parents.push(parent)
        after(0, () => update(child))
      },
      disconnectAnimatedNodes: (parent, child) => {
        nodes.get(parent)?.children.delete(child)
        const node = nodes.get(child)
        if (node) node.parents = node.parents.filter(each => each !== parent)
      },
      connectAnimatedNodeToView: (tag, view) => {
        if (nodes.has(tag)) nodes.get(tag).view = view
        after(0, () => update(tag))
      },
      disconnectAnimatedNodeFromView: tag => void (nodes.has(tag) && (nodes.get(tag).view = undefined)),
      restoreDefaultValues: () => undefined,
      dropAnimatedNode: tag => void nodes.delete(tag),
      setAnimatedNodeValue: set,
      setAnimatedNodeOffset: (tag, offset) => void (nodes.has(tag) && ((nodes.get(tag).offset = offset), update(tag))),
      flattenAnimatedNodeOffset: tag =>
        void (nodes.has(tag) && Object.assign(nodes.get(tag), { value: value(tag), offset: 0 })),
      extractAnimatedNodeOffset: tag =>
        void (nodes.has(tag) && Object.assign(nodes.get(tag), { offset: value(tag), value: 0 })),
      startListeningToAnimatedNodeValue: tag => void (nodes.has(tag) && (nodes.get(tag).isHeard = true)),
      stopListeningToAnimatedNodeValue: tag => void (nodes.has(tag) && (nodes.get(tag).isHeard = false)),
      getValue: (tag, tell) => tell(value(tag)),
      startAnimatingNode: (id, tag, config, end) => {
        const toValue = config.toValue ?? nodes.get(tag)?.value ?? 0
        const timer =
          config.iterations === -1
            ? undefined
            : after(30, () => {
                running.delete(id)
                set(tag, toValue)
                end?.({ finished: true, value: toValue, offset: 0 })
              })
        running.set(id, { timer, end, tag })
      },
      stopAnimation: id => {
        const animation = running.get(id)
        running.delete(id)
        if (!animation) return
        clearTimeout(animation.timer)
        animation.end?.({ finished: false, value: value(animation.tag), offset: 0 })
      },
      addAnimatedEventToView: (view, name, mapping) =>
        void events.push({ view, name, path: [...mapping.nativeEventPath], tag: mapping.animatedValueTag }),
      removeAnimatedEventFromView: (view, name, tag) => {
        const index = events.findIndex(event => event.view === view && event.tag === tag)
        if (index >= 0) events.splice(index, 1)
      },
    },
    hear: (view, type, event) => {
      for (const { view: wanted, name, path, tag } of events) {
        if (wanted === view && name.replace(/^(on|top)/, '') === type.replace(/^(on|top)/, ''))
          set(tag, path.reduce((part, key) => part?.[key], event) ?? 0)
      }
    },
  }
}
