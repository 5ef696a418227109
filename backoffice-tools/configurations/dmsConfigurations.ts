/*
 * Stores application configurations as JSON texts in the account's default configuration group.
 * Every operation first looks up that group, then adds, updates or lists records in it. Without a
 * group, `defineDmsConfiguration` creates one, the other writers fail, and the list is empty.
 * Failures of the record requests get a general message but keep their code; failures of the group
 * requests pass through unchanged.
 */
import { catchError, type MonoTypeOperatorFunction, map, of, pipe, switchMap, throwError } from 'rxjs'
import { codeOf, logFailure, QelError, revudaClient } from '../../integration'
import {
  ConfigurationGroupAddAction,
  ConfigurationGroupListAction,
  ConfigurationsAddAction,
  ConfigurationsListAction,
  ConfigurationsUpdateAction,
  RevudaConfigurationGroup,
  RevudaConfigurations,
  RevudaConfigurationsFilter,
} from '../../service-client'
import type { DmsAppVersion } from './getDmsAppVersions'
import { type DmsDeployment, type DmsMediaTypes, getDmsContract } from './getDmsContract'

const GROUP_NAME_PREFIX = 'Lumo'
const ADDING_FAILED = 'DMS adding failed.'
const LOADING_FAILED = 'DMS loading failed.'

/**
 * Logs before replacing: the new error takes over only the code, so the log is the one place where
 * the original message remains.
 */
const failWith = <T>(message: string): MonoTypeOperatorFunction<T> =>
  pipe(
    logFailure<T>(),
    catchError(error => throwError(() => new QelError(message, codeOf(error)))),
  )

/**
 * Gives undefined if no group is marked as default. The name plays no part in the lookup.
 */
export const getDefaultConfigurationGroup = () =>
  revudaClient()
    .request(new ConfigurationGroupListAction())
    .pipe(map(({ objects }) => objects.find(({ isDefault }) => isDefault)))

/**
 * Group id 12 gives the name "Lumo_12". `isDefault` is what makes later lookups find the group.
 */
export const addDefaultConfigurationGroup = (groupId: number | string) => {
  const configurationGroup = new RevudaConfigurationGroup({ name: `${GROUP_NAME_PREFIX}_${groupId}`, isDefault: true })
  return revudaClient().request(new ConfigurationGroupAddAction({ configurationGroup }))
}

const requireDefaultGroup = () =>
  getDefaultConfigurationGroup().pipe(
    map(group => {
      // Updates come through here too, so they report a missing group with the adding message. No
      // code is passed.
      if (!group) throw new QelError(ADDING_FAILED)
      return group
    }),
  )

/**
 * Shared by adding and updating, so both write the whole record: { b: 2 } is stored as the text
 * '{"b":2}'.
 */
const toConfigurations = (group: RevudaConfigurationGroup, app: DmsAppVersion, content: object) =>
  new RevudaConfigurations({
    configurationGroupId: group.id,
    appName: app.appname,
    clientVersion: app.clientversion,
    platform: app.platform,
    content: JSON.stringify(content),
  })

/**
 * `failWith` wraps this request alone, so an error from the group lookup before it keeps its own
 * message.
 */
const addToGroup = (group: RevudaConfigurationGroup, app: DmsAppVersion, content: object) =>
  revudaClient()
    .request(new ConfigurationsAddAction({ configurations: toConfigurations(group, app, content) }))
    .pipe(failWith(ADDING_FAILED))

/** Adds the template for one application. Creates the default group if there is none: don't run two calls at once. */
export const defineDmsConfiguration = (
  app: DmsAppVersion,
  mediaTypes: DmsMediaTypes | undefined,
  restGateway: string | undefined,
  groupId: number | string,
  rootCategoryId: number | string | undefined,
  deployment?: DmsDeployment,
) =>
  getDefaultConfigurationGroup().pipe(
    switchMap(group => (group ? of(group) : addDefaultConfigurationGroup(groupId))),
    switchMap(group =>
      addToGroup(group, app, getDmsContract(mediaTypes, restGateway, groupId, rootCategoryId, deployment)),
    ),
  )

/**
 * Needs an existing default group, unlike `defineDmsConfiguration`.
 */
export const addDmsConfiguration = (app: DmsAppVersion, content: object) =>
  requireDefaultGroup().pipe(switchMap(group => addToGroup(group, app, content)))

/** Also moves the record into the default group. */
export const updateDmsConfiguration = (id: string, app: DmsAppVersion, content: object) =>
  requireDefaultGroup().pipe(
    switchMap(group =>
      revudaClient()
        .request(new ConfigurationsUpdateAction({ id, configurations: toConfigurations(group, app, content) }))
        .pipe(failWith(ADDING_FAILED)),
    ),
  )

const listGroup = ({ id }: RevudaConfigurationGroup) =>
  revudaClient()
    .request(
      new ConfigurationsListAction({ filter: new RevudaConfigurationsFilter({ configurationGroupIdEqual: id }) }),
    )
    .pipe(
      map(reply => {
        // Thrown ahead of `failWith`, so a reply without a list is logged and reported as a
        // loading failure, just like a refused request.
        if (!reply?.objects) throw new Error('The reply holds no list of configurations')
        return reply.objects
      }),
      failWith(LOADING_FAILED),
    )

/** The records of the default group. */
export const getDmsConfigurationsList = () =>
  getDefaultConfigurationGroup().pipe(switchMap(group => (group ? listGroup(group) : of([]))))
