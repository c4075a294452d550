import { openMap } from '@/platform/openMap'
import { openAppLink } from '@/platform/pendingLink'
import { settings } from '@/platform/settings'

/** URL of a stored photo, which records hold by path. */
export const getImageCDNUrl = (path: string | null | undefined) => {
  if (!path || path.startsWith('http')) return path ?? ''
  const folder = /public|protected|private/.test(path) ? '' : 'public/'
  return `${settings.photos.replace(/\/$/, '')}/${folder}${path.replace(/^\//, '')}`
}

export const getairlinesLogo = (carrier: string | null | undefined) =>
  carrier ? `${settings.airlineLogos}flights/carrier-48x48/${encodeURIComponent(carrier.toLowerCase())}.png` : ''

export const getDirection = openMap

const APP_LINK = /^zovuroriz:\/\//i

/** Opens the screen of a notification's link. Notifications can be forged, so only links into the app are allowed. */
export const navigateToDeepUrl = async (address: string | null | undefined) => {
  const link = address?.trim() ?? ''
  if (APP_LINK.test(link)) await openAppLink(link).catch(() => undefined)
}
