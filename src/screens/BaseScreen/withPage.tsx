import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect, useRef, useState } from 'react'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { useRouteParams } from '../../navigation/useRouteParams'
import { useIsUnderPlayer } from '../../widgets/maxiPlayer/useIsUnderPlayer'
import { findContentPage } from './hooks/getContentPage'
import { type BaseScreenProps, useBaseScreen } from './hooks/useBaseScreen'
import { leaveForHome } from './start/homeStart'

const PageNotFound = () => {
  useEffect(() => {
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() => {
      leaveForHome()
      errorStore.addError({ type: ErrorType.PageNotFoundError })
    })
    return () => clearTimeout(timer)
  }, [])
  return null
}

/** Makes a route of a page view. An unknown link leads home, and a rebuilt page tree mounts the view anew. */
export const withPage = (View: ComponentType<BaseScreenProps>): ComponentType => {
  const Page = observer(({ link }: { link: string }) => {
    const isUnderPlayer = useIsUnderPlayer()
    const view = <View link={link} {...useBaseScreen({ link }).props} />
    // React skips an element that it has rendered before.
    const shown = useRef(view)
    if (!isUnderPlayer) shown.current = view
    return shown.current
  })

  return observer(() => {
    const { link } = useRouteParams<'BaseScreen'>()
    const page = findContentPage(link)
    const [mounted, setMounted] = useState({ page, key: 0 })
    if (mounted.page !== page) setMounted({ page, key: mounted.key + 1 })
    return page ? <Page key={mounted.key} link={link} /> : <PageNotFound />
  })
}
