// Globals that Hermes lacks, shared by the linter, unit tests and the mock phone.
const missingMembers = {
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
  RegExp: ['escape'],
}
const missingGlobals = ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']

/** Removes them from a context. */
const takeAway = context => {
  for (const [owner, names] of Object.entries(missingMembers)) {
    const value = owner.split('.').reduce((part, name) => part[name], context)
    for (const name of names) delete value[name]
  }
  // Hermes has no iterator helpers.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf(new context.Array().values()))
  for (const name of Object.getOwnPropertyNames(iterator)) delete iterator[name]
  for (const name of missingGlobals) delete context[name]
}

module.exports = { missingGlobals, missingMembers, takeAway }
