import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { LauncherRailStore } from './LauncherRailStore'

/** The applications installed on the box. */
export class AppsRailStoreV2 extends LauncherRailStore {
  override subtype: string = UIDAPresentationTypeEnum.apps
}
