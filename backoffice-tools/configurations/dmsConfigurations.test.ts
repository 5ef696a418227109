/*
 * Checks the DMS configuration tools against a local account: how records are added, replaced and
 * listed, and which error a caller sees when a step is refused. Most cases need a default group
 * first, since only `defineDmsConfiguration` creates one by itself.
 */
import { lastValueFrom } from 'rxjs'
import { expect, it } from 'vitest'
import { RevudaPlatform } from '../../service-client'
import * as tools from '..'
import { run, setUpLocalAccount } from '../testing/localAccount'

const account = setUpLocalAccount()

const app = { appname: 'tv', clientversion: '1', platform: RevudaPlatform.stb }

it('defines all applications in one default group, with the deployment’s settings', async () => {
  const deployment = { eulaUrl: 'https://operator.example/eula' }
  // Each call is awaited before the next. The first creates the group and the others find it,
  // which the single `configurationgroup/add` below proves.
  for (const version of tools.getDmsAppVersions('tv'))
    await run(tools.defineDmsConfiguration(version, { Movie: 601 }, 'https://gateway.example', 12, 2000, deployment))

  const list = await run(tools.getDmsConfigurationsList())
  expect(account.sent('configurationgroup/add')).toMatchObject([{ configurationGroup: { name: 'Lumo_12' } }])
  expect(list).toHaveLength(7)
  expect(list[0]).toMatchObject({ appName: 'com.Revuda.tv.web', clientVersion: '1.0.1', platform: 'Other' })
  expect(JSON.parse(String(list[0]?.content))).toMatchObject({
    Gateways: { RestGW: 'https://gateway.example' },
    MediaTypes: { Movie: 601 },
    GID: 12,
    RootCategoryID: 2000,
    EULA: deployment.eulaUrl,
    sentry: { dsn: '' },
  })
})

it('replaces the content of a record', async () => {
  await run(tools.addDefaultConfigurationGroup(12))
  const { id = '' } = await run(tools.addDmsConfiguration(app, { a: 1 }))
  await run(tools.updateDmsConfiguration(id, app, { b: 2 }))
  // The content is a JSON text and is replaced, not merged: `a` is gone.
  expect(await run(tools.getDmsConfigurationsList())).toMatchObject([{ id, content: '{"b":2}' }])
})

it('lists and adds nothing without a default group', async () => {
  expect(await run(tools.getDmsConfigurationsList())).toEqual([])
  await expect(lastValueFrom(tools.addDmsConfiguration(app, {}))).rejects.toMatchObject({
    message: 'DMS adding failed.',
    code: 1,
  })
  // One lookup of the group for each attempt, and no request after it.
  expect(account.actions()).toEqual(['configurationgroup/list', 'configurationgroup/list'])
})

it.each([
  { action: 'configurations/add', start: () => run(tools.addDmsConfiguration(app, {})), message: 'DMS adding failed.' },
  {
    action: 'configurations/update',
    // No record '1' exists here. The injected fault decides the outcome.
    start: () => run(tools.updateDmsConfiguration('1', app, {})),
    message: 'DMS adding failed.',
  },
  { action: 'configurations/list', start: () => run(tools.getDmsConfigurationsList()), message: 'DMS loading failed.' },
  { action: 'configurationgroup/list', start: () => run(tools.getDmsConfigurationsList()), message: 'Refused' },
])('reports a failure of $action as "$message"', async ({ action, start, message }) => {
  // The group has to exist before the fault is set, or the calls would stop at the missing group
  // and never reach the refused action. A refused group lookup keeps its own message, as the last
  // row shows.
  await run(tools.addDefaultConfigurationGroup(12))
  account.service.addFault({ action, code: '77', message: 'Refused' })
  await expect(start()).rejects.toMatchObject({ message, code: '77' })
})
