import { Hono } from 'hono'

import type { Seed, Service } from '../frame'

export const seed: Seed = () => {}

const service: Service = () => new Hono()

export default service
