import type { ActivityDuration } from '@/services/records/activities'

/** One decimal digit, two below 0.1 hours; digits are cut, not rounded. */
const hoursText = (hours: number) => {
  const [whole = '', fraction = ''] = String(hours).split('.')
  const digits = fraction.slice(0, fraction.length > 1 && hours < 0.1 ? 2 : 1)
  return digits ? `${whole}.${digits}` : whole
}

const unitOf = (hours: number) => (hours === 1 || hours === 0.1 ? 'hour' : 'hours')

/** "1.5 hours", "1 - 2 hours" or unstructured text. `byText` compares the formatted hours instead of the minutes. */
export const durationText = (duration: ActivityDuration | undefined, byText = false) => {
  const { fixedDurationInMinutes: fixed, variableDurationFromMinutes, variableDurationToMinutes } = duration ?? {}
  const from = fixed || variableDurationFromMinutes
  const to = fixed || variableDurationToMinutes
  if (!from || !to) return duration?.unstructuredDuration ?? ''
  const [first, last] = [hoursText(from / 60), hoursText(to / 60)]
  const isOne = byText ? first === last : from === to
  return `${isOne ? first : `${first} - ${last}`} ${unitOf(byText ? Number(last) : to / 60)}`
}
