import { restartProgram } from '@/platform/restart/restart'
import { messagesCritical } from '@/widgets/errors/global/fallbackMessages'
import { RestartScreen } from '@/widgets/errors/RestartScreen'

/** Stands in for an application that fails to load, and so uses nothing of it. */
export const LaunchFailure = () => (
  <RestartScreen
    text={messagesCritical.description}
    button={messagesCritical.tryAgain}
    onRestart={() => void restartProgram()}
  />
)
