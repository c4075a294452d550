import { z } from 'zod'

/**
 * A picture as records keep it: a path in the object store or an address on the web. A file on somebody's phone is
 * neither, and nobody else could see it.
 */
export const storedPhoto = z.string().max(2000).transform(photo => {
  if (/^(public\/|https?:\/\/)/.test(photo)) return photo
  return /^(photos|profile|trips|samples)\//.test(photo) ? `public/${photo}` : ''
})
