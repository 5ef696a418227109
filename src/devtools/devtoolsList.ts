/*
 * Defines which tools exist, how they are grouped and in which order both menu screens show them.
 * Each entry is built by the helper tool, which picks the TV or the mobile view from isTV once,
 * when the module loads; an item therefore carries a single Component, and the screens need not
 * choose again. The screens map over the sections, use the titles as labels and keys, and pass a
 * pressed item on to be opened.
 */
import type { ComponentType } from 'react'
import { isTV } from '@/platform/device'
import { DevtoolsTypeEnum as Type } from './DevtoolsTypeEnum'
import { FocusDevtoolsMobile, FocusDevtoolsTV } from './focus/FocusDevtools'
import { MockDataDevtoolsMobile, MockDataDevtoolsTV } from './mockData/MockDataDevtools'
import type { Devtool } from './openDevtool'
import {
  AgeRestrictionSelectDevtoolsMobile,
  AgeRestrictionSelectDevtoolsTV,
} from './tools/AgeRestrictionSelectDevtools'
import { ButtonDevtoolsMobile, ButtonDevtoolsTV } from './tools/ButtonDevtools'
import { ClearStorageDevtoolsMobile, ClearStorageDevtoolsTV } from './tools/ClearStorageDevtools'
import { CrossFadeInImageDevtoolsMobile, CrossFadeInImageDevtoolsTV } from './tools/CrossFadeInImageDevtools'
import { DeviceAppInfoDevtoolsMobile, DeviceAppInfoDevtoolsTV } from './tools/DeviceAppInfoDevtools'
import { DevtoolsLoggerMobile, DevtoolsLoggerTV } from './tools/DevtoolsLogger'
import { DMSViewerMobile, DMSViewerTV } from './tools/DMSViewer'
import { EmptyDevtoolsMobile, EmptyDevtoolsTV } from './tools/EmptyDevtools'
import { FeatureFlagsStaticDevtoolsMobile, FeatureFlagsStaticDevtoolsTV } from './tools/FeatureFlagsStaticDevtools'
import { IconsDevtoolsMobile, IconsDevtoolsTV } from './tools/IconsDevtools'
import { LDViewerMobile, LDViewerTV } from './tools/LDViewer'
import { LiveTimeoutDevtoolsMobile, LiveTimeoutDevtoolsTV } from './tools/LiveTimeoutDevtools'
import { NativePlayerDevtoolsMobile, NativePlayerDevtoolsTV } from './tools/NativePlayerDevtools'
import { NetworkDebugDevtoolsMobile, NetworkDebugDevtoolsTV } from './tools/NetworkDebugDevtools'
import { NotificationsDevToolsMobile, NotificationsDevToolsTV } from './tools/NotificationsDevTools'
import { PerformanceDevtoolsMobile, PerformanceDevtoolsTV } from './tools/PerformanceDevtools'
import { PinCodeDevtoolsMobile, PinCodeDevtoolsTV } from './tools/PinCodeDevtools'
import { PlayerDevToolsMobile, PlayerDevToolsTV } from './tools/PlayerDevTools'
import { QRCodeDevtoolsMobile, QRCodeDevtoolsTV } from './tools/QRCodeDevtools'
import { SetZSDevtoolsMobile, SetZSDevtoolsTV } from './tools/SetZSDevtools'
import { SwitchEnvironmentDevtoolsMobile, SwitchEnvironmentDevtoolsTV } from './tools/SwitchEnvironmentDevtools'
import { SwitchMacAddressDevtoolsMobile, SwitchMacAddressDevtoolsTV } from './tools/SwitchMacAddressDevtools'
import { SwitchPerformanceDevtoolsMobile, SwitchPerformanceDevtoolsTV } from './tools/SwitchPerformanceDevtools'
import { TextInputDevtoolsMobile, TextInputDevtoolsTV } from './tools/TextInputDevtools'

/**
 * Adds the type to what openDevtool needs, so a menu can pass an item on as it is and still tell
 * special items apart.
 */
export interface DevtoolsItem extends Devtool {
  /**
   * Both menus compare it with mockData to pick a different button, and the TV menu compares it
   * with focusManagement to open a route. For the other values the menus make no distinction.
   */
  type: Type
}

/**
 * One titled group: a column on TV, a block below the previous one on mobile.
 */
interface DevtoolsSection {
  /**
   * Serves as the React key of the group in both menus, so two sections must not share a title.
   */
  title: string
  /**
   * Shown in array order. Item titles are React keys within the section, and on TV also focus ids
   * shared by all sections.
   */
  items: DevtoolsItem[]
}

