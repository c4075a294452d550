import type { ReactNode } from 'react'

import { openScreen } from '@/platform/navigation'
import { SwipeButton } from '@/ui/lists/SwipeButton'
import { SwipeRows } from '@/ui/lists/SwipeRows'
import { colorPalette } from '@/ui/theme'

import type { AnyContact } from '../contacts/contactSections'

type Row = AnyContact & { disable?: boolean }

type Props = {
  /** The rendered rows, in the order of `data`. */
  children: ReactNode
  data: Row[]
  /** Called when a row is swiped past half its width. */
  handleDelete?: (id: string) => void
  /** Each change closes the open row. */
  toggleRow?: unknown
}

export const SwipingEditRow = (props: Props) => (
  <SwipeRows
    {...props}
    hidden={(data: Row) => (
      <SwipeButton
        color={colorPalette.cyan[900]}
        name={data.Name || data.Phone || data.Email}
        onPress={() => openScreen('CirclesStack', { screen: 'EditContact', params: { data } })}
        text="Edit"
      />
    )}
  />
)
