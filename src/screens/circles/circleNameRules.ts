export const LONGEST_NAME = 30

const FORM = /^[a-zA-Z0-9\s-]+$/

const nameRules = (wrongForm: string, onlySpaces?: string) => (name: string) => {
  if (!name) return 'Please enter your Circle name.'
  if (!FORM.test(name)) return wrongForm
  if (onlySpaces && !name.trim()) return onlySpaces
  if (name.trim().length < 3) return 'Circle Name must be at least 3 characters long.'
  if (name.length > LONGEST_NAME) return `Circle Name cannot exceed ${LONGEST_NAME} characters.`
}

/** What is wrong with the name of a circle that is being made. */
export const newNameMistake = nameRules(
  'Circle Name can only contain letters, numbers and spaces. No special characters allowed.',
)

/** The same for a circle that gets another name. */
export const changedNameMistake = nameRules(
  'Circle Name can only contain letters, numbers, spaces, and hyphens. No other special characters allowed.',
  'Circle Name cannot be only spaces.',
)
