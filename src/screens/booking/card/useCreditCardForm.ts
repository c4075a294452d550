import { useRef, useState } from 'react'

import { type CardField, type CardReport, changeCard, emptyCard } from './cardForm'

export const useCreditCardForm = (onChange: (report: CardReport) => void) => {
  const [{ values, status }, setReport] = useState(emptyCard)
  // Autofill changes all fields before the next render.
  const latest = useRef(emptyCard)

  const onChangeValue = (field: CardField, text: string) => {
    latest.current = changeCard(latest.current.values, field, text)
    setReport(latest.current)
    onChange(latest.current)
  }
  return { values, status, onChangeValue }
}
