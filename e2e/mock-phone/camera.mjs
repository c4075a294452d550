import { readFileSync } from 'node:fs'
import path from 'node:path'

import { chromium } from 'playwright-core'
import { Edge } from 'yoga-layout'

import { findChromium } from '../chromium.mjs'
import { isIphone, SIZE } from './device.mjs'
import { fontFiles } from './fonts.mjs'
import { isInput, isModal, isScroll, isText } from './layout.mjs'
import { borderOf, colorOf, escaped, lookOf, px, styleText } from './lookInCss.mjs'
import { addressIn, photoFile } from './photos.mjs'
import { isHidden, layersOf } from './user.mjs'

const PAGE = `html, body { margin: 0; background: white }
body { position: relative; width: ${SIZE.width}px; height: ${SIZE.height}px; overflow: hidden }
div { position: absolute; box-sizing: border-box }`
const dataOf = (file, type) => `data:${type};base64,${readFileSync(file).toString('base64')}`
const fonts = () =>
  Object.entries(fontFiles)
    .map(([name, file]) => `@font-face { font-family: '${name}'; src: url('${dataOf(file, 'font/ttf')}') }`)
    .join('\n')
const FITS = { contain: 'contain', 'scale-down': 'contain', cover: 'cover', fill: '100% 100%', stretch: '100% 100%' }
/** Native views that only a real phone can render. */
const NATIVE = /^(RNMapsMapView|AIRMap|RNMapsGoogleMapView|RNCWebView)/

const box = (css, inside = '') => `<div style="${escaped(styleText(css))}">${inside}</div>`

/** Android gets two radii per corner. iOS rounds all corners alike, and only on clipping views. */
const gradientCorners = ({ borderRadii }, { overflow }, corners) => {
  if (!isIphone) return [0, 2, 4, 6].map(corner => px(borderRadii?.[corner] ?? 0)).join(' ')
  const isUneven = new Set(corners?.split(' ')).size > 1
  return isUneven && overflow !== 'hidden' ? undefined : corners
}

