import type { Texts } from './Texts'

export const devices = {
  'deviceInfo.connectionType.unknown': ['Unknown', 'Unbekannt'],
  'deviceInfo.connectionType.none': ['Not connected', 'Nicht verbunden'],
  'deviceInfo.connectionType.wifi': ['Wi-Fi', 'WLAN'],
  'deviceInfo.connectionType.ethernet': ['Cable', 'Kabel'],
  'deviceInfo.connectionType.cellular': ['Mobile network', 'Mobilfunk'],
  'deviceInfo.connectionType.bluetooth': ['Bluetooth', 'Bluetooth'],
  'deviceInfo.connectionType.wimax': ['WiMAX', 'WiMAX'],
  'deviceInfo.connectionType.vpn': ['VPN', 'VPN'],
  'deviceInfo.connectionType.other': ['Other', 'Andere'],
  'page.DeleteDevice.deleteDevice': ['Remove this device?', 'Dieses Gerät entfernen?'],
  'page.DeleteDevice.areUSure': [
    'It loses access to Lumo until somebody signs in there again.',
    'Es hat keinen Zugang zu Lumo mehr, bis sich dort wieder jemand anmeldet.',
  ],
  'page.DeleteDevice.willLogout': [
    'If it’s the one in front of you, you’ll be signed out.',
    'Wenn es das Gerät vor Ihnen ist, werden Sie abgemeldet.',
  ],
  'page.DeleteDevice.yesDelete': ['Remove', 'Entfernen'],
  'page.DeleteDevice.delete': ['Remove', 'Entfernen'],
  'page.DeleteDevice.back': ['Back', 'Zurück'],
  'page.DeleteDevice.activatedOn': ['Added on', 'Hinzugefügt am'],
  'page.DeleteDevice.lastActivityTime': ['Last used on', 'Zuletzt benutzt am'],
  'page.DeleteDevice.nowStreaming': ['Playing now', 'Spielt gerade'],
  'page.DeviceLimit.title': ['One device too many', 'Ein Gerät zu viel'],
  'page.DeviceLimit.descriptionStart': ['Your household already uses', 'Ihr Haushalt nutzt bereits'],
  'page.DeviceLimit.descriptionBody': ['{length} devices,', '{length} Geräte,'],
  'page.DeviceLimit.descriptionBody.one': ['one device,', 'ein Gerät,'],
  'page.DeviceLimit.descriptionEnd': ['which is as many as your plan allows.', 'mehr erlaubt Ihr Tarif nicht.'],
  'page.DeviceLimit.info': [
    ' Remove one to watch on this device.',
    ' Entfernen Sie eines, um auf diesem Gerät zu schauen.',
  ],
  'page.DeviceRemovalFrequency.title': ['Not yet', 'Noch nicht'],
  'page.DeviceRemovalFrequency.cantLogOut': [
    'You removed a device a short while ago.',
    'Sie haben vor Kurzem ein Gerät entfernt.',
  ],
  'page.DeviceRemovalFrequency.logoutPossibleAt': [
    'You can remove the next one on',
    'Das nächste können Sie entfernen am',
  ],
  'page.DevicesManagement.description': [
    'Devices in your household: up to\u00a0{devicesLimit}. Playing at the same time: up to\u00a0{concurrentLimit}. Playing\u00a0now:\u00a0{totalStreamingDevices}.',
    'Geräte in Ihrem Haushalt: bis\u00a0zu\u00a0{devicesLimit}. Gleichzeitig aktiv: bis\u00a0zu\u00a0{concurrentLimit}. Gerade\u00a0aktiv:\u00a0{totalStreamingDevices}.',
  ],
} satisfies Texts
