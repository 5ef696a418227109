const { createHash } = require('node:crypto')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Release bundles hold the build settings as texts inside the transformed modules, and Metro's cache doesn't look at
// them: without this, a bundle could still carry the settings of the build before.
if (process.env.NODE_ENV === 'production') {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  config.cacheVersion += createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex')
}

// Leaves imports and exports to Babel. Metro's own transform makes a getter of every export, and on the devices' engine
// each call of an imported function then takes ten times as long.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args)
  return { ...options, transform: { ...options.transform, experimentalImportSupport: false } }
}

module.exports = config
