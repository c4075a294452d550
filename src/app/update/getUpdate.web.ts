/** A page brings its newest version by itself when it loads. */
export const getUpdate = async (_version: string | null) => location.reload()
