/** Error of the identity service; the client raises one of the same name. */
export class IdentityFailure extends Error {
  constructor(name: string, message: string) {
    super(message)
    this.name = name
  }
}

export const fail: (name: string, message: string) => never = (name, message) => {
  throw new IdentityFailure(name, message)
}

export const wrongCredentials = () => fail('NotAuthorizedException', 'Incorrect username or password.')
