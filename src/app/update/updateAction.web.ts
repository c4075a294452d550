/** Reloading the page loads the newest version. */
export const updateAction = (_version: string | null) => () => location.reload()
