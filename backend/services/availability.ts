import { Hono } from 'hono'
import { z } from 'zod'

import { bearerToken, body, done, refuse, type Service } from '../frame'
import { isTaken } from './identity/accounts'

const question = z.object({ Email: z.string().default(''), Phone: z.string().default('') })

/** Tells people who have no account yet whether an e-mail address and a telephone number are free. */
const service: Service = backend => {
  const routes = new Hono()

  routes.post('/users/availability', async c => {
    if (!backend.isSessionToken(bearerToken(c))) refuse(401, 'This call needs guest credentials.')
    const { Email, Phone } = await body(c, question)
    if (!Email && !Phone) refuse(400, 'An email address or a phone number is needed.')
    if (isTaken(backend.db, 'email', Email) || isTaken(backend.db, 'phone_number', Phone)) {
      refuse(409, 'An account with this email / phone already exists.')
    }
    return done(c)
  })

  return routes
}

export default service
