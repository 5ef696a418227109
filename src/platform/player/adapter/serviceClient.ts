import { RevudaClient } from '../../../../service-client'

export interface ServiceAccess {
  endpointUrl: string
  partnerId: number
  zs: string | undefined
}

/** The player has a client of its own: it is given its token with every load, and renews no session. */
export const createServiceClient = ({ endpointUrl, partnerId, zs }: ServiceAccess): RevudaClient =>
  new RevudaClient({ endpointUrl, clientTag: 'player' }, { partnerId, zs })
