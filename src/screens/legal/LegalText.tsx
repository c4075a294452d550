import { StyleSheet, type TextStyle } from 'react-native'

import { HyperLink, Text } from '@/ui'
import type { TextProps } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme'

type BlockKind = 'title' | 'heading' | 'subheading' | 'paragraph'

type LinkOptions = {
  /** Font size and line height of links. */
  link: TextStyle
  /** Shows web links as plain text. */
  plainSites?: boolean
}

const kinds: Record<string, BlockKind> = { '#': 'title', '##': 'heading', '###': 'subheading' }

// Bold text and links: **bold**, [label](target).
const MARKED = /(\*\*.+?\*\*|\[[^\]]+\]\([^)]+\))/

const Runs = ({ text, link, plainSites }: LinkOptions & { text: string }) =>
  text.split(MARKED).map((run, index) => {
    const isMarked = index % 2 === 1
    if (!isMarked) return run
    if (run.startsWith('**')) {
      return (
        <Text key={index} style={styles.bold}>
          <Runs link={link} plainSites={plainSites} text={run.slice(2, -2)} />
        </Text>
      )
    }
    const [label = '', target = ''] = run.slice(1, -1).split('](')
    // URLs open unchanged; a bare e-mail address opens a draft with an empty subject.
    const isMail = !target.includes(':')
    if (plainSites && !isMail) return label
    return (
      <HyperLink
        defaultColor={colorPalette.cyan[1000]}
        emailAddress={target}
        key={index}
        pressedColor={colorPalette.cyan[500]}
        style={[styles.readable, link]}
        text={label}
        type={isMail ? 'email' : 'link'}
        url={target}
      />
    )
  })

type Props = LinkOptions & {
  /** Blocks with an empty line between them; "#", "##" and "###" mark headings, <br> a new line. */
  text: string
  blockProps: Record<BlockKind, TextProps>
}

/** Renders a long text with headings, bold text and links. Users can select and copy it. */
export const LegalText = ({ text, blockProps, link, plainSites }: Props) =>
  text
    .trim()
    .split('\n\n')
    .map((block, index) => {
      const mark = /^#+(?= )/.exec(block)?.[0] ?? ''
      const kind = kinds[mark] ?? 'paragraph'
      const { style, ...size } = blockProps[kind]
      const words = block.slice(mark ? mark.length + 1 : 0).replace(/(<br>)?\n/g, (_, ends) => (ends ? '\n' : ' '))
      return (
        <Text key={index} {...size} role={mark ? 'heading' : undefined} style={[styles.readable, style]}>
          <Runs link={link} plainSites={plainSites} text={words} />
        </Text>
      )
    })

const styles = StyleSheet.create({
  readable: { userSelect: 'text' },
  bold: { fontWeight: '700', userSelect: 'text' },
})
