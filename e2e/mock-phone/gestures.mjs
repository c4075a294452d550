const TAP = [
  { state: 2, oldState: 0 },
  { state: 4, oldState: 2 },
  { state: 5, oldState: 4 },
]

/** The native side of gesture-handler: taps on registered views. */
export class Gestures {
  handlers = new Map()
  constructor(phone) {
    this.phone = phone
  }

  module = {
    install: () => true,
    installUIRuntimeBindings: () => true,
    createGestureHandler: (name, tag) => void this.handlers.set(tag, { name, tag }),
    attachGestureHandler: (tag, view, action) => void Object.assign(this.handlers.get(tag) ?? {}, { view, action }),
    dropGestureHandler: tag => void this.handlers.delete(tag),
  }

  tap(path, { pageX, pageY, locationX, locationY }) {
    const place = {
      x: locationX,
      y: locationY,
      absoluteX: pageX,
      absoluteY: pageY,
      numberOfPointers: 1,
      pointerType: 0,
    }
    for (const { name, tag, view, action } of this.handlers.values()) {
      if (name !== 'TapGestureHandler' || !path.some(node => node.tag === view)) continue
      for (const step of TAP) {
        const event = { ...place, ...step, handlerTag: tag, handlerData: place }
        this.tell(view, action, { ...event, nativeEvent: event })
      }
    }
  }
  tell(view, action, event) {
    const { phone } = this
    // The handler's action type decides the target: the UI thread, a global event or an event of the view.
    if (action === 1) phone.reanimated.hear(view, /onGestureHandler(StateChange|Event)/, event)
    else if (action === 4) phone.emit('onGestureHandlerStateChange', event)
    else phone.screen.send(phone.screen.node(view), 'onGestureHandlerStateChange', event)
  }
}
