import { useEffect } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'

const goBackOrHome = (): void => {
  if (navigationServices.canGoBack()) navigationServices.goBack()
  else navigateToBaseScreen()
}

interface MissingPageProps {
  leave?: () => void
}

/** Stands in for a route whose page the operator's tree lacks: the viewer is told, and led back. */
export const MissingPage = ({ leave = goBackOrHome }: MissingPageProps) => {
  useEffect(() => {
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() => {
      leave()
      errorStore.addError({ type: ErrorType.PageNotFoundError })
    })
    return () => clearTimeout(timer)
  }, [leave])
  return null
}
