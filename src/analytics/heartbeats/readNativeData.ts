import { assertPresence } from '@integration'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'

/** Rejects without the Android module, when it fails, and when its answer is no JSON. */
export const readNativeData = async <Data>(
  method: 'getHighFrequencyHeartbeatData' | 'getLowFrequencyHeartbeatData',
): Promise<Partial<Data>> =>
  JSON.parse(await new Promise<string>((resolve, reject) => assertPresence(QelAndroidLibrary)[method](reject, resolve)))
