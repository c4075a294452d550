import { launchImageLibraryAsync } from 'expo-image-picker'
import { AssetField, MediaType, Query } from 'expo-media-library'
import { Platform } from 'react-native'

import { MOST_PHOTOS, type Photo, photoExtension } from './photoTypes'

export type { Photo } from './photoTypes'

// Android has no creation time for received or downloaded pictures, and would sort them last.
const newestBy = Platform.OS === 'android' ? AssetField.MODIFICATION_TIME : AssetField.CREATION_TIME

/** Newest first. With limited access only the selected photos. */
export const loadPhotos = async (): Promise<Photo[]> => {
  const found = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: newestBy, ascending: false })
    .limit(MOST_PHOTOS)
    .exeForMetadata()
  // An asset's id is also its address. Looking up file paths would take a call per photo.
  return found.map(({ id, filename }) => ({ id, uri: id, extension: photoExtension(filename) }))
}

/** Opens the system's photo picker. Resolves with an empty list when it is cancelled. */
export const choosePhotos = async (): Promise<Photo[]> => {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 })
  return (assets ?? []).map(({ assetId, uri, fileName }) => ({
    id: assetId ?? uri,
    uri,
    extension: photoExtension(fileName ?? uri),
  }))
}
