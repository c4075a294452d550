import StarGray from '@assets/marks/StarGray.png'
import star from '@assets/marks/star.png'
import { Image, type ImageStyle, type StyleProp } from 'react-native'

type StarsProps = {
  /** Rounded down to whole stars. */
  times?: number | null
  inactive?: boolean
  /** Applied to each star. */
  style?: StyleProp<ImageStyle>
}

/** Renders a fragment, without a row around the stars. */
export const Stars = ({ times, inactive = false, style }: StarsProps) =>
  Array.from({ length: Math.max(0, Math.floor(times ?? 0)) }, (_, index) => (
    <Image key={index} source={inactive ? StarGray : star} style={style} />
  ))
