import type { ComponentType } from 'react'
import { DevtoolsTypeEnum as Type } from './DevtoolsTypeEnum'
import { FocusDevtools } from './focus/FocusDevtools'
import { ButtonDevtools } from './tools/ButtonDevtools'
import { ClearStorageDevtools } from './tools/ClearStorageDevtools'
import { CrossFadeInImageDevtools } from './tools/CrossFadeInImageDevtools'
import { DeviceAppInfoDevtools } from './tools/DeviceAppInfoDevtools'
import { DevtoolsLogger } from './tools/DevtoolsLogger'
import { EmptyDevtools } from './tools/EmptyDevtools'
import { FeatureFlagsStaticDevtools } from './tools/FeatureFlagsStaticDevtools'
import { IconsDevtools } from './tools/IconsDevtools'
import { NotBuiltDevtools } from './tools/NotBuiltDevtools'
import { NotificationsDevtools } from './tools/NotificationsDevtools'
import { PerformanceDevtools } from './tools/PerformanceDevtools'
import { QRCodeDevtools } from './tools/QRCodeDevtools'
import { SetZSDevtools } from './tools/SetZSDevtools'
import { SwitchEnvironmentDevtools } from './tools/SwitchEnvironmentDevtools'
import { SwitchMacAddressDevtools } from './tools/SwitchMacAddressDevtools'
import { TextInputDevtools } from './tools/TextInputDevtools'

export interface DevtoolsItem {
  title: string
  /** Drawn without any inputs. */
  Component: ComponentType
  type: Type
}

interface DevtoolsSection {
  title: string
  items: DevtoolsItem[]
}

export const devtoolsList: DevtoolsSection[] = [
  {
    title: 'Maintenance',
    items: [
      { title: 'Switch environment', type: Type.switchEnvironment, Component: SwitchEnvironmentDevtools },
      { title: 'Switch MAC address', type: Type.switchMacAddress, Component: SwitchMacAddressDevtools },
      { title: 'Set ZS', type: Type.setZS, Component: SetZSDevtools },
      {
        title: 'Clear local storage + restart',
        type: Type.clearLocalStorageAndRestart,
        Component: ClearStorageDevtools,
      },
      { title: 'Live resume timeout', type: Type.liveTimeout, Component: NotBuiltDevtools },
      { title: 'Device/app info', type: Type.deviceAndAppInfo, Component: DeviceAppInfoDevtools },
      { title: 'Logs', type: Type.devtoolsLogger, Component: DevtoolsLogger },
      { title: 'DMS Viewer', type: Type.dmsViewer, Component: NotBuiltDevtools },
      { title: 'LD Viewer', type: Type.ldViewer, Component: NotBuiltDevtools },
      { title: 'Switch performence', type: Type.SwitchPerformance, Component: NotBuiltDevtools },
    ],
  },
  {
    title: 'Experiments',
    items: [
      { title: 'Focus management', type: Type.focusManagement, Component: FocusDevtools },
      { title: 'Performance', type: Type.performance, Component: PerformanceDevtools },
      { title: 'Native player', type: Type.nativePlayer, Component: NotBuiltDevtools },
      { title: 'Empty devtools', type: Type.emptyDevtools, Component: EmptyDevtools },
      { title: 'Notifications', type: Type.notifications, Component: NotificationsDevtools },
      { title: 'Feature flags static', type: Type.featureFlagsStatic, Component: FeatureFlagsStaticDevtools },
      { title: 'Mock Data', type: Type.mockData, Component: NotBuiltDevtools },
      { title: 'Network debug', type: Type.networkDebug, Component: NotBuiltDevtools },
    ],
  },
  {
    title: 'UI components/screens',
    items: [
      { title: 'Player', type: Type.player, Component: NotBuiltDevtools },
      { title: 'Button', type: Type.button, Component: ButtonDevtools },
      { title: 'TextInput + Keyboard', type: Type.textInputAndKeyboard, Component: TextInputDevtools },
      { title: 'CrossFadeInImage', type: Type.crossFadeInImage, Component: CrossFadeInImageDevtools },
      { title: 'QRCode', type: Type.qrCode, Component: QRCodeDevtools },
      { title: 'EnterPinPopup', type: Type.enterPinPopup, Component: NotBuiltDevtools },
      { title: 'AgeRestrictionSelect', type: Type.ageRestrictionSelect, Component: NotBuiltDevtools },
      { title: 'Icons', type: Type.icons, Component: IconsDevtools },
    ],
  },
]
