import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { isPictureInView } from '@/player/isPictureSeen'
import { NoConnectionErrorModal } from '@/widgets/errors/NoConnectionErrorModal'

/** In place of the picture of the page in front: the player screen shows its own. */
export const PlayerConnectionErrorModal = observer(() =>
  useIsFocused() && isPictureInView() && errorStore.hasError(ErrorType.PlayerNoConnectionError) ? (
    <NoConnectionErrorModal />
  ) : null,
)
