import { Hono } from 'hono'
import { z } from 'zod'

import { bearerToken, body, done, refuse, type Service } from '../frame'
import { findAccount, isTaken } from './identity/accounts'

const question = z.object({ Email: z.string().default(''), Phone: z.string().default('') })

/** Reports whether an e-mail address and a phone number are free. Works without an account. */
const service: Service = backend => {
  const routes = new Hono()

  routes.post('/users/availability', async c => {
    if (!backend.isSessionToken(bearerToken(c))) refuse(401, 'This call needs guest credentials.')
    const { Email, Phone } = await body(c, question)
    if (!Email && !Phone) refuse(400, 'An email address or a phone number is needed.')
    // Sign-ups send both, and unverified addresses are free to them. The password reset sends one, which may be
    // unverified, since the code goes to a verified one.
    const isUsed =
      Email && Phone
        ? isTaken(backend.db, 'email', Email) || isTaken(backend.db, 'phone_number', Phone)
        : findAccount(backend.db, Email || Phone)
    if (isUsed) refuse(409, 'An account with this email / phone already exists.')
    return done(c)
  })

  return routes
}

export default service
