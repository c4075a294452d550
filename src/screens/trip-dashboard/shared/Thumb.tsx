import cyan from '@assets/marks/like-cyan.png'
import gray from '@assets/marks/like-gray.png'
import yellow from '@assets/marks/like-yellow.png'
import { Image } from 'expo-image'

const pictures = { cyan, gray, yellow }

type Props = { color: keyof typeof pictures; size: number; isDown?: boolean }

export const Thumb = ({ color, size, isDown = false }: Props) => (
  <Image source={pictures[color]} style={[{ height: size, width: size }, isDown && { transform: [{ scaleY: -1 }] }]} />
)
