/*
 * Renders a bold title with an optional icon beside it and a description below, each only when its
 * text is non-empty. The icon sits in the title's row, so it doesn't appear without `text`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  text?: string
  description?: string
  /** Shown after the question. */
  icon?: ReactNode
}

/** Heading and description of a form step. */
export const Question = ({ text, description, icon }: Props) => (
  <View style={styles.question}>
    {text ? (
      <View style={styles.row}>
        <Text h5 role="heading" style={styles.text}>
          {text}
        </Text>
        {icon}
      </View>
    ) : null}
    {description ? (
      <Text body_2 style={styles.description}>
        {description}
      </Text>
    ) : null}
  </View>
)

/**
 * `flexShrink` lets a long title wrap instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  question: {
    marginBottom: normalize(32),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(10),
  },
  text: {
    flexShrink: 1,
    fontWeight: 'bold',
  },
  description: {
    marginTop: normalize(8),
    color: colorPalette.black[500],
  },
})
