import { Directory, Paths } from 'expo-file-system'
import { Image } from 'expo-image'

/** Where the gallery and the cropper leave their copies. */
const COPIES = ['ImagePicker', 'ImageManipulator']

/** Removes the pictures that somebody chose or looked at from this phone's memory and cache. */
export const forgetPictures = async () => {
  for (const name of COPIES) {
    const folder = new Directory(Paths.cache, name)
    if (folder.exists) folder.delete()
  }
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()])
}
