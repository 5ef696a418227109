import { createKeyService } from './createKeyService'
import { startKeySource } from './keySource'

/** The one key service of the program. */
export const rcu = createKeyService(startKeySource)
