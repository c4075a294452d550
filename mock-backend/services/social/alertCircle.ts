import type { Backend } from '../../frame'
import type { StoredCircle } from './circles'
import { type NewNotification, notify } from './notify'

export const alertCircle = (
  backend: Backend,
  circle: StoredCircle,
  alert: Omit<NewNotification, 'title' | 'imageUrl'>,
) => notify(backend, { title: circle.Name, imageUrl: circle.ImageUrl, entityId: circle.Id, ...alert })
