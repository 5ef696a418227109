import { getFormatedMacAddress as removeColons } from '@integration'
import { runState } from '@/stores/runState'

/** This device's MAC address without colons; empty until it is known. */
export const getFormatedMacAddress = (): string => removeColons(runState.macAddress)
