import { useIsFocused } from '@react-navigation/native'
import { isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'

/** The television's player screen hides this page, so the page needn't follow each zap. For an observer. */
export const useIsUnderPlayer = (): boolean => !useIsFocused() && isTV && !playerStore.maxiActive
