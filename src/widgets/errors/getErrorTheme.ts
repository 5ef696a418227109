import { appStore } from '@integration'
import { isTV } from '@/platform/device'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { offlineTheme, type Theme } from '@/ui/theme/Theme'

/** An error can come before the operator's design, and the default sizes can't be read on a television. */
export const getErrorTheme = (): Theme => (isTV && !appStore.rootStore ? offlineTheme() : getRootTheme())
