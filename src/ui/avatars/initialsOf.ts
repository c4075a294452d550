/** The first letters of the first and the last word. A single word gives its letter twice. */
export const initialsOf = (name: string) => {
  const [first = ''] = name
  const [last = ''] = name.trim().split(/\s+/).at(-1) ?? ''
  return (first + last).toUpperCase()
}
