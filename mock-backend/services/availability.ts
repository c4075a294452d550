import { Hono } from 'hono'
import { z } from 'zod'

import { bearerToken, body, done, refuse, type Service } from '../frame'
import { findAccount, isTaken } from './identity/accounts'

const question = z.object({ Email: z.string().default(''), Phone: z.string().default('') })

/** Tells people who have no account yet whether an e-mail address and a telephone number are free. */
const service: Service = backend => {
  const routes = new Hono()

  routes.post('/users/availability', async c => {
    if (!backend.isSessionToken(bearerToken(c))) refuse(401, 'This call needs guest credentials.')
    const { Email, Phone } = await body(c, question)
    if (!Email && !Phone) refuse(400, 'An email address or a phone number is needed.')
    // Sign-ups ask about both, and an address that nobody has proved is free to them. The password reset asks about
    // one: it may be such an address, since the code then goes to the one that is proved.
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
