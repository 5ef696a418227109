/*
 * Writes a network security configuration into several Android source sets and points the manifest
 * at it by one name. Gradle prefers the resources of a build type to those of main, so the same
 * reference gives a debug build the open rules and a release the loopback ones.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { AndroidConfig, withAndroidManifest, withDangerousMod } from 'expo/config-plugins'

const LOOPBACK_ONLY = `<domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">127.0.0.1</domain>
    <domain includeSubdomains="false">localhost</domain>
  </domain-config>`

/** Debug builds load their JavaScript over HTTP from any address. */
const EVERYWHERE = '<base-config cleartextTrafficPermitted="true" />'

/**
 * The keys are folder names under app/src. A build type without an entry gets the rules of main.
 */
const RULES_BY_SOURCE_SET = { main: LOOPBACK_ONLY, debug: EVERYWHERE, debugOptimized: EVERYWHERE }

const writeRules = async (projectFolder: string): Promise<void> => {
  for (const [sourceSet, rules] of Object.entries(RULES_BY_SOURCE_SET)) {
    const folder = join(projectFolder, 'app/src', sourceSet, 'res/xml')
    // Creates missing parents and accepts an existing folder, so a repeated prebuild just
    // overwrites the file.
    await mkdir(folder, { recursive: true })
    const xml = `<network-security-config>\n  ${rules}\n</network-security-config>\n`
    await writeFile(join(folder, 'network_security_config.xml'), xml)
  }
}

/** Lets a release build reach the local service, which speaks plain HTTP, through `adb reverse`. */
export default (config: ExpoConfig): ExpoConfig => {
  const withRules = withDangerousMod(config, [
    'android',
    async project => {
      await writeRules(project.modRequest.platformProjectRoot)
      return project
    },
  ])
  return withAndroidManifest(withRules, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    // Has to match the file name above without its extension, or the resource isn't found.
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config'
    return manifest
  })
}
