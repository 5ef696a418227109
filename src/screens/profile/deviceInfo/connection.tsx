import { i18n } from '@/localization/i18n'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'

export const getConnectionTypeString = (type?: string): string | undefined =>
  i18n.fromData(`deviceInfo.connectionType.${type || 'unknown'}`)

const getStrengthIconName = (strength: number): IconName => {
  if (strength > 85) return 'wifiFull'
  if (strength > 50) return 'wifiMid'
  return strength > 25 ? 'wifiLow' : 'wifiBad'
}

/** The strength goes from 0 to 100. */
export const getStrengthIcon = (strength?: number) =>
  strength ? <Icon name={getStrengthIconName(strength)} /> : undefined
