/*
 * Declares get and update for the epgservicepartnerconfiguration service; neither takes an id.
 */
import { action } from '../core/action'
import { o, v } from '../core/properties'

export class EpgServicePartnerConfigurationGetAction extends action(
  'epgservicepartnerconfiguration',
  'get',
  {},
  o('RevudaEpgServicePartnerConfiguration'),
) {}
/**
 * The result is v, not the configuration that was sent in.
 */
export class EpgServicePartnerConfigurationUpdateAction extends action(
  'epgservicepartnerconfiguration',
  'update',
  { config: o('RevudaEpgServicePartnerConfiguration') },
  v,
) {}
