import { installStores, type Stores, stores } from '../container'
import { STORE_TABLE } from '../storeTable'

/** Replaces every store by a new one. `standIns` take the place of stores that a test wants to control. */
export const freshStores = (standIns: { [Token in keyof Stores]?: new () => object } = {}) => {
  installStores({ ...STORE_TABLE, ...standIns })
  return stores
}
