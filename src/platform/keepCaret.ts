/** Phones keep the caret when a field's text is reformatted. */
export const keepCaret = () => undefined
