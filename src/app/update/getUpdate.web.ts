/** A page brings its newest version by itself when it loads. */
export const getUpdate = (_version: string | null) => location.reload()
