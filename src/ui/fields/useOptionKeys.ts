import type { ViewProps } from 'react-native'

export type OptionKeys = {
  /** Of the list. An option's id is the same with its place behind it. */
  id: string
  options: { label: string }[]
  marked: number
  autoFocus?: boolean
  onMark: (index: number) => void
  onPick?: () => void
}

/** What a list of options does on a phone's keyboard: nothing. */
export const useOptionKeys = (_list: OptionKeys): ViewProps => ({})
