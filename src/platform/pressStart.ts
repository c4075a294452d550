import { createSignal } from './createSignal'

/** Notifies at the start of each press, before the pressed control reacts. */
export const { emit: emitPressStart, subscribe: onPressStart } = createSignal()
