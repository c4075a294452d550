/** What a list of options does on a phone's keyboard: nothing. */
export const useOptionKeys = (_list: {
  options: { label: string }[]
  marked: number
  autoFocus?: boolean
  onMark: (index: number) => void
  onPick: () => void
}): object => ({})
