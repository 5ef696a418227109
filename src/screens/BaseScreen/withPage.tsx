import { observer } from 'mobx-react-lite'
import { type ComponentType, useRef, useState } from 'react'
import { useRouteParams } from '@/navigation/useRouteParams'
import { MissingPage } from '@/widgets/errors/MissingPage'
import { findContentPage } from './hooks/getContentPage'
import { type BaseScreenProps, useBaseScreen } from './hooks/useBaseScreen'
import { useIsUnderPlayer } from './maxiPlayer/useIsUnderPlayer'
import { leaveForHome } from './start/homeStart'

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
    return page ? <Page key={mounted.key} link={link} /> : <MissingPage leave={leaveForHome} />
  })
}
