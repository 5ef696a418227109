/*
 * Checks who may administer the service and what the changes do to other users. The tests call
 * actions directly through callAction, without HTTP, on one shared run. The `call` helper opens a
 * new session for the named user before each action. The run is reset before each test, so changes
 * to the state don't carry over.
 */
import { beforeEach, expect, it } from 'vitest'
import { callAction, type Params } from '../server/callAction'
import { ServiceRun } from '../server/ServiceRun'
import { findByPassword } from '../signIn/findViewer'
import { createGuest, openSession } from '../state/sessions'

/**
 * The clock stands still, so the day stays the same and the run builds its catalogue only once.
 */
const run = new ServiceRun(() => new Date(2026, 2, 10, 12))
beforeEach(() => run.reset())

const call = (username: string, name: string, params: Params = {}) => {
  // One context serves both steps: the session must be opened in the same state in which
  // callAction looks it up.
  const context = run.context('http://service.example')
  const user = username === 'guest' ? createGuest() : findByPassword(context.state, username, 'demo')
  const [service = '', action = ''] = name.split('/')
  return callAction(service, action, { ...params, zs: openSession(context.state, user, '', context.now).zs }, context)
}

const ADMINISTRATIVE = {
  meta: ['add', 'update', 'delete', 'list'],
  tag: ['add'],
  assetstruct: ['add', 'update', 'get', 'delete', 'list'],
  categoryitem: ['add', 'update', 'delete', 'list'],
  categorytree: ['duplicate'],
  asset: ['add', 'update', 'delete'],
  image: ['add', 'setContent'],
  partnerconfiguration: ['list', 'update'],
  configurationgroup: ['add', 'list'],
  configurations: ['add', 'update', 'list'],
}

// The refusal comes before the handler runs, so these calls need no parameters. A code other than
// 7013 would mean that an action isn't marked `admin`.
it.each(Object.entries(ADMINISTRATIVE))(
  'refuses viewers and guests the administration of %s',
  async (service, actions) => {
    for (const action of actions)
      for (const username of ['alex', 'guest'])
        await expect(call(username, `${service}/${action}`)).rejects.toMatchObject({ code: '7013' })
  },
)

it('shows viewers what the demo’s administrator changes, and keeps the other account apart', async () => {
  const search = { filter: { wSql: "CategoryId='2001'" } }
  expect(await call('alex', 'asset/list', search)).toMatchObject({ totalCount: 1 })
  // None even before the deletion: the result depends on the partner that withSession picks for
  // the user.
  expect(await call('admin-empty', 'asset/list', search)).toMatchObject({ totalCount: 0 })

  await call('admin', 'categoryitem/delete', { id: 2001 })

  expect(await call('alex', 'asset/list', search)).toMatchObject({ totalCount: 0 })
  expect(await call('alex', 'categorytree/get', { categoryItemId: 2000 })).not.toHaveProperty('children.0.id', 2001)
})

const multilingualName = [{ language: 'eng', value: 'New' }]

// The last item is a part of the expected message. The first case would put 2000 below 2001, which
// itself lies below 2000, and so close a loop.
it.each([
  ['categoryitem/update', { id: 2001, objectToUpdate: { childrenIds: '2000' } }, 'its own descendant'],
  ['categoryitem/update', { id: 3000, objectToUpdate: { childrenIds: '2001' } }, 'another parent'],
  ['categoryitem/update', { id: 3000, objectToUpdate: { childrenIds: '1' } }, 'no category 1'],
  ['categoryitem/add', { objectToAdd: { multilingualName, type: 'page' } }, 'no category type'],
  ['assetstruct/add', { assetStruct: { systemName: 'page', metaIds: '999' } }, 'no meta 999'],
  ['meta/delete', { id: 1 }, 'protected'],
])('refuses %s of %j', async (action, params, reason) => {
  // Called as an administrator, so that the call gets past the check for 7013 and the handler
  // itself refuses.
  await expect(call('admin', action, params)).rejects.toThrow(reason)
})
