import type { Entity } from '..'
import { EpgStore, isEntity, PlayableAsset, Program, startOfDay, VodAsset } from '..'
import { stores } from '../container'
import type { DemoTitle } from './demoTitles'

/** Whatever takes longer, a viewer would call broken. */
const LONGEST_WAIT_MS = 4000

const arrives = (work: unknown) =>
  Promise.race([
    Promise.resolve(work).then(
      () => true,
      () => false,
    ),
    new Promise<false>(resolve => setTimeout(resolve, LONGEST_WAIT_MS, false)),
  ])

const describe = (item: Entity) =>
  [
    item.data.title,
    item instanceof VodAsset && item.isRented && 'rented',
    item instanceof PlayableAsset && item.bookmark?.position && 'begun',
  ]
    .filter(Boolean)
    .join(', ')

/** What a signed-in viewer finds after a start: a line for each thing. */
export const describeEvening = async (titles: readonly DemoTitle[] = []): Promise<string[]> => {
  const { appStore, linearRepository, transactionStore, recordRepository, favoriteRepository } = stores
  const root = appStore.rootStore
  if (stores.loginStore.isAnonymous || !root?.homePage) return ['no home page']
  const lines = [
    `age limit ${appStore.parentalPinStoreDepreciated.ageThreshold}`,
    `${linearRepository.linears.length} channels, ${linearRepository.linears.filter(({ linearEntitlement }) => linearEntitlement).length} bought`,
    `${transactionStore.subscriptions.length} plans`,
    `${recordRepository.records.size} recordings`,
    `${favoriteRepository.favorites.size} favourites`,
  ]

  await arrives(root.homePage.init())
  const { rails } = root.homePage
  const areReady = await Promise.all(rails.map(rail => arrives(rail.init())))
  rails.forEach((rail, index) => {
    const items = rail.items.filter(isEntity).slice(0, 8)
    if (!areReady[index] || items.length === 0) lines.push(`rail ${rail.name}: empty`)
    lines.push(...items.map(item => `rail ${rail.name}: ${describe(item)}`))
  })

  const guide = root.guidePage
  if (guide instanceof EpgStore) {
    const isThere = await arrives(guide.init())
    const channels = isThere && guide.isReadyTvChannel ? guide.tvChannels : []
    lines.push(`guide: ${channels.length || 'no'} channels`)
    for (const channel of channels.slice(0, 2)) {
      guide.setVisibleTvChannel(channel)
      await arrives(guide.loadPrograms(startOfDay(Date.now()), channel))
      const programs = guide.getPrograms(channel).filter(item => item instanceof Program && !item.data.notFound)
      lines.push(`guide: ${programs.length > 5 ? 'programmes' : 'no programmes'} of ${channel.data.title}`)
    }
  }
  await arrives(root.zapper?.init())
  lines.push(`zapper: ${root.zapper?.tvChannels.length || 'no'} channels`)

  await arrives(root.search?.search('the', true))
  const found = root.search?.railStore?.items.filter(isEntity) ?? []
  lines.push(...(found.length ? found.slice(0, 8).map(item => `found ${describe(item)}`) : ['found: empty']))

  for (const title of titles) {
    await arrives(root.detailsStore?.init(title))
    const { asset } = root.detailsStore ?? {}
    const offers = asset instanceof VodAsset ? asset.rents.map(({ data }) => data.price.amount) : []
    lines.push(`details of ${title.type} ${title.id}: ${asset ? describe(asset) : 'empty'} ${offers}`)
  }
  return lines
}
