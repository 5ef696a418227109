/*
 * Wires the focus registry to the platform's focus port, the logger and the look store as soon as
 * the module loads.
 */
import { logger } from '@/logging/logger'
import { isTVOS } from '@/platform/device'
import { lookStore } from '@/stores/lookStore'
import { createFocusRegistry } from './createFocusRegistry'
import { platformFocus } from './port/platformFocus'

/** The one focus registry of the program. */
export const focusRegistry = createFocusRegistry({
  port: platformFocus,
  isTVOS,
  log: message => logger.log(message, { category: 'FOCUS' }),
  onPress: lookStore.notePress,
})

/**
 * Callers use these without the registry in front, so none may rely on `this`.
 */
export const {
  getCurrentFocusedFocusableId,
  setFocusToDefault,
  removeFocusableScreenHistory,
  removeAllFocusableScreenHistory,
} = focusRegistry
