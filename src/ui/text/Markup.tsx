import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { openAddress } from '@/platform/openAddress'
import { type MarkupRun, readMarkup } from '@/services/utils/markup'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { Text } from './Text'

type MarkupProps = {
  /** HTML from a supplier. Scripts, styles and embedded content are dropped. */
  html: string
  style?: StyleProp<TextStyle>
  /** Styles by element, merged over the defaults; `hr` styles dividers. */
  tagStyles?: Record<string, TextStyle>
  /** Also opens links without encryption. */
  opensHttp?: boolean
}

export const Markup = ({ html, style, tagStyles = {}, opensHttp = false }: MarkupProps) => {
  // Nested texts don't inherit the colour.
  const { color } = StyleSheet.flatten(style) ?? {}
  const runOf = ({ text, tags, href: address = '' }: MarkupRun, index: number) => {
    const href = opensHttp || address.startsWith('https') ? address : undefined
    const names = href ? [...tags, 'a'] : tags
    return names.length ? (
      <Text
        key={index}
        onPress={href ? () => openAddress(href) : undefined}
        role={href ? 'link' : undefined}
        style={[color && { color }, ...names.map(tag => [looks[tag], tagStyles[tag]])]}
      >
        {text}
      </Text>
    ) : (
      text
    )
  }

  return (
    <View>
      {readMarkup(html).map(({ tag, marker, runs }, index) => {
        if (tag === 'hr') return <View key={index} style={[styles.line, tagStyles.hr as ViewStyle]} />
        const { marginBottom = 10, marginTop, ...look } = StyleSheet.flatten([looks[tag], tagStyles[tag]]) ?? {}
        return (
          <View key={index} style={[styles.block, { marginBottom, marginTop: index ? marginTop : 0 }]}>
            {marker ? <Text style={[styles.text, style, look, styles.marker]}>{marker}</Text> : null}
            <Text role={/^h\d$/.test(tag) ? 'heading' : undefined} style={[styles.text, style, look, styles.words]}>
              {runs.map(runOf)}
            </Text>
          </View>
        )
      })}
    </View>
  )
}

const heading = (size: number, marginBottom: number): TextStyle => ({
  fontSize: normalize(size),
  fontWeight: '700',
  lineHeight: normalize(size + 6),
  marginBottom: normalize(marginBottom),
  marginTop: normalize(8),
})

const looks: Record<string, TextStyle | undefined> = {
  h1: heading(20, 15),
  h2: heading(18, 12),
  h3: heading(16, 10),
  h4: heading(14, 10),
  h5: heading(14, 10),
  h6: heading(14, 10),
  li: { marginBottom: normalize(5) },
  b: { fontWeight: '700' },
  strong: { fontWeight: '700' },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  a: { color: colorPalette.cyan[900] },
}

const styles = StyleSheet.create({
  text: { fontSize: normalize(14), lineHeight: normalize(20) },
  block: { flexDirection: 'row' },
  marker: { minWidth: 18 },
  words: { flex: 1 },
  line: { backgroundColor: colorPalette.black[300], height: 1, marginVertical: 10 },
})
