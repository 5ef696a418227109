import type { Theme } from '@/ui/theme/Theme'
import type { SettingsEntry } from '../getMenuItems'
import { EntryIcon } from '../parts/EntryIcon'
import { PanelRow } from './PanelRow'

interface SettingsRowProps extends Pick<SettingsEntry, 'id' | 'name' | 'image' | 'subtype'> {
  theme: Theme
  navigateToRoute: (subtype: string) => void
}

export const SettingsRowMobile = ({ id, name, image, subtype, theme, navigateToRoute }: SettingsRowProps) => (
  <PanelRow
    title={name}
    theme={theme}
    onPress={() => navigateToRoute(subtype)}
    renderIcon={color => <EntryIcon uri={image} size={20} color={color} />}
    testID={`settingsRow-${id}`}
  />
)
