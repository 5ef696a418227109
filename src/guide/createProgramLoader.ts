import type { ProgramPlaceholder } from '@integration'
import { sleep } from '@/localization/time'
import { isTV } from '@/platform/device'
import { debounce } from '@/utils/debounce'
import { noop } from '@/utils/noop'

/** A finger brings a whole screen of new rows at once, and they load together. The keys of a television bring a few. */
const REST_MS = isTV ? 500 : 100
const CHANNEL_INTERVAL_MS = isTV ? 200 : 0

interface LoaderStore {
  vordal: { setVisibleProgram(placeholder: ProgramPlaceholder): Promise<void> } | undefined
  loadProgramsFunctionReference: symbol | undefined
  setLoadProgramsFunctionReference(token: symbol): void
  filterVisibleProgramPlaceholders(placeholder: ProgramPlaceholder): void
}

const getOrder = ({ linear, data }: ProgramPlaceholder) => linear?.channelNumber || data.linearAssetId

/** Loads the placeholders' days once the grid rests. On television one channel after another, until the token changes. */
export const createProgramLoader = (store: LoaderStore) =>
  debounce(async (placeholders: readonly ProgramPlaceholder[]) => {
    if (placeholders.length === 0) return
    const token = Symbol('loading run')
    store.setLoadProgramsFunctionReference(token)
    for (const placeholder of [...placeholders].sort((a, b) => getOrder(a) - getOrder(b))) {
      if (store.loadProgramsFunctionReference !== token) return
      // The page store reports a failure itself.
      store.vordal?.setVisibleProgram(placeholder).catch(noop)
      if (CHANNEL_INTERVAL_MS) await sleep(CHANNEL_INTERVAL_MS)
      store.filterVisibleProgramPlaceholders(placeholder)
    }
  }, REST_MS)
