import type { ComponentProps } from 'react'

import type { NudgeType } from '@/services/records/social'
import { Button } from '@/ui'
import { useAction } from '@/ui/forms/useAction'

import type { HandleNudge } from './useNudge'

type Props = Omit<ComponentProps<typeof Button>, 'onPress' | 'loader'> & {
  nudgeType: NudgeType
  handleNudge?: HandleNudge
}

/** Ignores presses while its nudge is being sent. */
export const NudgeButton = ({ nudgeType, handleNudge, ...button }: Props) => {
  const { run, isRunning } = useAction()
  return <Button {...button} fullWidth loader={isRunning} onPress={() => void run(() => handleNudge?.(nudgeType))} />
}
