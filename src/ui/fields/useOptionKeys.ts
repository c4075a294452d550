import type { ViewProps } from 'react-native'

export type OptionKeys = {
  /** Of the list; its options are called by it and their number. */
  id: string
  options: { label: string }[]
  marked: number
  autoFocus?: boolean
  onMark: (index: number) => void
  onPick?: () => void
}

/** What a list of options does on a phone's keyboard: nothing. */
export const useOptionKeys = (_list: OptionKeys): ViewProps => ({})