/** Android's resource name of a bundled picture; iOS uses its file. */
const idOf = address =>
  address
    .toLowerCase()
    .replace(/^file:\/\/\/app/, '')
    .replace(/(@\dx)?\.\w+$/, '')
    .replace(/^\//, '')
    .replace(/\//g, '_')
    .replace(/[^a-z0-9_]/g, '')
    .replace(/^(?:assets|assetsunstable_path)_/, '')

/** Bundled pictures by name. */
const assetsOf = (code, folder) => {
  const assets = new Map()
  for (const [, text] of code.matchAll(/registerAsset\((\{[\s\S]*?\})\)/g)) {
    const { httpServerLocation, name, type, fileHashes } = JSON.parse(text)
    assets.set(idOf(`${httpServerLocation}/${name}.${type}`), {
      file: path.join(folder, 'assets', fileHashes.at(-1)),
      type,
    })
  }
  return assets
}

/** Takes screenshots: converts the laid-out view tree to HTML, which Chromium renders. */
export class Camera {
  modals = []
  constructor(phone, folder) {
    this.phone = phone
    this.assets = assetsOf(phone.code, folder)
  }

  async take(file) {
    this.fonts ??= fonts()
    this.browser ??= await chromium.launch({ executablePath: await findChromium() })
    this.page ??= await this.browser.newPage({ viewport: SIZE, deviceScaleFactor: SIZE.scale })
    await this.page.setContent(this.html(), { waitUntil: 'load' })
    await this.page.evaluate(() => document.fonts.ready)
    await this.page.screenshot({ path: file })
  }
  close = () => this.browser?.close()

  html() {
    const bodies = this.phone.screen.roots.map(node => this.draw(node))
    for (let modal = this.modals.shift(); modal; modal = this.modals.shift()) bodies.push(this.draw(modal))
    return `<!doctype html><meta charset="utf-8"><style>${this.fonts}${PAGE}</style><body>${bodies.join('')}${this.system()}</body>`
  }
  /** System UI above the app. */
  system() {
    const { isClockLight, keyboard } = this.phone
    const color = isClockLight ? 'white' : 'black'
    return (
      box({ inset: `${px(keyboard.top)} 0 0`, background: '#c8ccd4' }) +
      box({ left: px(24), top: px(6), font: '600 15px sans-serif', color }, '9:41')
    )
  }
  draw(node) {
    const place = isModal(node) ? { x: 0, y: 0, ...SIZE } : this.phone.screen.box(node.tag)
    if (!place || isHidden(node)) return ''
    const css = {
      left: px(place.x),
      top: px(place.y),
      width: px(place.width),
      height: px(place.height),
      ...lookOf(node.look),
    }
    if (isText(node) || isInput(node)) return box(css, borderOf(node.look) + this.text(node))
    if (isScroll(node)) css.overflow = 'hidden'
    return box(css, this.ground(node, css, place) + this.children(node))
  }
  children(node) {
    const children = layersOf(node)
      .filter(child => !isModal(child) || void this.modals.push(child))
      .map(child => this.draw(child))
      .join('')
    const { x, y } = this.phone.screen.scrolling.offsetOf(node)
    return x || y ? box({ left: px(-x), top: px(-y), width: '100%', height: '100%' }, children) : children
  }

  /** The view's own drawing, without its children. */
  ground({ name, props, look }, css, { width, height }) {
    const border = borderOf(look)
    if (/ExpoImage|RCTImageView/.test(name)) {
      css.overflow = 'hidden'
      return this.picture(props) + border
    }
    if (/LinearGradient/.test(name)) {
      const [from, to] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]]
      const angle = 90 + (Math.atan2((to[1] - from[1]) * height, (to[0] - from[0]) * width) * 180) / Math.PI
      const stops = Array.from(props.colors, (color, index) => {
        const at = props.locations?.[index]
        return `${colorOf(color)} ${at == null ? '' : `${at * 100}%`}`
      })
      css.background = `linear-gradient(${angle}deg, ${stops})`
      css['border-radius'] = gradientCorners(props, look, css['border-radius'])
    }
    if (/ProgressBar/.test(name)) {
      const ring = `3px solid ${colorOf(props.color) ?? '#019aa7'}`
      return border + box({ inset: '15%', border: ring, 'border-right-color': 'transparent', 'border-radius': '50%' })
    }
    if (/Switch/.test(name)) {
      const isOn = props.on || props.value
      const track = colorOf(isOn ? props.trackColorForTrue : props.trackColorForFalse) ?? '#bbb'
      const thumb = { width: '20px', height: '20px', top: 'calc(50% - 10px)', [isOn ? 'right' : 'left']: 0 }
      return (
        box({ inset: '15% 0', 'border-radius': '99px', background: track }) +
        box({ ...thumb, 'border-radius': '50%', background: colorOf(props.thumbTintColor) ?? 'white' })
      )
    }
    if (!NATIVE.test(name)) return border
    const stripes = 'repeating-linear-gradient(45deg, #dfe9df 0 12px, #e8f0e8 12px 24px)'
    return box({ inset: 0, background: stripes, font: '12px sans-serif' }, name) + border
  }
  picture(props) {
    const url = this.addressOf([props.source ?? props.src].flat()[0])
    if (!url) return ''
    const fit = FITS[props.contentFit ?? props.resizeMode ?? 'cover'] ?? 'auto'
    const picture = `url('${url}') center/${fit} no-repeat`
    return props.tintColor == null
      ? box({ inset: 0, background: picture })
      : box({ inset: 0, background: colorOf(props.tintColor), '-webkit-mask': picture })
  }
  addressOf(source) {
    const uri = addressIn(source)
    if (!uri || /^data:/.test(uri)) return uri
    if (/^https?:/.test(uri)) return this.phone.network.addressOf(uri)
    const asset = this.assets.get(isIphone ? idOf(uri) : uri.replace(/^.*\//, '').replace(/\.\w+$/, ''))
    if (!asset) return /^(content|file):/.test(uri) ? dataOf(photoFile, 'image/webp') : undefined
    const type = { svg: 'svg+xml', jpg: 'jpeg' }[asset.type] ?? asset.type
    return dataOf(asset.file, `image/${type}`)
  }

  text(node) {
    const { screen } = this.phone
    const { yoga } = screen.layout.entries.get(node.tag)
    const pad = edge => yoga.getComputedPadding(edge) + yoga.getComputedBorder(edge)
    const { width, height } = screen.box(node.tag)
    const room = { width: width - pad(Edge.Left) - pad(Edge.Right), height: height - pad(Edge.Top) - pad(Edge.Bottom) }
    const text = screen.layout.lines(node, room.width)
    const isOneLine = isInput(node) && !node.props.multiline
    const share = { center: 0.5, bottom: 1 }[node.props.textAlignVertical ?? (isOneLine ? 'center' : 'top')] ?? 0
    let top = pad(Edge.Top) + text.padTop + Math.max(0, room.height - text.height) * share
    return text.lines
      .map((line, index) => {
        const isCut = text.isCut && index === text.lines.length - 1
        const drawn = this.line(line, isCut, {
          left: pad(Edge.Left),
          top,
          width: room.width,
          align: node.props.textAlign,
        })
        top += line.height
        return drawn
      })
      .join('')
  }
  line({ parts, rest = [], inked, height }, isCut, { left, top, width, align }) {
    const share = isCut ? 0 : ({ center: 0.5, right: 1, end: 1 }[align] ?? 0)
    const shown = isCut ? [...parts, ...rest] : parts
    const spans = shown.map(part =>
      part.view
        ? this.inline(part.view)
        : `<span style="${escaped(styleText(this.letters(part.style)))}">${escaped(part.text)}</span>`,
    )
    const css = {
      left: px(left + (width - inked) * share),
      top: px(top),
      height: px(height),
      'line-height': px(height),
    }
    const ending = { width: px(width), overflow: 'hidden', 'text-overflow': 'ellipsis', 'text-align': align }
    return box(
      { ...css, 'white-space': 'pre', ...(isCut && { ...ending, ...this.letters(shown[0].style) }) },
      spans.join(''),
    )
  }
  inline(view) {
    const { width, height } = this.phone.screen.box(view.tag)
    // Inline, aligned to the baseline like a character.
    const css = { display: 'inline-block', position: 'relative', width: px(width), height: 0 }
    return `<span style="${styleText(css)}">${box({ top: px(-height) }, this.draw(view))}</span>`
  }
  letters = ({ fontFamily, fontSize = 14, color, letterSpacing, fontWeight, fontStyle, ...style }) => ({
    'font-family': `'${fontFiles[fontFamily] ? fontFamily : 'System'}'`,
    'font-size': px(fontSize),
    color: colorOf(color) ?? 'black',
    'letter-spacing': px(letterSpacing),
    'font-weight': fontFiles[fontFamily] ? undefined : fontWeight,
    'font-style': fontStyle,
    'text-decoration': style.textDecorationLine,
    background: colorOf(style.backgroundColor),
    // Marks fonts that the app doesn't bundle.
    outline: fontFamily && !fontFiles[fontFamily] ? '1px dashed red' : undefined,
  })
}
