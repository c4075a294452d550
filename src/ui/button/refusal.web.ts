import type { View } from 'react-native'

/**
 * Tells screen readers that a control refuses presses. The toolkit would disable the element altogether, which takes
 * the focus from people who press it by keyboard, so the mark is set on the element itself.
 */
export const refusal = (refuses: boolean) => ({
  ref: (view: View | null) => {
    const element = view as unknown as HTMLElement | null
    if (refuses) element?.setAttribute('aria-disabled', 'true')
    else element?.removeAttribute('aria-disabled')
  },
})
