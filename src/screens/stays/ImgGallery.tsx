import { useEffect } from 'react'

import { Orientation } from '@/platform/orientation'
import { PictureViewer } from '@/ui/photos/PictureViewer'

type Props = { visible: boolean; setIsVisible: (isVisible: boolean) => void; tempMembers: string[] }

/** Pictures that fill the screen. Meanwhile the device may be turned. */
export const ImgGallery = ({ visible, setIsVisible, tempMembers }: Props) => {
  useEffect(() => {
    if (!visible) return
    Orientation.unlockAllOrientations()
    return Orientation.lockToPortrait
  }, [visible])

  const close = () => {
    // First, so that the page below never shows sideways.
    Orientation.lockToPortrait()
    setIsVisible(false)
  }
  return visible ? <PictureViewer onClose={close} pictures={tempMembers} /> : null
}
