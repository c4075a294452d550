type Open = (path: string) => void

let open: Open | undefined
let waiting: string | undefined

/**
 * Opens a link such as "zovuroriz://trips". Until a handler is set, which takes a signed-in user, the newest link
 * waits.
 */
export const openAppLink = async (link: string) => {
  const path = link.replace(/^[a-z]+:\/*/i, '')
  if (open) open(path)
  else waiting = path
}

/** Sets the handler of links. Returns a function that removes it. */
export const openAppLinksWith = (handler: Open) => {
  open = handler
  if (waiting !== undefined) handler(waiting)
  waiting = undefined
  return () => {
    open = undefined
  }
}
