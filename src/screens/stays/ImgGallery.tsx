import { useEffect } from 'react'

import { Orientation } from '@/platform/orientation'
import { PictureViewer } from '@/ui/photos/PictureViewer'

type Props = { visible: boolean; setIsVisible: (isVisible: boolean) => void; tempMembers: string[] }

/** Full-screen gallery, during which the device may rotate. */
export const ImgGallery = ({ visible, setIsVisible, tempMembers }: Props) => {
  useEffect(() => {
    if (!visible) return
    Orientation.unlockAllOrientations()
    return Orientation.lockToPortrait
  }, [visible])

  const close = () => {
    // Lock before closing, so that the page below never shows in landscape.
    Orientation.lockToPortrait()
    setIsVisible(false)
  }
  return visible ? <PictureViewer onClose={close} pictures={tempMembers} /> : null
}
