import StarGray from '@assets/marks/StarGray.png'
import star from '@assets/marks/star.png'
import { Image, type ImageStyle, type StyleProp } from 'react-native'

type StarsProps = {
  /** Parts of a star aren't drawn. */
  times?: number | null
  inactive?: boolean
  /** Of every star. */
  style?: StyleProp<ImageStyle>
}

/** A row's worth of stars; the caller lays them out. */
export const Stars = ({ times, inactive = false, style }: StarsProps) =>
  Array.from({ length: Math.max(0, Math.floor(times ?? 0)) }, (_, index) => (
    <Image key={index} source={inactive ? StarGray : star} style={style} />
  ))
