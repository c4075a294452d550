const { getDefaultConfig } = require('expo/metro-config')

// Node 20 lacks it, which would crash the bundler's progress bar and with it `npm run dev`.
Promise.withResolvers ??= () => {
  const result = {}
  result.promise = new Promise((resolve, reject) => Object.assign(result, { resolve, reject }))
  return result
}

const config = getDefaultConfig(__dirname)

// Modules are evaluated on first use, so that preloading the app doesn't block the start screen. A module with side
// effects must export a function to call: importing it alone runs nothing.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
// Gives each lazily loaded part only the modules that it needs. By default the bundler puts modules shared by such parts
// into the first page's script. The setting has no documented name yet; `npm test` limits the first page's size, which
// reveals an update that drops it.
const { customSerializer } = config.serializer
config.serializer.customSerializer = (entry, first, graph, { serializerOptions, ...options }) =>
  customSerializer(entry, first, graph, {
    ...options,
    serializerOptions: serializerOptions && { ...serializerOptions, chunkingStrategy: 'granular' },
  })
// Values of these variables are compiled into the modules, so cached modules of a build with other values don't fit.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
)
// These folders aren't part of the app.
const here = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&')
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${here}/(dist|\\.data|mock-backend|scripts/art)/.*`),
].flat()

module.exports = config
