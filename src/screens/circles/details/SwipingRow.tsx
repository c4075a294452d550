import type { ReactNode } from 'react'

import { SwipeButton } from '@/ui/lists/SwipeButton'
import { SwipeRows } from '@/ui/lists/SwipeRows'
import { colorPalette } from '@/ui/theme'

import type { MemberRow } from './memberRows'

type Props = {
  /** The rendered rows, in the order of `data`. */
  children: ReactNode
  data: MemberRow[]
  /** Called by "Delete" and by a swipe past half the width. */
  handleDelete: (id: string) => void
  /** Each change closes the open row. */
  toggleRow: boolean
}

export const SwipingRow = ({ data, handleDelete, ...rows }: Props) => (
  <SwipeRows
    {...rows}
    // The owner, or the first member of a circle without one, can't be removed.
    data={data.map((member, index) => ({ ...member, disable: index === 0 && member.Type === 'MEMBER' }))}
    handleDelete={handleDelete}
    hidden={({ Id, Name }) => (
      <SwipeButton color={colorPalette.error[900]} name={Name} onPress={() => handleDelete(Id)} text="Delete" />
    )}
  />
)
