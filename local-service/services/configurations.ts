import { FILES_FORMAT, MEDIA_TYPES } from '../catalogue/mediaTypes'
import { RawReply, type ServiceActions } from '../server/ServiceActions'

export const configurations: ServiceActions = {
  serveByDevice: {
    open: (_params, { address }) =>
      new RawReply({
        params: { Gateways: { RestGW: address }, MediaTypes: MEDIA_TYPES, FilesFormat: FILES_FORMAT },
      }),
  },
}
