import { useEffect, useRef } from 'react'

import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

const SEEN_AFTER_MS = 2000

/** A sheet that opens by itself on the first visit on this device. */
export const useOnceSheet = (isSeen: () => Promise<boolean>, setSeen: () => Promise<void>) => {
  const sheet = useRef<SheetRef>(null)
  useEffect(() => {
    const explain = async () => {
      if (!(await isSeen())) sheet.current?.present()
    }
    explain().catch(error => console.warn('It could not be read whether saving was explained:', error))
    // Who leaves at once has been here all the same, so the timer runs on.
    setTimeout(() => {
      setSeen().catch(console.warn)
    }, SEEN_AFTER_MS)
  }, [isSeen, setSeen])
  return sheet
}
