/** Reloading the page loads the newest version. */
export const getUpdate = (_version: string | null) => location.reload()
