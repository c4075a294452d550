import type { Cut } from '@/platform/photoFile'

export type Size = { width: number; height: number }

/** The photo's pixel at the frame's centre, and layout units per pixel. */
export type CropView = { x: number; y: number; scale: number }

export const LARGEST_ZOOM = 6

/** The least scale at which the photo covers the frame. */
export const fillingScale = (photo: Size, frame: Size) =>
  Math.max(frame.width / photo.width, frame.height / photo.height)

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), Math.max(least, most))

/** Clamps the view so that the photo covers the frame. */
const keepCovered = (view: CropView, photo: Size, frame: Size): CropView => {
  const least = fillingScale(photo, frame)
  const scale = clamp(view.scale, least, least * LARGEST_ZOOM)
  const half = { x: frame.width / scale / 2, y: frame.height / scale / 2 }
  return {
    scale,
    x: clamp(view.x, half.x, photo.width - half.x),
    y: clamp(view.y, half.y, photo.height - half.y),
  }
}

export const startingView = (photo: Size, frame: Size) =>
  keepCovered({ x: photo.width / 2, y: photo.height / 2, scale: 0 }, photo, frame)

/** Moves the photo by layout units. */
export const moveView = (view: CropView, right: number, down: number, photo: Size, frame: Size) =>
  keepCovered({ ...view, x: view.x - right / view.scale, y: view.y - down / view.scale }, photo, frame)

/** Zooms around a fixed point, relative to the frame's centre. */
export const zoomView = (view: CropView, factor: number, at: { x: number; y: number }, photo: Size, frame: Size) => {
  const { scale } = keepCovered({ ...view, scale: view.scale * factor }, photo, frame)
  const shift = 1 / view.scale - 1 / scale
  return keepCovered({ scale, x: view.x + at.x * shift, y: view.y + at.y * shift }, photo, frame)
}

/** The visible part of the photo, in whole pixels. */
export const cutOfView = ({ x, y, scale }: CropView, photo: Size, frame: Size): Cut => {
  const width = Math.max(1, Math.min(photo.width, Math.round(frame.width / scale)))
  const height = Math.max(1, Math.min(photo.height, Math.round(frame.height / scale)))
  return {
    originX: clamp(Math.round(x - width / 2), 0, photo.width - width),
    originY: clamp(Math.round(y - height / 2), 0, photo.height - height),
    width,
    height,
  }
}
