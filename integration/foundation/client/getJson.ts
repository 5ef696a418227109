import { throwError } from 'rxjs'
import { QelError } from '../errors/QelError'
import { isWebAddress } from '../utils/addresses'
import { requestJson } from './post'
import { withTimeLimit } from './withTimeLimit'

/** Downloads a JSON file that the operator names, such as a dictionary. */
export const getJson = <Reply>(url: string) =>
  isWebAddress(url)
    ? withTimeLimit(requestJson<Reply>({ url, method: 'GET' }))
    : throwError(() => new QelError('The file has no web address'))
