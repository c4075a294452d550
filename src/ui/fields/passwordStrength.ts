import { colorPalette } from '@/ui/theme/colorPalette'

const empty = colorPalette.black[300]

const steps = [
  { from: 14, word: 'strong', bars: 3, color: colorPalette.success[900] },
  { from: 10, word: 'medium', bars: 2, color: colorPalette.error[500] },
  { from: 1, word: 'weak', bars: 1, color: colorPalette.error[900] },
]

/** Depends on the length only. */
export const passwordStrength = (password: string) => {
  const length = [...password].length
  const step = steps.find(({ from }) => length >= from)
  return {
    word: step?.word ?? '',
    color: step?.color ?? empty,
    bars: [0, 1, 2].map(bar => (step && bar < step.bars ? step.color : empty)),
  }
}
