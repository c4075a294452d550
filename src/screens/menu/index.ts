export * from './MenuTab'
export * from './routes'
