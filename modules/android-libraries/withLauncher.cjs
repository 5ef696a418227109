const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** Most of these are given to applications in the operator's own system image only. */
const PERMISSIONS = [
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.EXPAND_STATUS_BAR',
  'android.permission.READ_PRIVILEGED_PHONE_STATE',
  'com.android.providers.tv.permission.READ_EPG_DATA',
  'com.android.providers.tv.permission.ACCESS_ALL_EPG_DATA',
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
    'android:exported': 'true',
    'android:permission': 'android.permission.BIND_NOTIFICATION_LISTENER_SERVICE',
  },
  'intent-filter': [
    { action: [{ $: { 'android:name': 'android.service.notification.NotificationListenerService' } }] },
  ],
}

/** LAUNCHER=true while the Android project is generated makes the build the home screen of a set-top box. */
module.exports = config => {
  if (process.env.LAUNCHER !== 'true') return config
  return withAndroidManifest(AndroidConfig.Permissions.withPermissions(config, PERMISSIONS), manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults)
    activity['intent-filter'] = [...(activity['intent-filter'] ?? []), HOME_SCREEN]
    application.service = [...(application.service ?? []), NOTIFICATION_WATCHER]
    return manifest
  })
}
