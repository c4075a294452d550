import { z } from 'zod'

/**
 * The path of an uploaded picture, or "" for any other address: local files can't be loaded elsewhere, and external
 * URLs would reveal their viewers to a foreign server.
 */
export const ownPicture = (photo: string) => {
  const key = /^(?:(?:https?:\/\/[^?#]+\/)?public\/)?((?:photos|profile|trips|samples)\/[\w-]+(?:\.\w*)?)$/.exec(
    photo,
  )?.[1]
  return key ? `public/${key}` : ''
}

/** "" removes the picture. */
export const storedPhoto = z
  .string()
  .max(2000)
  .refine(photo => !photo || ownPicture(photo), 'Please choose a picture from your photos.')
  .transform(ownPicture)
