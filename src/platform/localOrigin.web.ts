/** Where the local backend answers: it serves the page as well. */
export const localOrigin = location.origin
