import type { Cut } from '@/platform/photoFile'

export type Size = { width: number; height: number }

/** What a frame shows of a photo: the photo's point in the frame's middle, and how large one of its pixels is drawn. */
export type CropView = { x: number; y: number; scale: number }

export const LARGEST_ZOOM = 6

/** The scale at which a photo just fills the frame. */
export const fillingScale = (photo: Size, frame: Size) =>
  Math.max(frame.width / photo.width, frame.height / photo.height)

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), Math.max(least, most))

/** The nearest view at which the photo covers the whole frame. */
const keepCovered = (view: CropView, photo: Size, frame: Size): CropView => {
  const least = fillingScale(photo, frame)
  const scale = within(view.scale, least, least * LARGEST_ZOOM)
  const half = { x: frame.width / scale / 2, y: frame.height / scale / 2 }
  return {
    scale,
    x: within(view.x, half.x, photo.width - half.x),
    y: within(view.y, half.y, photo.height - half.y),
  }
}

export const startingView = (photo: Size, frame: Size) =>
  keepCovered({ x: photo.width / 2, y: photo.height / 2, scale: 0 }, photo, frame)

/** Moves the photo under the frame, by lengths on the screen. */
export const moveView = (view: CropView, right: number, down: number, photo: Size, frame: Size) =>
  keepCovered({ ...view, x: view.x - right / view.scale, y: view.y - down / view.scale }, photo, frame)

/** Zooms around a point, which is measured from the frame's middle and stays where it is. */
export const zoomView = (view: CropView, factor: number, at: { x: number; y: number }, photo: Size, frame: Size) => {
  const { scale } = keepCovered({ ...view, scale: view.scale * factor }, photo, frame)
  const shift = 1 / view.scale - 1 / scale
  return keepCovered({ scale, x: view.x + at.x * shift, y: view.y + at.y * shift }, photo, frame)
}

/** The part of the photo that stands in the frame, in whole pixels. */
export const cutOfView = ({ x, y, scale }: CropView, photo: Size, frame: Size): Cut => {
  const width = Math.max(1, Math.min(photo.width, Math.round(frame.width / scale)))
  const height = Math.max(1, Math.min(photo.height, Math.round(frame.height / scale)))
  return {
    originX: within(Math.round(x - width / 2), 0, photo.width - width),
    originY: within(Math.round(y - height / 2), 0, photo.height - height),
    width,
    height,
  }
}
