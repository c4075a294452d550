import type { ViewProps } from 'react-native'

export type OptionKeys = {
  /** The list's id; an option's id has its index appended. */
  id: string
  options: { label: string }[]
  marked: number
  autoFocus?: boolean
  onMark: (index: number) => void
  onPick?: () => void
}

/** For browsers only. */
export const useOptionKeys = (_list: OptionKeys): ViewProps => ({})
