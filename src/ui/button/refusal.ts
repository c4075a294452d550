/** Tells screen readers that a control refuses presses, though it still takes them. */
export const refusal = (refuses: boolean) => ({ 'aria-disabled': refuses })
