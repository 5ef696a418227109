import { QelError } from '../../foundation/errors/QelError'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { ssoClientInvoke } from '../session/ssoAdapter'

/** One of the contracts that a viewer has with the operator. */
export interface OperatorService {
  id: string
  name: string
}

export const SERVICE_LIST_ERROR = 'Service list error'

/** Pages through the services of an operator's account. */
export class ServicesListService {
  static readonly CHUNK_SIZE = 100

  /** The next page to fetch, from 0. */
  currentPage = 0
  /** The total count of the last reply. */
  totalSize = 0
  readonly zs: string
  /** The viewer's operator token. */
  bearer?: string
  params?: Partial<ApplicationParameters>

  constructor(zs: string) {
    this.zs = zs
  }

  setBearer(accessToken: string) {
    this.bearer = accessToken
  }

  setParams(params: Partial<ApplicationParameters>) {
    this.params = params
  }

  async fetchPage(pageIndex = 0): Promise<OperatorService[]> {
    const partnerId = this.params?.dmsSetting?.partnerId
    if (!this.bearer || partnerId === undefined) throw new QelError(SERVICE_LIST_ERROR, 500)
    const { message, code, adapterData } = await ssoClientInvoke(partnerId, {
      intent: 'Service List',
      adapterData: [
        { key: 'access_token', value: this.bearer },
        { key: 'pageIndex', value: String(pageIndex) },
        { key: 'pageSize', value: String(ServicesListService.CHUNK_SIZE) },
      ],
    })
    if (message === 'Error' && code) throw new QelError(SERVICE_LIST_ERROR, code)
    if (adapterData.totalCount) this.totalSize = Number.parseInt(adapterData.totalCount, 10)
    // Each entry is a record of one field: the name, and the id as its value.
    const entries: Record<string, unknown>[] = JSON.parse(adapterData.service_list || '{}').ServicesList ?? []
    return entries.flatMap(entry => Object.entries(entry).slice(0, 1)).map(([name, id]) => ({ id: String(id), name }))
  }

  /** Advances `currentPage` before the reply arrives. */
  fetchNext() {
    return this.fetchPage(this.currentPage++)
  }

  hasMore() {
    return this.currentPage * ServicesListService.CHUNK_SIZE <= this.totalSize
  }

  reset() {
    this.currentPage = 0
  }
}
