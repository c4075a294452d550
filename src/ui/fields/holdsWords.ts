/** True if the text contains every word of the search, in any order. */
export const holdsWords = (text: string, search: string) =>
  search
    .toLowerCase()
    .split(' ')
    .every(word => text.toLowerCase().includes(word))
