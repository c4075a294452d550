import type { SnapPoint } from '../sheetTypes'
import { prefersReducedMotion } from './prefersReducedMotion'

type Follower = (index: number, duration: number) => void

const OPENING = 360
const CLOSING = 240
const easing = 'cubic-bezier(0.32, 0.72, 0, 1)'
/** Speed in pixels per millisecond at which a flick moves the sheet to the next snap point. */
const FLICK = 0.5

/** Least height that percentages refer to: in a low window they would leave hardly a row. */
const UPRIGHT = 600

const cssOf = (point: SnapPoint) =>
  typeof point === 'number' ? `${point}px` : `max(${point}, ${(UPRIGHT * parseFloat(point)) / 100}px)`

/**
 * Moves a sheet in the browser. The panel is as tall as its snap point; animations only translate it, which needs no
 * layout.
 */
export class SheetMotion {
  /** The snap point at rest or at the end of the running animation; −1 is closed. */
  index = -1
  private panel: HTMLElement | null = null
  private points: SnapPoint[] = []
  private slide: Animation | null = null
  private followers = new Set<Follower>()

  attach(panel: HTMLElement, points: SnapPoint[] = []) {
    this.panel = panel
    this.points = points
  }

  detach() {
    this.slide?.cancel()
    this.slide = null
    this.panel = null
    this.index = -1
  }

  get isAttached() {
    return this.panel !== null
  }

  get highest() {
    return Math.max(0, this.points.length - 1)
  }

  /** Visible height above the sheet at a snap point. */
  freeAbove(index: number) {
    return (this.panel?.parentElement?.clientHeight ?? 0) - this.heightOf(index)
  }

  /** Reports the position to a backdrop, as a fractional snap index. */
  follow(follower: Follower) {
    this.followers.add(follower)
    return () => void this.followers.delete(follower)
  }

  moveTo(next: number, whenThere: () => void) {
    const { panel } = this
    if (!panel) return
    const from = this.index < 0 && !this.slide ? 0 : this.visibleHeight()
    this.slide?.cancel()
    Object.assign(panel.style, { transform: '', willChange: '' })
    const to = next < 0 ? 0 : this.heightOf(next)
    if (to > panel.offsetHeight || from === 0) this.growTo(next)
    this.index = next

    const duration = prefersReducedMotion() ? 0 : next < 0 ? CLOSING : OPENING
    const height = panel.offsetHeight
    const slide = panel.animate(
      [{ transform: `translateY(${height - from}px)` }, { transform: `translateY(${height - to}px)` }],
      { duration, easing, fill: 'forwards' },
    )
    this.slide = slide
    this.followers.forEach(follower => follower(next, duration))
    slide.onfinish = () => {
      if (next >= 0) {
        this.growTo(next)
        slide.cancel()
        this.slide = null
      }
      whenThere()
    }
  }

  /** Starts a drag. `moveBy` moves the sheet; `letGo` returns the snap point at which it should rest. */
  grab(canClose: boolean) {
    const { panel } = this
    if (!panel || this.index < 0) return
    const start = this.visibleHeight()
    this.slide?.cancel()
    this.slide = null
    this.growTo(this.highest)
    const top = panel.offsetHeight
    // Only while dragging: at rest a layer of its own shows a gap in the last row of pixels.
    panel.style.willChange = 'transform'
    const lowest = canClose ? 0 : this.heightOf(0)
    const heights = [...this.heights(), ...(canClose ? [0] : [])]
    let visible = start
    let last = { time: performance.now(), way: 0 }
    let speed = 0

    const moveBy = (way: number) => {
      const time = performance.now()
      if (time > last.time) speed = (way - last.way) / (time - last.time)
      last = { time, way }
      visible = Math.min(top, Math.max(lowest, start - way))
      panel.style.transform = `translateY(${top - visible}px)`
      this.followers.forEach(follower => follower(this.indexAt(visible), 0))
    }
    moveBy(0)

    const letGo = () => {
      const isFlick = Math.abs(speed) > FLICK && performance.now() - last.time < 80
      const within = isFlick ? heights.filter(height => (speed > 0 ? height < visible : height > visible)) : heights
      const [nearest = start] = [...(within.length ? within : heights)].sort(
        (a, b) => Math.abs(a - visible) - Math.abs(b - visible),
      )
      return nearest === 0 ? -1 : heights.indexOf(nearest)
    }
    return { moveBy, letGo }
  }

  private heights() {
    return this.points.length ? this.points.map((_, index) => this.heightOf(index)) : [this.panel?.offsetHeight ?? 0]
  }

  private heightOf(index: number) {
    const point = this.points[index]
    const room = this.panel?.parentElement?.clientHeight ?? 0
    if (point === undefined) return this.panel?.offsetHeight ?? 0
    return Math.min(room, typeof point === 'number' ? point : (Math.max(room, UPRIGHT) * parseFloat(point)) / 100)
  }

  private growTo(index: number) {
    const point = this.points[index]
    if (point !== undefined && this.panel) this.panel.style.height = cssOf(point)
  }

  private visibleHeight() {
    if (!this.panel) return 0
    return this.panel.offsetHeight - new DOMMatrix(getComputedStyle(this.panel).transform).m42
  }

  private indexAt(visible: number) {
    const stops = [0, ...this.heights()]
    const above = stops.findIndex(stop => stop >= visible)
    if (above <= 0) return above < 0 ? this.highest : -1
    const [low = 0, high = 0] = [stops[above - 1], stops[above]]
    return above - 2 + (visible - low) / (high - low)
  }
}
