import { Directory, Paths } from 'expo-file-system'
import { Image } from 'expo-image'

/** Cache folders in which picker and cropper leave copies. */
const COPIES = ['ImagePicker', 'ImageManipulator']

/** Clears the picture caches at sign-out. */
export const forgetPictures = async () => {
  for (const name of COPIES) {
    const folder = new Directory(Paths.cache, name)
    if (folder.exists) folder.delete()
  }
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()])
}
