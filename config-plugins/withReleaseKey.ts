import type { ExpoConfig } from 'expo/config'
import { withAppBuildGradle } from 'expo/config-plugins'

/** Gradle reads the variables at each build, so that no password ends up in the generated project. */
const RELEASE_KEY = `def releaseKeyFile = System.getenv('ANDROID_KEYSTORE') ? rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile() : null

gradle.taskGraph.whenReady { graph ->
    if (!['packageRelease', 'signReleaseBundle'].any { graph.hasTask("\${project.path}:$it") }) return
    def missing = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS'].findAll { !System.getenv(it) }
    if (missing) throw new GradleException("A release is signed with the operator's own key. Set \${missing.join(', ')}; README.md tells how.")
    if (!releaseKeyFile.file) throw new GradleException("ANDROID_KEYSTORE names no file: $releaseKeyFile")
}
`

const SIGNING_CONFIG = `
        release {
            storeFile releaseKeyFile
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
        }`

/** Throws when the template has changed: nothing else would say that releases are signed with its public key again. */
const replaceOnce = (text: string, pattern: RegExp, replacement: string): string => {
  const parts = text.split(pattern)
  if (parts.length !== 2) throw new Error(`The template of app/build.gradle has changed: ${pattern}`)
  return parts.join(replacement)
}

/** Signs releases with the operator's key instead of the debug key that comes with every new project. */
export default (config: ExpoConfig): ExpoConfig =>
  withAppBuildGradle(config, project => {
    const { modResults } = project
    if (modResults.contents.includes('releaseKeyFile')) return project
    for (const [pattern, replacement] of [
      [/^android \{/m, `${RELEASE_KEY}\nandroid {`],
      [/^ {4}signingConfigs \{/m, `    signingConfigs {${SIGNING_CONFIG}`],
      [
        /^ {8}release \{\s+(?:\/\/.*\s+)*signingConfig signingConfigs\.debug/m,
        '        release {\n            signingConfig signingConfigs.release',
      ],
    ] as const) {
      modResults.contents = replaceOnce(modResults.contents, pattern, replacement)
    }
    return project
  })
