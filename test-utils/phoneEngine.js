// What the phones' engine lacks although Node or a browser has it. The linter, unit tests and pretended phones share it.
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

/** Leaves a context no more than phones have. */
const takeAway = context => {
  for (const [owner, names] of Object.entries(missingMembers)) {
    const value = owner.split('.').reduce((part, name) => part[name], context)
    for (const name of names) delete value[name]
  }
  // Iterators can be looped over there, and nothing else.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf(new context.Array().values()))
  for (const name of Object.getOwnPropertyNames(iterator)) delete iterator[name]
  for (const name of missingGlobals) delete context[name]
}

module.exports = { missingGlobals, missingMembers, takeAway }
