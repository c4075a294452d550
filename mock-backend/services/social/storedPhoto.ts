import { z } from 'zod'

/**
 * The path of a picture in our own object store, or "" for anything else: nobody else could see a file on somebody's
 * phone, and an address on the web would tell its owner who looks at it.
 */
export const ownPicture = (photo: string) => {
  const key = /^(?:(?:https?:\/\/[^?#]+\/)?public\/)?((?:photos|profile|trips|samples)\/[\w-]+(?:\.\w*)?)$/.exec(
    photo,
  )?.[1]
  return key ? `public/${key}` : ''
}

/** "" takes a picture away. */
export const storedPhoto = z
  .string()
  .max(2000)
  .refine(photo => !photo || ownPicture(photo), 'Please choose a picture from your photos.')
  .transform(ownPicture)
