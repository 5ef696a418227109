import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import type { ReactElement } from 'react'
import { type ScreenName, Screens } from '@/navigation/Screens'
import { useProtectedPage } from '@/parental/useProtectedPage'

interface LayoutProps {
  route: { name: ScreenName; params?: object | undefined }
  children: ReactElement
}

const findLink = ({ name, params }: LayoutProps['route']): string | undefined => {
  if (name === Screens.EPGScreen) return appStore.rootStore?.guidePage?.referenceId
  if (name === Screens.ProfileScreen) return appStore.rootStore?.settingsPage?.referenceId
  return params && 'link' in params ? String(params.link) : undefined
}

const ProtectedPage = observer(({ route, children }: LayoutProps) =>
  useProtectedPage(findLink(route)) ? children : null,
)

/** The `layout` of the guide, the recordings and the settings, which an operator can protect like any other page. */
export const protectPage = (props: LayoutProps) => <ProtectedPage {...props} />
