/** Whether a text holds every word of a search, in any order. */
export const holdsWords = (text: string, search: string) =>
  search
    .toLowerCase()
    .split(' ')
    .every(word => text.toLowerCase().includes(word))
