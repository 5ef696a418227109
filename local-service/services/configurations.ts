/*
 * Serves apps their configuration document, and keeps the configuration records and groups that
 * administrators manage. A group has to exist before a configuration can be added to it, because
 * adding and updating both look it up first. Ids of records and groups go out as text.
 */
import { buildConfiguration, screenOf } from '../operator/configuration'
import type { Configuration, ConfigurationGroup, Partner } from '../partner/Partner'
import { findRecord, givenFields } from '../partner/records'
import { forAdministrators, RawReply, type ServiceActions } from '../server/ServiceActions'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'

interface ConfigurationParams {
  id?: string
  configurations?: Partial<Configuration>
}

/**
 * The actions for administrators are wrapped on their own and spread in, so that `serveByDevice`
 * stays outside `forAdministrators`.
 */
export const configurations: ServiceActions = {
  /** Always the demo's document, whatever an administrator has stored. */
  serveByDevice: {
    open: async ({ applicationName }: { applicationName?: string }, { address }) =>
      new RawReply({ params: await buildConfiguration(screenOf(applicationName), address) }),
  },

  ...forAdministrators({
    add: ({ configurations: fields = {} }: ConfigurationParams, { partner, state }) => {
      // The spread is evaluated first, so an unknown group is refused before an id is used up.
      const added = { ...readChanges(fields, partner), id: state.nextId() }
      partner.configurations.set(added.id, added)
      return toConfiguration(added)
    },

    update: ({ id, configurations: fields = {} }: ConfigurationParams, { partner }) =>
      toConfiguration(
        Object.assign(findRecord(partner.configurations, id, 'configuration'), readChanges(fields, partner)),
      ),

    list: ({ filter }: { filter?: { configurationGroupIdEqual?: string } }, { partner }) => {
      // A call without a group id compares with undefined and so gets an empty list, not all
      // configurations, since every stored one had to name a group.
      const found = [...partner.configurations.values()].filter(
        ({ configurationGroupId }) => configurationGroupId === filter?.configurationGroupIdEqual,
      )
      return wireList('RevudaConfigurationsListResponse', found, UNPAGED, toConfiguration)
    },
  }),
}

export const configurationgroup = forAdministrators({
  add: ({ configurationGroup }: { configurationGroup?: Partial<ConfigurationGroup> }, { partner, state }) => {
    // Takes over the name and the default flag and drops anything else that was sent. Being
    // default has no effect on other groups here.
    const added = { id: state.nextId(), name: configurationGroup?.name, isDefault: configurationGroup?.isDefault }
    partner.configurationGroups.set(added.id, added)
    return toGroup(added)
  },

  list: (_params, { partner }) =>
    wireList('RevudaConfigurationGroupListResponse', [...partner.configurationGroups.values()], UNPAGED, toGroup),
})

const readChanges = (fields: Partial<Configuration>, { configurationGroups }: Partner) => {
  // Called only for the error it throws; the result isn't used. This applies to updates too, so an
  // update has to name its group even if that stays the same.
  findRecord(configurationGroups, fields.configurationGroupId, 'configuration group')
  return givenFields(fields, [
    'configurationGroupId',
    'appName',
    'clientVersion',
    'platform',
    'isForceUpdate',
    'content',
  ])
}

const toConfiguration = (record: Configuration) =>
  wireObject('RevudaConfigurations', { ...record, id: String(record.id) })

const toGroup = (group: ConfigurationGroup) =>
  wireObject('RevudaConfigurationGroup', { ...group, id: String(group.id) })
