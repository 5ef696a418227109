import { OFFLINE_ERROR_BUTTON_CREDENTIALS } from '@/focus/knownFocusables'
import { AppGameRailFocusableIds } from '@/widgets/rails/launcher/AppGameRailFocusableIds'

export const OfflineFocusableIds = { errorButton: OFFLINE_ERROR_BUTTON_CREDENTIALS, ...AppGameRailFocusableIds }
