import { readFileSync } from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'

export const photoFile = path.join(import.meta.dirname, '../../assets/pictures/Class-trip.webp')
const SIZE = { width: 768, height: 576 }

/** A source is an address or an object with a `uri`. */
export const addressIn = source => (typeof source === 'object' ? source?.uri : source)

const FILES = `{
  const { SharedObject } = expo
  class Path extends SharedObject {
    constructor(uri) { super(); this.uri = uri }
    validatePath() {}
    get exists() { return true }
  }
  const modules = upload => ({
    cacheDirectory: 'file:///cache',
    FileSystemDirectory: class extends Path {},
    FileSystemFile: class extends Path {},
    FileSystemUploadTask: class extends SharedObject {
      start(url, file, options) { return upload(url, options) }
    },
  })
  modules
}`
// Expo queries assets first, then loads each by its id.
const LIBRARY = `({
  Query: class extends expo.SharedObject {
    eq() { return this }
    orderBy() { return this }
    limit() { return this }
    async exeForMetadata() { return [{ id: 'content://media/1', filename: 'IMG_0001.JPG' }] }
  },
})`

/** A library with one photo. Cropping only renames it, and uploads send the original. */
export const photoModules = ({ context, own, network }) => {
  const run = code => vm.runInContext(code, context)
  const manipulate = uri => {
    let size = SIZE
    const work = {
      crop: ({ width, height }) => ((size = { width, height }), work),
      resize: ({ width }) => ((size = { width, height: (size.height * width) / size.width }), work),
      renderAsync: async () => ({
        saveAsync: async () => own({ uri: `file:///cache/${path.basename(uri, '.jpg')}-cut.jpg`, ...size }),
      }),
    }
    return work
  }
  const upload = async (url, { httpMethod, headers }) => {
    const response = await network.fetch(url, {
      method: httpMethod,
      headers: { ...headers },
      body: readFileSync(photoFile),
    })
    return own({ status: response.status, headers: {}, body: await response.text() })
  }
  return {
    ExpoImageManipulator: { manipulate },
    ExpoMediaLibraryNext: run(LIBRARY),
    FileSystem: run(FILES)(upload),
  }
}
