import { appStore, type FooterStore } from '@integration'
import { noop } from '@/utils/noop'

/** The footer links, loaded. Without a page tree or a footer there are none. */
export const getFooterStore = (): Pick<FooterStore, 'items'> => {
  const footer = appStore.rootStore?.footer
  // The store reports its own failure.
  if (footer && !footer.isReady) footer.init().catch(noop)
  return footer ?? { items: [] }
}
