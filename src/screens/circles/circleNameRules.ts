export const MAX_NAME_LENGTH = 30

const ALLOWED_CHARACTERS = /^[a-zA-Z0-9\s-]+$/

const nameRules = (formatMessage: string, blankMessage?: string) => (name: string) => {
  if (!name) return 'Please enter your Circle name.'
  if (!ALLOWED_CHARACTERS.test(name)) return formatMessage
  if (blankMessage && !name.trim()) return blankMessage
  if (name.trim().length < 3) return 'Circle Name must be at least 3 characters long.'
  if (name.length > MAX_NAME_LENGTH) return `Circle Name cannot exceed ${MAX_NAME_LENGTH} characters.`
}

/** Returns the message of the first broken rule for a new circle's name. */
export const newNameError = nameRules(
  'Circle Name can only contain letters, numbers and spaces. No special characters allowed.',
)

/** The same for renaming a circle. */
export const changedNameError = nameRules(
  'Circle Name can only contain letters, numbers, spaces, and hyphens. No other special characters allowed.',
  'Circle Name cannot be only spaces.',
)
