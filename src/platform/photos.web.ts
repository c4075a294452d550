import { showAlert } from './alert'
import { newId } from './newId'
import { MOST_PHOTOS, type Photo, photoExtension } from './photoTypes'
import { pictureAddress } from './pictureAddress'

export type { Photo } from './photoTypes'

// Named one by one, so that an iPhone hands over its own format as JPEG.
const FORMATS = 'image/jpeg,image/png,image/webp,image/gif,image/avif,image/bmp'

/** Opens the browser's file chooser. The chosen pictures stay on this device, under an address of this page. */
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

/** A page has no library: whoever has just pressed something to see photos is asked for some. */
export const loadPhotos = async (): Promise<Photo[]> => (navigator.userActivation?.isActive ? choosePhotos() : [])
