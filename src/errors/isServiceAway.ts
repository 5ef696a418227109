import { serviceReturn } from '@integration'

/**
 * Nothing of the service answers: `serviceReturn` has looked. Observable. Whether the viewer is told is another question:
 * nothing covers a picture for it.
 */
export const isServiceAway = (): boolean => serviceReturn.isAway
