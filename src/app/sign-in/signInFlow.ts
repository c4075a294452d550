/** Storage key of the user name whose sign-up still awaits its code. */
export const SIGNUP_USERNAME = 'signup_username'

/** The identity service's own names, so that the last step can send them as they are. */
export type SignUpAttributes = {
  given_name: string
  family_name: string
  birthdate: string
  email: string
  phone_number: string
}

type Flow = {
  signUp: Partial<SignUpAttributes>
  /** Whom a code was sent to, by the name that the identity service knows. */
  username: string
  /** The attribute that a sign-up code went to. Empty where the service didn't tell. */
  attributeKey: string
  /** Where a reset code went, as far as the service shows it. */
  destination: string
  password: string
  code: string
  /** The reset was refused after its code had been typed; the code screen says so. */
  showErrorState: boolean
}

const empty = (): Flow => ({
  signUp: {},
  username: '',
  attributeKey: '',
  destination: '',
  password: '',
  code: '',
  showErrorState: false,
})

let flow = empty()

/**
 * What the sign-in screens hand to each other. Route parameters would end up in a browser's history, so secrets and
 * personal details stay in memory, until somebody is signed in.
 */
export const signInFlow = {
  get: (): Readonly<Flow> => flow,
  set: (changes: Partial<Flow>) => {
    flow = { ...flow, ...changes }
  },
  addToSignUp: (answers: Partial<SignUpAttributes>) => {
    flow = { ...flow, signUp: { ...flow.signUp, ...answers } }
  },
  clear: () => {
    flow = empty()
  },
}
