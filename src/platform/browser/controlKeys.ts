const PRESSED_BY_SPACE = ['tab', 'checkbox', 'radio', 'switch']
const GROUPS: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' }
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1 }

const isOn = (control: HTMLElement) => control.getAttribute('aria-disabled') !== 'true'

/** Wraps around at both ends. */
const neighbour = (control: HTMLElement, role: string, step: number) => {
  const groupOf = (one: HTMLElement) => one.closest(`[role="${GROUPS[role]}"]`)
  const group = groupOf(control)
  // Skips the controls of nested groups.
  const controls = [...(group?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? [])].filter(
    one => isOn(one) && groupOf(one) === group,
  )
  return controls.at((controls.indexOf(control) + step) % controls.length)
}

/**
 * react-native-web handles the space key on buttons only and no arrow keys. This adds the space key for all controls,
 * and arrow keys for tabs and for radio buttons in a "radiogroup".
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
    // Prevents scrolling.
    event.preventDefault()
    if (repeat && !step) return
    pressed.focus()
    pressed.click()
  })
