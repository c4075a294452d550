import alertRed from '@assets/marks/alertRed.png'
import type { ReactNode } from 'react'

import { NoteBox } from '@/ui/status/NoteBox'

/** Says what can't be done in the app. */
export const RedNotice = ({ children }: { children: ReactNode }) => (
  <NoteBox color="#fdecea" picture={alertRed} role="alert">
    {children}
  </NoteBox>
)
