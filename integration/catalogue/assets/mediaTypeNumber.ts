import { QeLDms } from '../../foundation/dms/QeLDms'
import type { MediaType } from '../../foundation/dms/vocabulary'

/** The operator's own number for a media type, as queries name it; empty when the operator has none. */
export const mediaTypeNumber = (type: MediaType | `${MediaType}`) => String(QeLDms?.mediaTypes[type] ?? '')
