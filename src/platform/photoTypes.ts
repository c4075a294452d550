/** From the device's library or the browser's file chooser. */
export type Photo = {
  id: string
  /** For display and the cropper. Uploads need the address of a cropped photo. */
  uri: string
  /** Lower case, without a dot; "" for an unknown one. */
  extension: string
}

/** Rotated upright, with its size in pixels. */
export type OpenPhoto = { uri: string; width: number; height: number }

export type Cut = { originX: number; originY: number; width: number; height: number }

/** `uri` can be uploaded. */
export type CutPhoto = { uri: string; extension: string }

export const MOST_PHOTOS = 100

const EXTENSIONS = ['jpg', 'jpeg', 'png', 'webp', 'gif', 'heic', 'heif', 'avif', 'bmp']

/** Becomes part of the uploaded file's name, so only known extensions pass. */
export const photoExtension = (fileName: string | null | undefined) => {
  const ending = fileName?.split('.').at(-1)?.toLowerCase() ?? ''
  return EXTENSIONS.includes(ending) ? ending : ''
}
