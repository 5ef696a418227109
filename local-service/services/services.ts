import type { ServiceActions } from '../server/ServiceActions'
import { asset } from './asset'
import { categorytree } from './categorytree'
import { channel } from './channel'
import { configurations } from './configurations'
import { favorite } from './favorite'
import { ottuser } from './ottuser'
import { personallist } from './personallist'
import { pin } from './pin'
import { entitlement, ppv, productprice, subscription, subscriptionset, transactionhistory } from './purchases'
import { householdquota, recording, seriesrecording } from './recordings'
import { devicebrand, imagetype, language, ratio } from './reference'
import { streamingdevice } from './streamingdevice'
import { tag } from './tag'
import { userassetrule } from './userassetrule'
import { assethistory, bookmark } from './viewing'

/** Every service that answers, under its wire name. */
export const services: Record<string, ServiceActions> = {
  asset,
  assethistory,
  bookmark,
  categorytree,
  channel,
  configurations,
  devicebrand,
  entitlement,
  favorite,
  householdquota,
  imagetype,
  language,
  ottuser,
  personallist,
  pin,
  ppv,
  productprice,
  ratio,
  recording,
  seriesrecording,
  streamingdevice,
  subscription,
  subscriptionset,
  tag,
  transactionhistory,
  userassetrule,
}
