import type { PageStore } from '@integration'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo } from 'react'
import { featureFlags } from '@/stores/featureFlags'
import { noop } from '@/utils/noop'
import { getContentPage } from './getContentPage'

/** Loads the page when it comes to the front unready, or every time where the operator asks for that. */
export const useInitPageData = ({
  link,
  pageStore = getContentPage(link),
}: {
  link: string
  pageStore?: PageStore
}) => {
  const navigation = useNavigation()
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        // The store reports its own failure.
        if (!pageStore.isReady || featureFlags.QEL_REFRESH_HS) pageStore.init().catch(noop)
      }),
    [navigation, pageStore],
  )
  const rails = useMemo(() => pageStore.internalWidgets, [pageStore])
  return { pageStore, rails }
}
