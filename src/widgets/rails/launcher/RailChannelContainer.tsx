/*
 * Shows the programmes that the native channel search finds for the two phrases of a rail store.
 * The search runs in an effect, its JSON reply is filtered into state, and the cards are derived
 * from that state. Until the first answer the state is undefined and the rail is LOADING_RAIL,
 * which has no cards, so the container renders nothing.
 */
import { ChannelApiRailStoreV2 } from '@integration'
import { memo, useEffect, useMemo, useState } from 'react'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { noop } from '@/utils/noop'
import { useDimensions } from '../model/geometry'
import { toLoadedCard } from '../model/RailCard'
import { PageRail, type PageRailProps, type PageRailSource, usePageSlot } from '../tv/PageRail'
import { keepRecords, LOADING_RAIL, parseNativeJson, toLauncherRail } from './nativeRecords'

/** A programme that another application offers to the box's channel search. */
interface FoundProgram {
  title: string
  poster_art_uri?: string
  intent_uri?: string
}

/**
 * The id is the position in the list. Cards must keep the order of the programmes, because onPress
 * finds a programme by the index of its card.
 */
export const itemsToCards = (programs: readonly FoundProgram[]) =>
  toLauncherRail(
    programs.map(({ title, poster_art_uri }, id) =>
      toLoadedCard({ id, title: { text: title }, imageUrl: poster_art_uri, isPurchased: true }),
    ),
  )

const readPrograms = (json: string): FoundProgram[] => {
  const reply = parseNativeJson(json)
  // The reply can be null, a number or a text, and "in" throws on those, so instanceof has to come
  // first.
  const programs = reply instanceof Object && 'programs' in reply ? reply.programs : undefined
  // A reply without a list becomes an empty list, which ends the loading state.
  return keepRecords<FoundProgram>(programs, ['title']) ?? []
}

export const useRailChannels = ({ railStore, theme, layoutHandlers }: PageRailSource) => {
  const [programs, setPrograms] = useState<FoundProgram[]>()
  const rail = useMemo(() => (programs ? itemsToCards(programs) : LOADING_RAIL), [programs])
  const railDimensions = useDimensions({ railStore, theme })

  useEffect(() => {
    const phrases = railStore instanceof ChannelApiRailStoreV2 ? railStore.channelApiSearchMeta : undefined
    // An error keeps the programmes already shown, or sets an empty list if there are none yet; a
    // success replaces them.
    QelAndroidLauncherLibrary?.channelSearch(
      String(phrases?.searchChannelPackagePhrase ?? ''),
      String(phrases?.searchChannelPhrase ?? ''),
      () => setPrograms(shown => shown ?? []),
      json => setPrograms(readPrograms(json)),
    )
  }, [railStore])

  const onPress = (index: number): void => {
    const intentUri = programs?.[index]?.intent_uri
    // A programme without an intent ignores the press.
    if (intentUri) QelAndroidLauncherLibrary?.channelOpenItem(intentUri)
  }

  const railFocusManager = usePageSlot(rail.cards, railDimensions, layoutHandlers)
  return { rail, railFocusManager, railDimensions, onPress, onItemVisibilityChange: noop }
}

/** Takes no room while it is empty, since the page counts none for it. */
export const RailChannelContainer = memo((props: PageRailProps) => {
  const { rail, ...list } = useRailChannels(props)
  return rail.cards.length > 0 ? <PageRail {...props} {...list} rail={rail.cards} /> : null
})
