import { action } from 'mobx'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { toast } from '../../foundation/toasts/toast'
import { changeSetting } from '../user/changeSetting'
import { updateDynamicData } from '../user/updateDynamicData'

const MAX_AGE_GROUPS = 4

export const ageThresholdValueUpdate = (value: string) =>
  firstValue(updateDynamicData({ key: DynamicDataTypeEnum.ageThreshold, value }))

/** The parental control section of the settings. */
export class ParentalControlStore extends SubpageStore {
  static moduleName = 'ParentalControlStore'

  /** The ages that can be chosen as threshold, untrimmed. */
  parentalAgeGroups: string[]
  parentalPinStore = stores.parentalPinStore

  constructor(...args: ConstructorParameters<typeof SubpageStore>) {
    super(...args)
    const { parentalAgeGroups } = this.categoryTree
    this.parentalAgeGroups = parentalAgeGroups ? parentalAgeGroups.split(',', MAX_AGE_GROUPS) : []
    this.subtype = UIDAPresentationTypeEnum.parental_control
  }

  @action
  @errorHandling({ type: ErrorPriority.low })
  @toast('setAgeThresholdValue')
  async setAgeThresholdValue(value: string) {
    return changeSetting(DynamicDataTypeEnum.ageThreshold, () => ageThresholdValueUpdate(value))
  }
}
