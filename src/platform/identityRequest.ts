import { settings } from './settings'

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
 * For operations that work only once. The client would retry after a lost response, and the refusal of the retry would
 * look like a failure.
 */
export const postIdentityOnce = async (operation: string, input: object) => {
  const response = await postIdentity(operation, input).catch(() => {
    throw failure('NetworkError')
  })
  if (response.ok) return
  const { __type = 'UnknownError', message } = (await response.json()) as { __type?: string; message?: string }
  throw failure(__type.replace(/.*#/, ''), message)
}
