/** A page lets go of chosen pictures by their addresses (pictureAddress.ts); the rest is the browser's own cache. */
export const forgetPictures = async () => undefined
