import type { ScreenOf } from '@/platform/screenOf'

import { PlaceholderScreen } from './PlaceholderScreen'

/** Stands for a screen that is still to come: its title, with a way back. Its parameters are settled already. */
export const toCome = <Params extends object | undefined = undefined>(
  title: string,
  { isTab = false } = {},
): ScreenOf<Params> =>
  function Coming() {
    // The compiler loses components that a function makes.
    'use no memo'
    return <PlaceholderScreen leadsBack={!isTab} title={title} />
  }
