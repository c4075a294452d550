import type { View } from 'react-native'

import { elementOf } from '@/platform/elementOf'

/**
 * Tells screen readers that a control refuses presses. The toolkit would disable the element altogether, which takes
 * the focus from people who press it by keyboard, so the mark is set on the element itself.
 */
export const refusal = (refuses: boolean) => ({
  ref: (view: View | null) => {
    const element = elementOf(view)
    if (refuses) element?.setAttribute('aria-disabled', 'true')
    else element?.removeAttribute('aria-disabled')
  },
})
