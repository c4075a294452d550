import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

type Props = {
  isSaved: boolean
  /** Of the empty heart. */
  size?: number
}

/** The heart on which people press to save an offer to a trip. It is filled once a trip holds the offer. */
export const SaveHeart = ({ isSaved, size = 24 }: Props) =>
  isSaved ? (
    <Icon color={colorPalette.error[900]} name="HeartFilled" size={20} />
  ) : (
    <Icon name="HeartDefault" size={size} />
  )
