const { getDefaultConfig } = require('expo/metro-config')

const { keepFirstPageSmall } = require('./scripts/chunks.cjs')

keepFirstPageSmall()
const config = getDefaultConfig(__dirname)

// Modules run when they are first used, so that preloading the app behind the start screen doesn't block it.
// One that has to act from the start must therefore be called from there: a mere import of its names runs nothing.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
// The local backend, its data, the exported app and what only draws are not part of the app's sources.
const here = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&')
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${here}/(dist|\\.data|mock-backend|scripts/art)/.*`),
].flat()

module.exports = config
