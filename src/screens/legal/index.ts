export * from './LegalModal'
