import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

type Props = {
  isSaved: boolean
  /** Size of the empty heart; the filled one is always 20. */
  size?: number
}

/** Filled when the offer is saved to a trip. */
export const SaveHeart = ({ isSaved, size = 24 }: Props) =>
  isSaved ? (
    <Icon color={colorPalette.error[900]} name="HeartFilled" size={20} />
  ) : (
    <Icon name="HeartDefault" size={size} />
  )
