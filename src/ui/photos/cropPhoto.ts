import { createSignal } from '@/platform/createSignal'
import type { CutPhoto } from '@/platform/photoFile'
import { onSignOut } from '@/platform/session'
import { normalize } from '@/ui/theme'

type CropRequest = {
  /** A library photo, a local file or a web address. */
  uri: string
  /** Size of the frame, 345 by 200 design units by default. */
  width?: number
  height?: number
  /** Draws a circular overlay. */
  circular?: boolean
}

/** Rejection after the user cancelled the cropper; any other one is a failure. */
export class CropCancelled extends Error {
  constructor() {
    super('The cropper was cancelled.')
    this.name = 'CropCancelled'
  }
}

export type RunningCrop = Required<CropRequest> & {
  finish: (photo: CutPhoto) => void
  cancel: () => void
}

let running: RunningCrop | undefined
const changes = createSignal()

const change = (next: RunningCrop | undefined) => {
  running = next
  changes.emit()
}

/** Opens the full-screen cropper and resolves with a new local file. */
export const cropPhoto = ({ uri, width = normalize(345), height = normalize(200), circular = false }: CropRequest) =>
  new Promise<CutPhoto>((resolve, reject) => {
    running?.cancel()
    const end = () => {
      if (running === crop) change(undefined)
    }
    const crop: RunningCrop = {
      uri,
      width,
      height,
      circular,
      finish: photo => {
        end()
        resolve(photo)
      },
      cancel: () => {
        end()
        reject(new CropCancelled())
      },
    }
    change(crop)
  })

export const runningCrop = () => running
export const subscribeToCrop = changes.subscribe

onSignOut(() => running?.cancel())
