import { expect, it } from 'vitest'
import { detailsStore } from '@/details/detailsStore'
import { withDetails } from '@/details/testing/withDetails'
import { film } from '../../../../integration/testing/demoTitles'
import { orderLanguages } from './orderLanguages'
import { getFormatedExpirationTime, getOfferText } from './purchaseTexts'

const { open } = withDetails()

it('words the time left of a rental', () => {
  const seconds = [7540, 3599, 30, -7200]
  expect(seconds.map(left => getFormatedExpirationTime(left * 1000))).toEqual([
    '2h 5m left',
    '59m left',
    undefined,
    undefined,
  ])
})

it.each([
  { name: '“Goodbye,”', expected: 'for 48 hours' },
  { name: 'The Glass Harbour', expected: 'Several ways to rent it' },
  { name: 'The Floor Below', expected: undefined },
])('words the offer of $name', async ({ name, expected }) => {
  await open(film(name))
  const purchase = detailsStore.metadata?.purchase
  expect(purchase && [getOfferText(purchase)]).toEqual([expected])
})

it("puts the viewer's language first and then keeps four", () => {
  const languages = [...'abcdef']
  expect([orderLanguages(languages, 'c'), orderLanguages(languages, undefined)]).toEqual([[...'cabd'], languages])
})
