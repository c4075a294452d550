import type { ReactNode } from 'react'

import { SwipeButton } from '@/ui/lists/SwipeButton'
import { SwipeRows } from '@/ui/lists/SwipeRows'
import { colorPalette } from '@/ui/theme'

import type { PersonRow } from './memberRows'

type Props = {
  /** The rows as they are drawn, in the order of `data`. */
  children: ReactNode
  data: PersonRow[]
  /** "Delete" was pressed, or the row pulled over half its width. */
  handleDelete: (id: string) => void
  /** Every change closes the open row. */
  toggleRow: boolean
}

/** People whose rows the circle's owner pulls aside to remove them. */
export const SwipingRow = ({ data, handleDelete, ...rows }: Props) => (
  <SwipeRows
    {...rows}
    // The owner's row, or the first one of a circle without an owner, doesn't stay open.
    data={data.map((person, index) => ({ ...person, disable: index === 0 && person.Type === 'MEMBER' }))}
    handleDelete={handleDelete}
    hidden={({ Id, Name }) => (
      <SwipeButton color={colorPalette.error[900]} name={Name} onPress={() => handleDelete(Id)} text="Delete" />
    )}
  />
)
