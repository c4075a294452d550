/** How far beyond a small control a finger may land on phones, as its `hitSlop`. The browser's page has a rule for all. */
export const touchBeyond = 10
