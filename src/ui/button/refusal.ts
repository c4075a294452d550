/** Marks a control as disabled for screen readers only; it still receives presses. */
export const refusal = (refuses: boolean) => ({ 'aria-disabled': refuses })
