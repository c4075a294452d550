/** `pictureAddress` revokes the addresses of chosen pictures; the HTTP cache belongs to the browser. */
export const forgetPictures = async () => undefined
