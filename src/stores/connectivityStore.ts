import { analyticsEvents } from '@integration'
import { actionBound, observable } from 'mobx'

export class ConnectivityStore {
  /** Whether the operator's service answered last time. */
  @observable accessor backendConnectivity = analyticsEvents.Connectivity.online
  /** False until the first report of the network monitor. */
  @observable accessor isConnectedToNetwork = false

  @actionBound setBackendConnectivity(connectivity: analyticsEvents.Connectivity) {
    this.backendConnectivity = connectivity
  }

  @actionBound setIsConnectedToNetwork(isConnected: boolean) {
    this.isConnectedToNetwork = isConnected
  }
}

export const connectivityStore = new ConnectivityStore()
