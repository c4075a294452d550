/** Somebody is writing in a field. */
export const isTyping = () => document.activeElement?.matches('input, textarea') ?? false
