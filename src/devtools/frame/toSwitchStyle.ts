import { COLORS } from '@/ui/colors'

/** The colour of an on/off button on phones and tablets. On television, colour shows the focus. */
export const toSwitchStyle = (isOn: boolean) => ({ backgroundColor: isOn ? COLORS.green : COLORS.grayscale3 })
