import { Image } from 'expo-image'
import { useState } from 'react'

import { normalize } from '@/ui/theme'

type Size = { width: number; height: number }
type Props = {
  logo: string | undefined
  name?: string
  /** Used until the image's size is known. */
  defaultWidth?: number
}

const HEIGHT = 30
const DEFAULT_HEIGHT = 27

const fitted = ({ width, height }: Size): Size => ({
  width: Math.min(Math.max((HEIGHT * width) / height, 50), 100),
  height: HEIGHT,
})

/** Scales the logo to a fixed height within a width range. */
export const OperatorLogo = ({ logo, name = '', defaultWidth = 81 }: Props) => {
  // List rows are recycled, so the size is kept with its logo.
  const [measured, setMeasured] = useState<Size & { logo: string }>()
  const { width, height } =
    measured && measured.logo === logo ? measured : { width: defaultWidth, height: DEFAULT_HEIGHT }
  return logo ? (
    <Image
      accessibilityLabel={name}
      contentFit="contain"
      contentPosition="left"
      onError={({ error }) => console.warn('Error getting image size:', error)}
      onLoad={({ source }) => source.height && setMeasured({ ...fitted(source), logo })}
      recyclingKey={logo}
      source={logo}
      style={{ height: normalize(height), width: normalize(width) }}
    />
  ) : null
}
