import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { NoConnectionErrorModal } from '@/widgets/errors/NoConnectionErrorModal'

/** Only on the page in front: the player screen shows its own. */
export const PlayerConnectionErrorModal = observer(() =>
  useIsFocused() && errorStore.hasError(ErrorType.PlayerNoConnectionError) ? <NoConnectionErrorModal /> : null,
)
