import EmptyImage from '@assets/marks/EmptyImage.png'

import { PictureRow } from './PictureRow'

type Props = {
  details: { id: string; title: string; cover?: string }
  handlePress: () => void
}

export const CircleView = ({ details: { title, cover = '' }, handlePress }: Props) => (
  <PictureRow isRound onPress={handlePress} placeholder={EmptyImage} title={title} uri={cover} />
)
