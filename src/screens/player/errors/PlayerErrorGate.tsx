import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { ConcurrencyErrorModal } from '@/widgets/errors/concurrency/ConcurrencyErrorModal'
import { NoConnectionErrorModal } from '@/widgets/errors/NoConnectionErrorModal'
import { ErrorWrapper } from './ErrorWrapper'
import { PlayerErrorModal } from './PlayerErrorModal'

/** It has no back button, so on a phone the system's Back is the only way out. */
const NoConnectionModal = () => <NoConnectionErrorModal onRequestClose={navigationServices.goBack} />

/** In order of precedence. */
const GATES = [
  { type: ErrorType.PlayerConcurrencyError, Modal: ConcurrencyErrorModal },
  { type: ErrorType.PlayerNoConnectionError, Modal: NoConnectionModal },
  { type: ErrorType.PlayerError, Modal: PlayerErrorModal },
]

const findGate = () => GATES.find(({ type }) => errorStore.hasError(type))

export const isPlayerErrorShown = (): boolean => findGate() !== undefined

/** Shows a playback error in place of its children. */
export const PlayerErrorGate = observer(({ children }: PropsWithChildren) => {
  const gate = findGate()
  if (!gate) return children
  return (
    <ErrorWrapper theme={getRootTheme()}>
      <gate.Modal />
    </ErrorWrapper>
  )
})
