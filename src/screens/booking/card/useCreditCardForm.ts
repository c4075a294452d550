import { useRef, useState } from 'react'

import { type CardField, type CardReport, changeCard, emptyCard } from './cardForm'

/** Holds what is typed of a card, and reports it after every change. */
export const useCreditCardForm = (onChange: (report: CardReport) => void) => {
  const [{ values, status }, setReport] = useState(emptyCard)
  // A phone that knows the card fills in all fields at once, before they are drawn again.
  const latest = useRef(emptyCard)

  const onChangeValue = (field: CardField, text: string) => {
    latest.current = changeCard(latest.current.values, field, text)
    setReport(latest.current)
    onChange(latest.current)
  }
  return { values, status, onChangeValue }
}
