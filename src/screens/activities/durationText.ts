import type { ActivityDuration } from '@/services/records/activities'

/** One digit behind the point, two for the shortest activities; digits are cut, not rounded. */
const hoursText = (hours: number) => {
  const [whole = '', fraction = ''] = String(hours).split('.')
  const digits = fraction.slice(0, fraction.length > 1 && hours < 0.1 ? 2 : 1)
  return digits ? `${whole}.${digits}` : whole
}

const unitOf = (hours: number) => (hours === 1 || hours === 0.1 ? 'hour' : 'hours')

/**
 * How long an activity takes: "1.5 hours", "1 - 2 hours", or the supplier's own words. With `byText` lengths that read
 * alike count as the same one.
 */
export const durationText = (duration: ActivityDuration | undefined, byText = false) => {
  const { fixedDurationInMinutes: fixed, variableDurationFromMinutes, variableDurationToMinutes } = duration ?? {}
  const from = fixed || variableDurationFromMinutes
  const to = fixed || variableDurationToMinutes
  if (!from || !to) return duration?.unstructuredDuration ?? ''
  const [first, last] = [hoursText(from / 60), hoursText(to / 60)]
  const isOne = byText ? first === last : from === to
  return `${isOne ? first : `${first} - ${last}`} ${unitOf(byText ? Number(last) : to / 60)}`
}
