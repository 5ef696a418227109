import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { AndroidConfig, withAndroidManifest, withDangerousMod } from 'expo/config-plugins'

/**
 * Further changes that leave the activity alone. Android would make it anew, and with it the screen and the picture:
 * when a remote control falls asleep or wakes up, a television changes its resolution or its colours, or the viewer
 * the device's language. JavaScript keeps running either way, so a new activity brings nothing.
 */
const HANDLED_CHANGES = ['navigation', 'touchscreen', 'density', 'colorMode', 'fontScale', 'locale', 'layoutDirection']

/** Says "no" to the transfer to a new device, which doesn't ask `allowBackup`. The storage's key stays behind anyway. */
const NO_TRANSFER = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
${['cloud-backup', 'device-transfer']
  .map(
    way => `  <${way}>
${['root', 'file', 'database', 'sharedpref', 'external'].map(domain => `    <exclude domain="${domain}" path="." />`).join('\n')}
  </${way}>`,
  )
  .join('\n')}
</data-extraction-rules>
`

/** Package visibility: Android hides the applications that take a link, unless its scheme is declared. */
const toQuery = (scheme: string) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
})

/** Completes the generated manifest. `linkSchemes` are those of other applications that links may open. */
export default (config: ExpoConfig, { linkSchemes }: { linkSchemes: string[] }): ExpoConfig => {
  const withRules = withDangerousMod(config, [
    'android',
    async project => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      await mkdir(folder, { recursive: true })
      await writeFile(join(folder, 'data_extraction_rules.xml'), NO_TRANSFER)
      return project
    },
  ])
  return withAndroidManifest(withRules, project => {
    const { manifest } = project.modResults
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults)

    const changes = activity.$['android:configChanges']?.split('|') ?? []
    activity.$['android:configChanges'] = [...new Set([...changes, ...HANDLED_CHANGES])].join('|')

    application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules'
    // No edition has a language that is written from right to left, and a mirrored row slides out of the picture.
    application.$['android:supportsRtl'] = 'false'

    // The right to read the network's state implies the hardware, and boxes on a cable may have none.
    const wifi = { $: { 'android:name': 'android.hardware.wifi', 'android:required': 'false' as const } }
    manifest['uses-feature'] = [...(manifest['uses-feature'] ?? []), wifi]

    if (linkSchemes.length > 0) manifest.queries.push({ intent: linkSchemes.map(toQuery) })
    return project
  })
}
