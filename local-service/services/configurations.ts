import { buildConfiguration, screenOf } from '../operator/configuration'
import { RawReply, type ServiceActions } from '../server/ServiceActions'

export const configurations: ServiceActions = {
  serveByDevice: {
    open: async ({ applicationName }: { applicationName?: string }, { address }) =>
      new RawReply({ params: await buildConfiguration(screenOf(applicationName), address) }),
  },
}
