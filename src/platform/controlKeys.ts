const PRESSED_BY_SPACE = ['tab', 'checkbox', 'radio', 'switch']
const GROUPS: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' }
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1 }

const isOn = (control: HTMLElement) => control.getAttribute('aria-disabled') !== 'true'

/** The control that an arrow key leads to. After the last one comes the first. */
const neighbour = (control: HTMLElement, role: string, step: number) => {
  const groupOf = (one: HTMLElement) => one.closest(`[role="${GROUPS[role]}"]`)
  const group = groupOf(control)
  // A choice may raise a question with choices of its own.
  const controls = [...(group?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? [])].filter(
    one => isOn(one) && groupOf(one) === group,
  )
  return controls.at((controls.indexOf(control) + step) % controls.length)
}

/**
 * In the browser the toolkit presses only buttons by the space bar, and knows no arrow keys. People expect the first of
 * every control, and the second of tabs and of radio buttons in a "radiogroup".
 */
export const listenToControlKeys = () =>
  document.addEventListener('keydown', event => {
    const { key, repeat, target } = event
    if (!(target instanceof HTMLElement) || target.tagName === 'INPUT' || event.defaultPrevented) return
    const role = target.getAttribute('role') ?? ''
    const step = role in GROUPS ? STEPS[key] : undefined
    const pressed = step
      ? neighbour(target, role, step)
      : key === ' ' && PRESSED_BY_SPACE.includes(role)
        ? target
        : undefined
    if (!pressed) return
    // Otherwise the page scrolls.
    event.preventDefault()
    if (repeat && !step) return
    pressed.focus()
    pressed.click()
  })
