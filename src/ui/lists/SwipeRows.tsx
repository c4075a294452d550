import { Children, type ReactNode, useState } from 'react'
import { View } from 'react-native'

import { SwipeRow } from './SwipeRow'

type SwipeRowsProps<Row> = {
  /** One child per entry of `data`, in the same order. */
  children: ReactNode
  /** A row with `disable` doesn't stay open. */
  data: Row[]
  /** The action below a row, 75 wide. */
  hidden: (row: Row) => ReactNode
  /** Called when a row was swiped over more than half its width. */
  handleDelete?: (id: string) => void
  /** Closes the open row on every change. */
  toggleRow?: unknown
}

/** Only one row is open at a time. */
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
