import { showAlert } from './alert'
import { pictureAddress } from './browser/pictureAddress'
import { newId } from './newId'
import { MOST_PHOTOS, type Photo, photoExtension } from './photoTypes'

export type { Photo } from './photoTypes'

// With explicit formats an iPhone converts its own format to JPEG.
const FORMATS = 'image/jpeg,image/png,image/webp,image/gif,image/avif,image/bmp'

/** Opens the file chooser. The pictures get object URLs of this page. */
export const choosePhotos = () =>
  new Promise<Photo[]>(resolve => {
    const chooser = document.createElement('input')
    chooser.type = 'file'
    chooser.accept = FORMATS
    chooser.multiple = true
    chooser.hidden = true
    const finish = () => {
      chooser.remove()
      const files = [...(chooser.files ?? [])]
      const pictures = files.filter(({ type }) => type.startsWith('image/'))
      if (pictures.length < files.length) showAlert('Only pictures can be uploaded.')
      resolve(
        pictures.slice(0, MOST_PHOTOS).map(file => ({
          id: newId(),
          uri: pictureAddress(file),
          extension: photoExtension(file.name),
        })),
      )
    }
    chooser.addEventListener('change', finish)
    chooser.addEventListener('cancel', finish)
    document.body.append(chooser)
    chooser.click()
  })

/** Browsers have no photo library, so the file chooser opens, which needs a preceding press. */
export const loadPhotos = async (): Promise<Photo[]> => (navigator.userActivation?.isActive ? choosePhotos() : [])
