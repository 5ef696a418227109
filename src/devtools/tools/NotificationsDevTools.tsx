import { useEffect } from 'react'
import { showAlert } from '@/platform/alert'
import { getIpAddressWifi, getMacAddressLan, getSerialNumber, isLauncher } from '@/platform/device'
import { QelAndroidLauncherLibrary as launcher } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'
import { noop } from '@/utils/noop'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { DTLabelSmall } from '../frame/DTLabel'

const show = (title: string) => (answer: unknown) => showAlert(title, answer === undefined ? undefined : String(answer))

/** Title, focus id and action of each button. */
const checks: [title: string, focusId: string, run: () => void][] = [
  ['Show notifications panel', 'buttonShowNotifPanel', () => launcher?.showNotificationPanel()],
  ['Get notifications list', 'buttonGetNotifList', () => launcher?.getNotificationsList(noop, noop)],
  [
    'Check notification permission',
    'buttonCheckNotifPerm',
    () => launcher?.checkNotificationPermission(noop, show('checkNotificationPermission')),
  ],
  [
    'AreNotificationsEnabled',
    'buttonAreNotifEnabled',
    () => launcher?.areNotificationsEnabled(noop, show('areNotificationsEnabled')),
  ],
  ['checkEPG', 'buttonCheckEpg', () => launcher?.checkEPG(noop, show('checkEPG'))],
  [
    'checkPrivilegedPhoneState',
    'buttonCheckPrivPhoneState',
    () => launcher?.checkPrivilegedPhoneState(noop, show('checkPrivilegedPhoneState')),
  ],
  ['channelSearch', 'buttonChannelSearch', () => launcher?.channelSearch('', '', noop, show('channelSearch'))],
  ['getSerialNumber', 'buttonGetSerialNum', () => getSerialNumber().then(show('getSerialNumber'))],
  ['getMacAddressLan', 'buttonGetMacAddressLan', () => getMacAddressLan().then(show('getMacAddressLan'))],
  ['getIpAddressWifi', 'buttonGetIpWifi', () => getIpAddressWifi().then(show('getIpAddress'))],
  ['lowFrequency', 'buttonLowFrequency', () => QelAndroidLibrary?.getLowFrequencyHeartbeatData(noop, noop)],
]

const NotificationsDevTools = () => {
  // The launcher sends its counts only while somebody listens.
  useEffect(() => launcher?.addListener('EventNotificationsUpdate', noop), [])

  if (!isLauncher()) return <DTLabelSmall>Not a launcher</DTLabelSmall>
  return (
    <DTButtonList>
      {checks.map(([title, focusId, run], index) => (
        <DTButton key={focusId} title={title} focusId={focusId} requestFocus={index === 0} onPress={run} />
      ))}
    </DTButtonList>
  )
}

export { NotificationsDevTools as NotificationsDevToolsMobile, NotificationsDevTools as NotificationsDevToolsTV }
