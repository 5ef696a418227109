import type { PageStore } from '@integration'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { useLastPage } from '@/navigation/useLastPage'
import { useRouteParams } from '@/navigation/useRouteParams'
import { getPageStores } from '@/pages/getPageStores'
import { MissingPage } from '@/widgets/errors/MissingPage'

const findRecordingsPage = (link: string): PageStore | undefined => {
  const page = getPageStores()?.get(link)
  return page?.type === 'npvr' ? page.store : undefined
}

/** The page that the route's link names. For observers. */
export const useRecordingsPageStore = () => {
  const { link } = useRouteParams<'RecordingsScreen'>()
  return { link, pageStore: useLastPage(findRecordingsPage(link)) }
}

/** Makes a route of a view of recordings. */
export const withRecordingsPage = (Recordings: ComponentType): ComponentType =>
  observer(() => (useRecordingsPageStore().pageStore ? <Recordings /> : <MissingPage />))
