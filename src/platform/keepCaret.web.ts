const digitsIn = (text: string) => text.replace(/\D/g, '').length

/**
 * To be called when somebody has typed into a number whose blanks are set anew: a browser would put the caret at its end,
 * and the next digit of a correction with it.
 */
export const keepCaret = () => {
  const field = document.activeElement
  if (!(field instanceof HTMLInputElement)) return
  const { value, selectionStart } = field
  if (selectionStart === null || selectionStart === value.length) return
  const before = digitsIn(value.slice(0, selectionStart))
  // By then the field shows its new text.
  queueMicrotask(() => {
    let caret = 0
    while (caret < field.value.length && digitsIn(field.value.slice(0, caret)) < before) caret += 1
    field.setSelectionRange(caret, caret)
  })
}
