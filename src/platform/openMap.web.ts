import { openAddress } from './openAddress'

export const openMap = (latitude: number | string, longitude: number | string, _label = '') => {
  const place = encodeURIComponent(`${latitude},${longitude}`)
  openAddress(`https://www.google.com/maps/search/?api=1&query=${place}`)
}
