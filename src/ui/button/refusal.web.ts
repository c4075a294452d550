import type { View } from 'react-native'

import { elementOf } from '@/platform/browser/elementOf'

/**
 * Marks a control as disabled for screen readers only. react-native-web would disable the element, which drops the
 * keyboard focus, so the attribute is set on the element directly.
 */
export const refusal = (refuses: boolean) => ({
  ref: (view: View | null) => {
    const element = elementOf(view)
    if (refuses) element?.setAttribute('aria-disabled', 'true')
    else element?.removeAttribute('aria-disabled')
  },
})
