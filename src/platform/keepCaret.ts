/** Phones leave the caret where it is when a field's text is written anew. */
export const keepCaret = () => undefined
