type Open = (path: string) => void

let open: Open | undefined
let waiting: string | undefined

/** Opens a link of the app itself, such as "zovuroriz://trips". Before anybody is signed in the newest one waits. */
export const openAppLink = async (link: string) => {
  const path = link.replace(/^[a-z]+:\/*/i, '')
  if (open) open(path)
  else waiting = path
}

/** Names what opens links from now on, until the result is called. */
export const openAppLinksWith = (handler: Open) => {
  open = handler
  if (waiting !== undefined) handler(waiting)
  waiting = undefined
  return () => {
    open = undefined
  }
}
