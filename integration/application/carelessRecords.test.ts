import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { startLocalService } from '../../local-service/startLocalService'
import { describeEvening } from '../testing/describeEvening'
import { type Harm, spoilReplies } from '../testing/spoiltReplies'
import { signIn, startTestApplication } from '../testing/testApplication'

/** A record stands in several rails, in search and in the guide. */
const OWN_LINES = 20

const service = await startLocalService({ port: 0 })
const replies = spoilReplies()
let television: Awaited<ReturnType<typeof startTestApplication>>
let usual: string[]

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  television = await startTestApplication(service.url)
  await signIn()
  await television.restart()
  usual = await describeEvening()
})
afterAll(() => {
  replies.stop()
  return service.close()
})

// Of those that `npm run bench spoiltFields` tries, the ones that once cost a page or the start.
it.each<[action: string, path: string, harm: Harm]>([
  ['asset/list', 'objects.[]', 'null'],
  ['asset/list', 'objects.[].images.[]', 'null'],
  ['asset/list', 'objects.[].images', 'another type'],
  ['asset/list', 'objects.[].startDate', 'null'],
  ['asset/list', 'objects.[].type', 'another type'],
  ['ottuser/get', 'dynamicData.customer_type', 'null'],
  ['productprice/list', 'objects.[]', 'null'],
])('%s with %s %s costs no more than that record', async (action, path, harm) => {
  const field = { action, path: ['result', ...path.split('.')] }
  expect(replies.known.has(`${action} ${field.path.join('.')}`)).toBe(true)
  replies.spoil([field], harm)
  await television.restart()
  const lines = await describeEvening()
  replies.spoil([])
  expect(lines.filter(line => /\b(no|empty)\b/.test(line) && !usual.includes(line))).toEqual([])
  expect(usual.filter(line => !lines.includes(line)).length).toBeLessThanOrEqual(OWN_LINES)
})
