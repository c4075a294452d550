import vm from 'node:vm'

const NOTHING = { x: 0, y: 0, width: 0, height: 0 }

/** Implements `measure` and its variants. */
export const measuresOf = screen => {
  const { own, context } = screen.phone
  const viewOf = wrapper => screen.node(screen.recordOf(wrapper).tag)
  const placeOf = (wrapper, withMotion) => {
    const view = viewOf(wrapper)
    return view ? screen.place(view, withMotion) : NOTHING
  }
  return {
    measure: (wrapper, tell) => {
      const [box, at] = [screen.box(screen.recordOf(wrapper).tag) ?? NOTHING, placeOf(wrapper)]
      tell(box.x, box.y, at.width, at.height, at.x, at.y)
    },
    measureInWindow: (wrapper, tell) => {
      const at = placeOf(wrapper)
      tell(at.x, at.y, at.width, at.height)
    },
    measureLayout: (wrapper, relative, fail, tell) => {
      if (!viewOf(wrapper) || !viewOf(relative)) return fail()
      const [at, from] = [placeOf(wrapper, false), placeOf(relative, false)]
      tell(at.x - from.x, at.y - from.y, at.width, at.height)
    },
    getBoundingClientRect: (wrapper, withMotion) => {
      const at = placeOf(wrapper, withMotion)
      return own([at.x, at.y, at.width, at.height])
    },
    getScrollPosition: wrapper => {
      const { x, y } = screen.scrolling.offsetOf(screen.recordOf(wrapper))
      return own([x, y])
    },
    isConnected: wrapper => Boolean(viewOf(wrapper)),
    compareDocumentPosition: () => 0,
    getParentNode: wrapper => screen.parent(viewOf(wrapper))?.handle,
    getChildNodes: wrapper => viewOf(wrapper)?.children.map(child => child.handle) ?? [],
    getTagName: wrapper => `RN:${screen.recordOf(wrapper).name}`,
    linkRootNode: () => vm.runInContext('({})', context),
  }
}
