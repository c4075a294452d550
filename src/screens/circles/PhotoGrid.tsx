import type { Photo } from '@/platform/photos'

export type PhotoGridProps = {
  photos: Photo[]
  chosenId?: string
  onChoose: (photo: Photo) => void
  onOpenGallery: () => void
}

export const PhotoGrid = (_props: PhotoGridProps) => null
