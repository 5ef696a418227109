import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { ExpoConfig } from 'expo/config'
import { AndroidConfig, withAndroidManifest, withDangerousMod } from 'expo/config-plugins'

/** Given to applications in the operator's own system image only, and only when its allowlist names them. */
const PRIVILEGED_PERMISSIONS = [
  'android.permission.READ_PRIVILEGED_PHONE_STATE',
  'com.android.providers.tv.permission.ACCESS_ALL_EPG_DATA',
]

const PERMISSIONS = [
  ...PRIVILEGED_PERMISSIONS,
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.EXPAND_STATUS_BAR',
  'com.android.providers.tv.permission.READ_EPG_DATA',
]

const HOME_SCREEN = {
  action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
  category: [
    { $: { 'android:name': 'android.intent.category.HOME' } },
    { $: { 'android:name': 'android.intent.category.DEFAULT' } },
  ],
}

const NOTIFICATION_WATCHER = {
  $: {
    'android:name': 'tv.lumo.android.NotificationWatcher',
    'android:exported': 'true' as const,
    'android:permission': 'android.permission.BIND_NOTIFICATION_LISTENER_SERVICE',
  },
  'intent-filter': [
    { action: [{ $: { 'android:name': 'android.service.notification.NotificationListenerService' } }] },
  ],
}

const toAllowlist = (packageName: string): string => `<?xml version="1.0" encoding="utf-8"?>
<permissions>
  <privapp-permissions package="${packageName}">
${PRIVILEGED_PERMISSIONS.map(name => `    <permission name="${name}" />`).join('\n')}
  </privapp-permissions>
</permissions>
`

/**
 * Makes the build the home screen of a set-top box, when LAUNCHER=true while the Android project is generated. Beside
 * the project it writes the allowlist without which a system image with this application doesn't boot.
 */
export default (config: ExpoConfig): ExpoConfig => {
  if (process.env.LAUNCHER !== 'true') return config
  const withAllowlist = withDangerousMod(config, [
    'android',
    async project => {
      const packageName = AndroidConfig.Package.getPackage(project) ?? ''
      const file = join(project.modRequest.platformProjectRoot, `privapp-permissions-${packageName}.xml`)
      await writeFile(file, toAllowlist(packageName))
      return project
    },
  ])
  return withAndroidManifest(AndroidConfig.Permissions.withPermissions(withAllowlist, PERMISSIONS), manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults)
    activity['intent-filter'] = [...(activity['intent-filter'] ?? []), HOME_SCREEN]
    application.service = [...(application.service ?? []), NOTIFICATION_WATCHER]
    return manifest
  })
}
