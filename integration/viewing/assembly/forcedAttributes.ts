import { runInAction } from 'mobx'
import { VodAsset } from '../../catalogue/entities/VodAsset'

const changeVodAssets = <List extends readonly unknown[]>(entities: List, change: (asset: VodAsset) => void) => {
  runInAction(() => {
    for (const entity of entities) if (entity instanceof VodAsset) change(entity)
  })
  return entities
}

/** Marks the films and episodes among the entities, for a rail that knows their state without asking for prices. */
export const addRentalAttribute = <List extends readonly unknown[]>(entities: List, isRented: boolean) =>
  changeVodAssets(entities, asset => asset.setRentalAttribute(isRented))

export const addPurchasableAttribute = <List extends readonly unknown[]>(entities: List, isPurchasable: boolean) =>
  changeVodAssets(entities, asset => asset.setPurchasableAttribute(isPurchasable))
