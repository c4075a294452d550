export { Button } from './button/Button'
export { LoadingSpinner } from './button/LoadingSpinner'
export { Text } from './text/Text'
