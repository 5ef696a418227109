import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { useLastPage } from '@/navigation/useLastPage'
import { MissingPage } from '@/widgets/errors/MissingPage'

/** Makes a route of a view of the search, which an operator may do without. */
export const withSearchPage = (Search: ComponentType): ComponentType =>
  observer(() => (useLastPage(appStore.rootStore?.search) ? <Search /> : <MissingPage />))
