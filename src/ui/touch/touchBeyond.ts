/** `hitSlop` of small controls on phones. In browsers the page's style sheet extends all controls. */
export const touchBeyond = 10
