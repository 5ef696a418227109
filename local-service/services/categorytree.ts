import { findCategory, ROOT_IDS, toCategoryTree } from '../operator/categoryTree'
import { DEVICE_FAMILIES } from '../operator/configuration'
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'

const find = (id: number) => {
  const category = findCategory(id)
  if (!category) throw new ServiceError('4064', `There is no category ${id}`)
  return category
}

export const categorytree: ServiceActions = {
  get: ({ categoryItemId }: { categoryItemId?: number }, { catalogue, address, options }) =>
    toCategoryTree(find(Number(categoryItemId)), catalogue, { address, language: options.language }),

  getByVersion: ({ deviceFamilyId }: { deviceFamilyId?: number }, { catalogue, address, options }) => {
    const isHandheld = Number(deviceFamilyId) === DEVICE_FAMILIES.handheld
    const root = find(isHandheld ? ROOT_IDS.handheld : ROOT_IDS.television)
    return toCategoryTree(root, catalogue, { address, language: options.language })
  },
}
