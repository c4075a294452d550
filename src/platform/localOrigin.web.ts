/** The mock backend also serves the page. */
export const localOrigin = location.origin
