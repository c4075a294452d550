export { AlertsScreen } from './AlertsScreen'
