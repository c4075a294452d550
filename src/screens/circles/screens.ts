export { CreateCirclePickImageScreen } from './CreateCirclePickImageScreen'
