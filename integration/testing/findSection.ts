import { stores } from '../container'
import { assertPresence } from '../foundation/errors/assertPresence'

/** The section of this class, on any page: `findSection(SubscriptionStore)`. */
export const findSection = <T>(Class: new (...args: never[]) => T) => {
  const sections = stores.appStore.rootStore?.children.flatMap(({ children }): unknown[] => children ?? [])
  return assertPresence(sections?.find((section): section is T => section instanceof Class))
}
