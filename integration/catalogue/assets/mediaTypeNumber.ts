import { QeLDms } from '../../foundation/dms/QeLDms'
import type { MediaType } from '../../foundation/dms/vocabulary'

/** The operator's number for a media type, as used in queries; empty when the operator has none. */
export const mediaTypeNumber = (type: MediaType | `${MediaType}`) => String(QeLDms?.mediaTypes[type] ?? '')
