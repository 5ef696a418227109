import type { PageStore } from '@integration'
import { useEffect } from 'react'
import { noop } from '@/utils/noop'

/** Loads the recordings anew at every visit. The stores report their own failures. */
export const useRecordingStore = (pageStore: PageStore | undefined) => {
  useEffect(() => {
    if (!pageStore) return
    if (!pageStore.isReady) pageStore.init().catch(noop)
    return () => pageStore.resetStore()
  }, [pageStore])

  // Until the page is ready this is the rail of the last visit, which gives the title and the size of the skeleton.
  const recordStore = pageStore?.totalRecordsRail
  const isPageReady = pageStore?.isReady ?? false
  useEffect(() => {
    if (isPageReady && recordStore && !recordStore.isReady) recordStore.init().catch(noop)
  }, [isPageReady, recordStore])

  // Reporting the last finished recording starts the scheduled ones, but not as the rail's first report.
  const isInitialized = isPageReady && Boolean(recordStore?.canShow)
  const completeCount = isInitialized && recordStore?.hasAllItems ? recordStore.items.length : 0
  useEffect(() => {
    if (completeCount === 0) return
    for (const index of [0, completeCount - 1]) recordStore?.setVisibleIndex(index).catch(noop)
  }, [recordStore, completeCount])

  return {
    recordStore,
    isInitialized,
    isEmpty: recordStore ? isInitialized && recordStore.items.length === 0 : isPageReady,
  }
}
