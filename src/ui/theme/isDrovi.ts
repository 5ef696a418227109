import { stores } from '@integration'

const PARTNER_IDS: unknown[] = [3200, 3204, 5002]

/** Whether this is one of the editions of an operator that wants some colours of its own. */
export const isDrovi = (): boolean => PARTNER_IDS.includes(stores.appParamsStore.params.dmsSetting?.partnerId)
