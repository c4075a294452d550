import { isWebPage } from './isWebPage'
import { settings } from './settings'

export const postIdentity = async (operation: string, input: object) => {
  const { endpoint, region } = settings.identity
  const response = await fetch(endpoint || `https://cognito-idp.${region}.amazonaws.com/`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityProviderService.${operation}`,
    },
    body: JSON.stringify(input),
  })
  const body = await response.text()
  if (isWebPage(body)) throw new Error('The request did not reach the service.')
  return { status: response.status, body }
}

const failure = (name: string, message = '') => Object.assign(new Error(message), { name })

/**
 * For operations that work only once. The client would retry after a lost response, and the refusal of the retry would
 * look like a failure.
 */
export const postIdentityOnce = async (operation: string, input: object) => {
  const { status, body } = await postIdentity(operation, input).catch(() => {
    throw failure('NetworkError')
  })
  if (status < 300) return
  const { __type = 'UnknownError', message } = JSON.parse(body) as { __type?: string; message?: string }
  throw failure(__type.replace(/.*#/, ''), message)
}
