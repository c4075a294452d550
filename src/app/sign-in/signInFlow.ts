/** Standard attribute names of the identity service, sent as they are. */
export type SignUpAttributes = {
  given_name: string
  family_name: string
  birthdate: string
  email: string
  phone_number: string
}

type Flow = {
  signUp: Partial<SignUpAttributes>
  /** User name that the code was requested for. */
  username: string
  /** Attribute that the sign-up code was sent to; empty when unknown. */
  attributeKey: string
  /** Masked destination of the reset code. */
  destination: string
  password: string
  code: string
  /** The service refused the reset code. */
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
 * State shared by the sign-in screens. Kept in memory, because route parameters would put secrets into the browser's
 * history.
 */
export const signInFlow = {
  get: (): Readonly<Flow> => flow,
  set: (changes: Partial<Flow>) => {
    flow = { ...flow, ...changes }
  },
  addToSignUp: (attributes: Partial<SignUpAttributes>) => {
    flow = { ...flow, signUp: { ...flow.signUp, ...attributes } }
  },
  clear: () => {
    flow = empty()
  },
}
