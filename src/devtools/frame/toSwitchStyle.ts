import { COLORS } from '../../ui/colors'

/** Of a touch button that stands for something on or off. On television colours tell where the focus is. */
export const toSwitchStyle = (isOn: boolean) => ({ backgroundColor: isOn ? COLORS.green : COLORS.grayscale3 })
