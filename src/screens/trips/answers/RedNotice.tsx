import alertRed from '@assets/marks/alertRed.png'
import type { ReactNode } from 'react'

import { NoteBox } from '@/ui/status/NoteBox'

/** Warning box for options that need an agent. */
export const RedNotice = ({ children }: { children: ReactNode }) => (
  <NoteBox color="#fdecea" picture={alertRed} role="alert">
    {children}
  </NoteBox>
)
