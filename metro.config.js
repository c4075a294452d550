const { getDefaultConfig } = require('expo/metro-config')

const { keepFirstPageSmall } = require('./scripts/chunks.cjs')

keepFirstPageSmall()
const config = getDefaultConfig(__dirname)

// Modules are evaluated on first use, so that preloading the app doesn't block the start screen. A module with side
// effects must export a function to call: importing it alone runs nothing.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
// These folders aren't part of the app.
const here = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&')
config.resolver.blockList = [
  config.resolver.blockList,
  new RegExp(`^${here}/(dist|\\.data|mock-backend|scripts/art)/.*`),
].flat()

module.exports = config
