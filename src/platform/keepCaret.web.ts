const digitsIn = (text: string) => text.replace(/\P{Nd}/gu, '').length

/** Call it while handling typed text that will be reformatted: the browser would move the caret to the end. */
export const keepCaret = () => {
  const field = document.activeElement
  if (!(field instanceof HTMLInputElement)) return
  const { value, selectionStart } = field
  if (selectionStart === null || selectionStart === value.length) return
  const before = digitsIn(value.slice(0, selectionStart))
  // The field shows its new text by then.
  queueMicrotask(() => {
    let caret = 0
    while (caret < field.value.length && digitsIn(field.value.slice(0, caret)) < before) caret += 1
    field.setSelectionRange(caret, caret)
  })
}
