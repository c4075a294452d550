import { useState } from 'react'

import { type CardField, type CardReport, changeCard, emptyCard } from './cardForm'

/** Holds what is typed of a card, and reports it after every change. */
export const useCreditCardForm = (onChange: (report: CardReport) => void) => {
  const [{ values, status }, setReport] = useState(emptyCard)

  const onChangeValue = (field: CardField, text: string) => {
    const report = changeCard(values, field, text)
    setReport(report)
    onChange(report)
  }
  return { values, status, onChangeValue }
}
