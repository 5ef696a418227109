import { getFormatedMacAddress as removeColons } from '../../../integration'
import { store } from '../../stores/store'

/** This device's MAC address without colons; empty until it is known. */
export const getFormatedMacAddress = (): string => removeColons(store.macAddress)
