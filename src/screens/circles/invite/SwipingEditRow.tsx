import type { ReactNode } from 'react'

import { openScreen } from '@/platform/navigation'
import type { Contact, PhoneContact } from '@/services/records/social'
import { SwipeButton } from '@/ui/lists/SwipeButton'
import { SwipeRows } from '@/ui/lists/SwipeRows'
import { colorPalette } from '@/ui/theme'

type Person = (Contact | PhoneContact) & { disable?: boolean }

type Props = {
  /** The rows as they are drawn, in the order of `data`. */
  children: ReactNode
  data: Person[]
  /** A row was pulled over half its width. */
  handleDelete?: (id: string) => void
  /** Every change closes the open row. */
  toggleRow?: unknown
}

/** People whose rows are pulled aside to correct them. */
export const SwipingEditRow = (props: Props) => (
  <SwipeRows
    {...props}
    hidden={(data: Person) => (
      <SwipeButton
        color={colorPalette.cyan[900]}
        name={data.Name}
        onPress={() => openScreen('CirclesStack', { screen: 'EditContact', params: { data } })}
        text="Edit"
      />
    )}
  />
)
