import { type Ref, useImperativeHandle, useRef } from 'react'

import type { SheetRef } from '@/platform/sheet'

/** For a sheet that also closes itself: its holder opens and closes it by the same reference. */
export const useForwardedSheetRef = (ref: Ref<SheetRef> | undefined) => {
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])
  return sheet
}
