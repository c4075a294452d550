export * from './LegalModal'
export * from './RelationshipPrivacySettings'
