import { Platform } from 'react-native'

import { openAddress } from './openAddress'

// Brackets end the label of a geo link, and encodeURIComponent keeps them.
const encode = (text: string) => encodeURIComponent(text).replaceAll('(', '%28').replaceAll(')', '%29')

const mapLink = (place: string, label: string) => {
  if (Platform.OS === 'ios') return `maps://0,0?q=${encode(label)}@${place}`
  return `geo:0,0?q=${place}${label && `(${encode(label)})`}`
}

export const openMap = (latitude: number | string, longitude: number | string, label = '') =>
  openAddress(mapLink(`${latitude},${longitude}`, label))
