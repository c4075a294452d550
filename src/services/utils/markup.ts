import { Parser } from 'htmlparser2'

export type MarkupRun = {
  text: string
  /** Enclosing inline tags, outermost first. */
  tags: string[]
  href?: string
}
type MarkupBlock = {
  tag: string
  /** A bullet or a number. */
  marker?: string
  runs: MarkupRun[]
}

const names = (list: string) => new Set(list.split(' '))

/** Removed including their content. */
const unwanted = names(
  'script style iframe object embed applet noscript template svg math head title textarea select button audio video canvas',
)
const blocks = names(
  'p div ul ol li dl dt dd h1 h2 h3 h4 h5 h6 table tr blockquote pre section article header footer main figure address',
)
const inline = names('b strong i em u s small sub sup')

/** Only http(s) links: other schemes could run code or access the device. */
const safeAddress = (href = '') => (/^https?:\/\/[^\s\\]+$/i.test(href.trim()) ? href.trim() : undefined)

type Open = { tag: string; href?: string; items: number }

const read = (html: string): MarkupBlock[] => {
  const found: MarkupBlock[] = []
  const open: Open[] = []
  let block: MarkupBlock = { tag: 'p', runs: [] }
  let marker: string | undefined
  let hidden = 0

  const begin = () => {
    if (block.runs.some(({ text }) => text.trim())) found.push(block)
    block = { tag: open.findLast(({ tag }) => blocks.has(tag))?.tag ?? 'p', runs: [] }
  }
  const add = (text: string) => {
    const isFirst = !block.runs.length || block.runs.at(-1)?.text.endsWith('\n')
    const words = text.replace(/[ \t\r\n\f]+/g, ' ')
    if (marker && words.trim()) {
      block.marker = marker
      marker = undefined
    }
    block.runs.push({
      text: isFirst ? words.trimStart() : words,
      tags: open.map(({ tag }) => tag).filter(tag => inline.has(tag)),
      href: open.findLast(({ href }) => href)?.href,
    })
  }

  const parser = new Parser({
    onopentag: (tag, { href }) => {
      if (unwanted.has(tag)) hidden++
      if (tag === 'li') {
        const list = open.findLast(one => one.tag === 'ul' || one.tag === 'ol')
        if (list) list.items++
        marker = list?.tag === 'ol' ? `${list.items}.` : '•'
      }
      open.push({ tag, items: 0, ...(tag === 'a' && { href: safeAddress(href) }) })
      if (blocks.has(tag)) begin()
      if (hidden) return
      if (tag === 'br') block.runs.push({ text: '\n', tags: [] })
      if (tag === 'td' || tag === 'th') add(' ')
      if (tag === 'hr') {
        begin()
        found.push({ tag, runs: [] })
      }
    },
    onclosetag: tag => {
      const at = open.findLastIndex(one => one.tag === tag)
      if (at < 0) return
      open.splice(at, 1)
      if (unwanted.has(tag)) hidden--
      if (blocks.has(tag)) begin()
    },
    ontext: text => {
      if (!hidden) add(text)
    },
  })
  parser.end(html)
  begin()
  return found
}

const textOf = (found: MarkupBlock[]) =>
  found
    .map(({ marker, runs }) => {
      const words = runs.map(({ text }) => text).join('')
      return `${marker ? `${marker} ` : ''}${words.trim()}`
    })
    .filter(Boolean)
    .join('\n')

/** Parses untrusted HTML into plain data: only texts, known tags and http(s) links. */
export const readMarkup = (html: string): MarkupBlock[] => {
  const found = read(html)
  const text = textOf(found)
  // Some suppliers send escaped HTML.
  return text.includes('</') ? read(text) : found
}

/** Untrusted HTML as plain text, one line per paragraph. */
export const plainText = (html: string) => textOf(readMarkup(html))
