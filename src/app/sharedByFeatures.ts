// In the browser the bundler puts here what several features use and the start doesn't (scripts/chunks.cjs).
export {}