/** Most tools export one view under both names. */
const tool = (title: string, type: Type, TV: ComponentType, Mobile: ComponentType): DevtoolsItem => ({
  title,
  type,
  Component: isTV ? TV : Mobile,
})

/**
 * The order is visible to the user and also steers the focus: the first item of the first section,
 * here "Switch environment", is the one that gets it when a menu opens. Maintenance is the longest
 * section with ten entries, the other two have eight each, so a further entry there makes the
 * tallest TV column taller. To add a tool, import both of its views and pass the TV view before
 * the mobile one. Both parameters have the type ComponentType, so the compiler accepts them in the
 * wrong order and the device would simply show the other view.
 */
export const devtoolsList: DevtoolsSection[] = [
  {
    title: 'Maintenance',
    items: [
      tool('Switch environment', Type.switchEnvironment, SwitchEnvironmentDevtoolsTV, SwitchEnvironmentDevtoolsMobile),
      tool('Switch MAC address', Type.switchMacAddress, SwitchMacAddressDevtoolsTV, SwitchMacAddressDevtoolsMobile),
      tool('Set ZS', Type.setZS, SetZSDevtoolsTV, SetZSDevtoolsMobile),
      tool(
        'Clear local storage + restart',
        Type.clearLocalStorageAndRestart,
        ClearStorageDevtoolsTV,
        ClearStorageDevtoolsMobile,
      ),
      tool('Live resume timeout', Type.liveTimeout, LiveTimeoutDevtoolsTV, LiveTimeoutDevtoolsMobile),
      tool('Device/app info', Type.deviceAndAppInfo, DeviceAppInfoDevtoolsTV, DeviceAppInfoDevtoolsMobile),
      tool('Logs', Type.devtoolsLogger, DevtoolsLoggerTV, DevtoolsLoggerMobile),
      tool('DMS Viewer', Type.dmsViewer, DMSViewerTV, DMSViewerMobile),
      tool('LD Viewer', Type.ldViewer, LDViewerTV, LDViewerMobile),
      tool('Switch performence', Type.SwitchPerformance, SwitchPerformanceDevtoolsTV, SwitchPerformanceDevtoolsMobile),
    ],
  },
  {
    title: 'Experiments',
    items: [
      tool('Focus management', Type.focusManagement, FocusDevtoolsTV, FocusDevtoolsMobile),
      tool('Performance', Type.performance, PerformanceDevtoolsTV, PerformanceDevtoolsMobile),
      tool('Native player', Type.nativePlayer, NativePlayerDevtoolsTV, NativePlayerDevtoolsMobile),
      tool('Empty devtools', Type.emptyDevtools, EmptyDevtoolsTV, EmptyDevtoolsMobile),
      tool('Notifications', Type.notifications, NotificationsDevToolsTV, NotificationsDevToolsMobile),
      tool(
        'Feature flags static',
        Type.featureFlagsStatic,
        FeatureFlagsStaticDevtoolsTV,
        FeatureFlagsStaticDevtoolsMobile,
      ),
      tool('Mock Data', Type.mockData, MockDataDevtoolsTV, MockDataDevtoolsMobile),
      tool('Network debug', Type.networkDebug, NetworkDebugDevtoolsTV, NetworkDebugDevtoolsMobile),
    ],
  },
  {
    title: 'UI components/screens',
    items: [
      tool('Player', Type.player, PlayerDevToolsTV, PlayerDevToolsMobile),
      tool('Button', Type.button, ButtonDevtoolsTV, ButtonDevtoolsMobile),
      tool('TextInput + Keyboard', Type.textInputAndKeyboard, TextInputDevtoolsTV, TextInputDevtoolsMobile),
      tool('CrossFadeInImage', Type.crossFadeInImage, CrossFadeInImageDevtoolsTV, CrossFadeInImageDevtoolsMobile),
      tool('QRCode', Type.qrCode, QRCodeDevtoolsTV, QRCodeDevtoolsMobile),
      tool('EnterPinPopup', Type.enterPinPopup, PinCodeDevtoolsTV, PinCodeDevtoolsMobile),
      tool(
        'AgeRestrictionSelect',
        Type.ageRestrictionSelect,
        AgeRestrictionSelectDevtoolsTV,
        AgeRestrictionSelectDevtoolsMobile,
      ),
      tool('Icons', Type.icons, IconsDevtoolsTV, IconsDevtoolsMobile),
    ],
  },
]
