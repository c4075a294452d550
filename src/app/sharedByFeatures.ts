// In the browser this chunk holds modules that several features share and the start doesn't need (scripts/chunks.cjs).
export {}
