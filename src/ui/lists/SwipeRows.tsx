import { Children, type ReactNode, useState } from 'react'
import { View } from 'react-native'

import { SwipeRow } from './SwipeRow'

type SwipeRowsProps<Row> = {
  /** The rows as they are drawn, in the order of `data`. */
  children: ReactNode
  /** A row with `disable` doesn't stay open. */
  data: Row[]
  /** What lies under a row: a button, 75 wide. */
  hidden: (row: Row) => ReactNode
  /** A row was pulled over half its width. */
  handleDelete?: (id: string) => void
  /** Every change closes the open row, as a change of the rows does. */
  toggleRow?: unknown
}

/** Rows that are pulled to the left, one at a time. */
export const SwipeRows = <Row extends { Id: string; disable?: boolean }>({
  children,
  data,
  hidden,
  handleDelete,
  toggleRow,
}: SwipeRowsProps<Row>) => {
  const [open, setOpen] = useState<string>()
  const rows = Children.toArray(children)
  const ids = data.map(({ Id }) => Id).join()

  return (
    <View>
      {data.map((row, index) => (
        <SwipeRow
          closeKey={`${String(toggleRow)} ${ids}`}
          disabled={row.disable}
          hidden={hidden(row)}
          isOtherOpen={open !== undefined && open !== row.Id}
          key={row.Id}
          onFullSwipe={handleDelete && (() => handleDelete(row.Id))}
          onSwipe={() => setOpen(row.Id)}
        >
          {rows[index]}
        </SwipeRow>
      ))}
    </View>
  )
}
