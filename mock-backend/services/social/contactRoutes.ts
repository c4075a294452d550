import { randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { z } from 'zod'

import type { Contact, ContactRequest, Page } from '@/services/records/social'

import { type Backend, body, currentUser, type Database, done, optionalText, refuse } from '../../frame'
import { holderOf } from './addresses'
import { faceOf } from './profiles'

interface StoredContact extends ContactRequest {
  Id: string
  /** User id of the owner. */
  OwnerId: string
}

export const contactsOf = (db: Database) => db.collection<StoredContact>('contacts')

const text = optionalText(320)
const contactRequest = z
  .object({ Name: text, Email: text, Phone: text })
  .refine(request => Object.values(request).some(Boolean), 'Please enter a name, an e-mail address or a phone number.')

const contactView = (backend: Backend, { Id, Name, Email, Phone }: StoredContact): Contact => {
  const UserId = holderOf(backend, Email, Phone)
  return { Id, Name, Email, Phone, ...(UserId && { UserId, Avatar: faceOf(backend, UserId).ImageUrl }) }
}

export const contactRoutes = (backend: Backend) => {
  const routes = new Hono()
  const contacts = contactsOf(backend.db)
  const ownContacts = (userId: string) => Object.values(contacts).filter(contact => contact.OwnerId === userId)

  routes.get('/contacts', c => {
    const own = ownContacts(currentUser(c).userId)
    const page: Page<Contact> = { Records: own.map(contact => contactView(backend, contact)) }
    return c.json(page)
  })

  routes.post('/contacts', async c => {
    const { userId } = currentUser(c)
    const request: ContactRequest = await body(c, contactRequest)
    const isKnown = ownContacts(userId).some(
      ({ Name, Email, Phone }) => Name === request.Name && Email === request.Email && Phone === request.Phone,
    )
    if (!isKnown) {
      const Id = randomUUID()
      contacts[Id] = { ...request, Id, OwnerId: userId }
    }
    return done(c)
  })

  routes.post('/contacts/:id', async c => {
    const { userId } = currentUser(c)
    const contact = contacts[c.req.param('id')] ?? refuse(404, 'This contact no longer exists.')
    if (contact.OwnerId !== userId) refuse(403, 'This is not your contact.')
    Object.assign(contact, await body(c, contactRequest))
    return done(c)
  })

  return routes
}
