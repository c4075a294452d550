import { addYears, format, getDaysInMonth, setDate, setHours, setMinutes, setMonth } from 'date-fns'

const ROW_HEIGHT = 36
export const TURNS_MS = 300
/** The native iOS picker, with the 10 points that its library adds. */
export const WHEEL_SIZE = { width: 330, height: 216 }
const TOP = (WHEEL_SIZE.height - ROW_HEIGHT) / 2

export const isDateWheel = node => node.name === 'RNDateTimePicker'

const round = (value, by, count) => (value + by + count) % count
const WHEELS = {
  date: [
    { width: 150, pattern: 'MMMM', turn: (day, by) => setMonth(day, round(day.getMonth(), by, 12)) },
    {
      width: 60,
      pattern: 'd',
      turn: (day, by) => setDate(day, round(day.getDate() - 1, by, getDaysInMonth(day)) + 1),
    },
    { width: 100, pattern: 'yyyy', turn: addYears },
  ],
  time: [
    { width: 90, pattern: 'h', turn: (time, by) => setHours(time, round(time.getHours(), by, 24)) },
    { width: 90, pattern: 'mm', turn: (time, by) => setMinutes(time, round(time.getMinutes(), by, 60)) },
    {
      width: 90,
      pattern: 'a',
      turn: (time, by) => {
        const hours = time.getHours() + by * 12
        return hours >= 0 && hours < 24 ? setHours(time, hours) : undefined
      },
    },
  ],
}

const viewOf = (tag, name, look, more = {}) => ({ tag, name, look, props: look, children: [], ...more })

/** Rows of a native date or time picker. A press on a row selects it. */
export const wheelRows = ({ tag, handle, props }, turnTo) => {
  const { date, mode = 'date', minimumDate, maximumDate } = props
  const now = new Date(date)
  const wheels = WHEELS[mode]
  const band = { position: 'absolute', left: 8, right: 8, top: TOP, height: ROW_HEIGHT, borderRadius: 8 }
  const rows = [viewOf(`${tag} band`, 'RCTView', { ...band, backgroundColor: '#7878801f' }, { handle })]
  let left = (WHEEL_SIZE.width - wheels.reduce((sum, { width }) => sum + width, 0)) / 2
  for (const { width, pattern, turn } of wheels) {
    for (const by of [-2, -1, 0, 1, 2]) {
      const end = turn(now, by)
      if (!end) continue
      const id = `${tag} ${pattern} ${by}`
      const look = {
        ...{ position: 'absolute', left, top: TOP + by * ROW_HEIGHT, width, height: ROW_HEIGHT },
        ...{ fontSize: 22, textAlign: 'center', textAlignVertical: 'center', color: by ? '#3c3c4399' : 'black' },
        accessible: true,
      }
      const text = viewOf(`${id} text`, 'RCTRawText', { text: format(end, pattern) })
      // Limited to the allowed range.
      const nearest = Math.max(minimumDate ?? -Infinity, Math.min(maximumDate ?? Infinity, Number(end)))
      const press = () => by && turnTo(nearest)
      rows.push(viewOf(id, 'RCTText', look, { handle, press, children: [text] }))
    }
    left += width
  }
  return rows
}
