import { settings } from './settings'

/** A call of the identity service without its client. */
export const postIdentity = (operation: string, input: object) => {
  const { endpoint, region } = settings.identity
  return fetch(endpoint || `https://cognito-idp.${region}.amazonaws.com/`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityProviderService.${operation}`,
    },
    body: JSON.stringify(input),
  })
}

const failure = (name: string, message = '') => Object.assign(new Error(message), { name })

/**
 * For what works once only. The client would quietly ask again when an answer is lost, and be refused although it had
 * worked: nobody could tell that from a mistake.
 */
export const postIdentityOnce = async (operation: string, input: object) => {
  const response = await postIdentity(operation, input).catch(() => {
    throw failure('NetworkError')
  })
  if (response.ok) return
  const { __type = 'UnknownError', message } = (await response.json()) as { __type?: string; message?: string }
  throw failure(__type.replace(/.*#/, ''), message)
}
