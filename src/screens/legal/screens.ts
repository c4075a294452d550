/**
 * Exports nothing; the empty export makes this a module with its own scope.
 */
export {}
