import type { ServiceActions } from '../server/ServiceActions'
import { apptoken } from './apptoken'
import { asset } from './asset'
import { assetstruct } from './assetstruct'
import { categoryitem } from './categoryitem'
import { categorytree } from './categorytree'
import { channel } from './channel'
import { configurationgroup, configurations } from './configurations'
import { favorite } from './favorite'
import { household, householddevice, householdpaymentgateway, householdpaymentmethod } from './household'
import { image } from './image'
import { meta } from './meta'
import { ottuser } from './ottuser'
import { partnerconfiguration } from './partnerconfiguration'
import { personallist } from './personallist'
import { pin } from './pin'
import { entitlement, ppv, productprice, subscription, subscriptionset, transactionhistory } from './purchases'
import { householdquota, recording, seriesrecording } from './recordings'
import { devicebrand, imagetype, language, ratio } from './reference'
import { session } from './session'
import { ssoadapterprofile } from './ssoadapterprofile'
import { streamingdevice } from './streamingdevice'
import { tag } from './tag'
import { userassetrule } from './userassetrule'
import { assethistory, bookmark } from './viewing'

/** All services by their wire names. */
export const services: Record<string, ServiceActions> = {
  apptoken,
  asset,
  assethistory,
  assetstruct,
  bookmark,
  categoryitem,
  categorytree,
  channel,
  configurationgroup,
  configurations,
  devicebrand,
  entitlement,
  favorite,
  household,
  householddevice,
  householdpaymentgateway,
  householdpaymentmethod,
  householdquota,
  image,
  imagetype,
  language,
  meta,
  ottuser,
  partnerconfiguration,
  personallist,
  pin,
  ppv,
  productprice,
  ratio,
  recording,
  seriesrecording,
  session,
  ssoadapterprofile,
  streamingdevice,
  subscription,
  subscriptionset,
  tag,
  transactionhistory,
  userassetrule,
}
