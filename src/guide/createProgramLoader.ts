import type { ProgramPlaceholder } from '../../integration'
import { sleep } from '../localization/time'
import { debounce } from '../utils/debounce'
import { noop } from '../utils/noop'

const REST_MS = 500
const CHANNEL_INTERVAL_MS = 200

interface LoaderStore {
  vordal: { setVisibleProgram(placeholder: ProgramPlaceholder): Promise<void> } | undefined
  loadProgramsFunctionReference: symbol | undefined
  setLoadProgramsFunctionReference(token: symbol): void
  filterVisibleProgramPlaceholders(placeholder: ProgramPlaceholder): void
}

const getOrder = ({ linear, data }: ProgramPlaceholder) => linear?.channelNumber || data.linearAssetId

/** Loads the placeholders' days once the grid rests, one channel after another, until the store's token changes. */
export const createProgramLoader = (store: LoaderStore) =>
  debounce(async (placeholders: readonly ProgramPlaceholder[]) => {
    if (placeholders.length === 0) return
    const token = Symbol('loading run')
    store.setLoadProgramsFunctionReference(token)
    for (const placeholder of [...placeholders].sort((a, b) => getOrder(a) - getOrder(b))) {
      if (store.loadProgramsFunctionReference !== token) return
      // The page store reports a failure itself.
      store.vordal?.setVisibleProgram(placeholder).catch(noop)
      await sleep(CHANNEL_INTERVAL_MS)
      store.filterVisibleProgramPlaceholders(placeholder)
    }
  }, REST_MS)
