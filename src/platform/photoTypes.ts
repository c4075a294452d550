/** A photo of the device's library, or one that was chosen in the browser. */
export type Photo = {
  id: string
  /** Where pictures and the cropper find it. Uploads need a cropped photo's address. */
  uri: string
  /** In small letters and without a dot; "" when the name has none or another one than photos have. */
  extension: string
}

/** A photo that lies upright, with its size in pixels. */
export type OpenPhoto = { uri: string; width: number; height: number }

export type Cut = { originX: number; originY: number; width: number; height: number }

/** A new file: uploads take its address. */
export type CutPhoto = { uri: string; extension: string }

export const MOST_PHOTOS = 100

const EXTENSIONS = ['jpg', 'jpeg', 'png', 'webp', 'gif', 'heic', 'heif', 'avif', 'bmp']

/** Names of uploaded files end in it, so nothing but a known one may pass. */
export const photoExtension = (fileName: string | null | undefined) => {
  const ending = fileName?.split('.').at(-1)?.toLowerCase() ?? ''
  return EXTENSIONS.includes(ending) ? ending : ''
}
