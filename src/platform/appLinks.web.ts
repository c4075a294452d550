/** Opens a link of the app itself. A browser doesn't know the app's scheme; the same paths stand behind its address. */
export const openAppLink = async (link: string) => {
  window.location.assign(`/${link.replace(/^[^:]*:\/*/, '')}`)
}
