/** The services respond with JSON or plain text, so an HTML page comes from a proxy. */
export const isWebPage = (body: string) => body.trimStart().startsWith('<')
