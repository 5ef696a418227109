import { expect, it } from 'vitest'
import { detailsStore } from '@/details/detailsStore'
import { withDetails } from '@/details/testing/withDetails'
import { film } from '../../../../integration/testing/demoTitles'
import { getShownButtons } from './getShownButtons'

const { demo, open } = withDetails()

const titles = () => getShownButtons().map(([, { title }]) => title)

it('asks again for offers that give no answer, in place of a plan that the film is not part of', async () => {
  // As on a card, from which its price is known.
  await open(film('The Glass Harbour'))
  expect(titles()).toEqual(['Rent'])
  const restore = demo.service.addFault({ action: 'productprice/*', status: 502 })
  await detailsStore.reload()
  expect(titles()).toEqual(['Try again'])
  restore()
  await getShownButtons()[0]?.[1].onPress?.()
  expect(titles()).toEqual(['Rent'])
})
