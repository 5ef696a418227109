/*
 * Builds the key service from the key source and two functions that ask the focus registry: one
 * hands it a press as arrow or OK, the other lets keys other than OK through unasked.
 */
import { focusRegistry } from '../focusRegistry'
import { createKeyService } from './createKeyService'
import { keyMap } from './keyMap'
import { startKeySource } from './keySource'

const ARROWS: readonly number[] = [keyMap.RCU_UP_KEY, keyMap.RCU_DOWN_KEY, keyMap.RCU_LEFT_KEY, keyMap.RCU_RIGHT_KEY]

/** The one key service of the program. */
export const rcu = createKeyService(
  startKeySource,
  key => focusRegistry.handlePress(ARROWS.includes(key), key === keyMap.RCU_OK_KEY),
  key => key !== keyMap.RCU_OK_KEY || focusRegistry.isOkHeard(),
)
