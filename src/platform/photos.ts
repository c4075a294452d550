import { launchImageLibraryAsync } from 'expo-image-picker'
import { AssetField, MediaType, Query } from 'expo-media-library'
import { Platform } from 'react-native'

import { MOST_PHOTOS, type Photo, photoExtension } from './photoTypes'

export type { Photo } from './photoTypes'

// Android knows no creation time of pictures that were sent or saved, and would show them last.
const newestBy = Platform.OS === 'android' ? AssetField.MODIFICATION_TIME : AssetField.CREATION_TIME

/** The newest photos of the phone's library, as far as the app may see them. */
export const loadPhotos = async (): Promise<Photo[]> => {
  const found = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: newestBy, ascending: false })
    .limit(MOST_PHOTOS)
    .exeForMetadata()
  // An asset's id is its address as well. Its file would have to be fetched first, one by one.
  return found.map(({ id, filename }) => ({ id, uri: id, extension: photoExtension(filename) }))
}

/** Opens the system's own gallery, which shows all photos. Nothing when the person leaves it. */
export const choosePhotos = async (): Promise<Photo[]> => {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 })
  return (assets ?? []).map(({ assetId, uri, fileName }) => ({
    id: assetId ?? uri,
    uri,
    extension: photoExtension(fileName ?? uri),
  }))
}
