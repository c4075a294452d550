export { RelationshipPrivacySettings } from './RelationshipPrivacySettings'
