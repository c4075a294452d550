const initial = (word: string | undefined) => [...(word ?? '')][0] ?? ''

/** "Ana Maria Costa" → "Ana C." */
export const shortName = (name: string) => {
  const words = name.split(/\s+/).filter(Boolean)
  return words.length > 1 ? `${words[0]} ${initial(words.at(-1))}.` : name
}
