import { type Ref, useImperativeHandle, useRef } from 'react'

import type { SheetRef } from '@/platform/sheet'

/** For a sheet that closes itself and is also controlled through a forwarded ref. */
export const useForwardedSheetRef = (ref: Ref<SheetRef> | undefined) => {
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])
  return sheet
}
