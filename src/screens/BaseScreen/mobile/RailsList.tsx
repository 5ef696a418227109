import { memo, type ReactElement, useCallback, useEffect, useMemo, useRef } from 'react'
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { useActiveTabPress } from '@/navigation/activeTabPress'
import { setPictureInView } from '@/player/isPictureSeen'
import { RailsPending } from '../rails/RailsPending'
import { type ShownRail, usePageRails } from '../rails/usePageRails'
import { onScrollEvent, type ScrollEvent } from './onScrollEvent'
import { RailContainer } from './RailContainer'

export const RAILS_PAGE_SIZE = 2
export const MAX_TO_RENDER_PER_BATCH = 1
const SCROLL_EVENT_MS = 50

/** The position of the shown rail that follows the page's first one. On a tablet the video ends behind it. */
export const useFindSecondRowIndex = (rails: readonly ShownRail[]) => ({
  secondRowIndex: rails.find(({ index }) => index > 0)?.index,
})

export const useRailsList = (link: string) => {
  const { rails: allRails, shownRails, isRailsReady } = usePageRails(link)
  const { secondRowIndex } = useFindSecondRowIndex(shownRails)
  const rails = useMemo(
    () => shownRails.map(entry => ({ ...entry, link, secondRowIndex })),
    [shownRails, link, secondRowIndex],
  )
  return { rails, allRails, isRailsReady }
}

type Entry = ReturnType<typeof useRailsList>['rails'][number]

export const keyExtractor = ({ rail }: Entry): string => String(rail.id)

const renderItem: ListRenderItem<Entry> = ({ item: { rail, ...entry } }) => <RailContainer item={rail} {...entry} />

interface RailsListProps {
  link: string
  /** Scrolls away with the rails. */
  renderHeader: ReactElement | undefined
}

export const RailsList = memo(({ link, renderHeader }: RailsListProps) => {
  const { rails, allRails, isRailsReady } = useRailsList(link)
  const list = useRef<FlatList<Entry>>(null)
  const onScroll = useCallback((event: ScrollEvent) => onScrollEvent(link, event), [link])
  useEffect(() => () => setPictureInView(link, true), [link])
  useActiveTabPress(() => list.current?.scrollToOffset({ offset: 0 }))
  return (
    <RenderProbe id="RailsList">
      <FlatList
        ref={list}
        data={rails}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        ListHeaderComponent={renderHeader}
        ListEmptyComponent={<RailsPending rails={allRails} isRailsReady={isRailsReady} />}
        initialNumToRender={RAILS_PAGE_SIZE}
        maxToRenderPerBatch={MAX_TO_RENDER_PER_BATCH}
        removeClippedSubviews
        onScroll={onScroll}
        scrollEventThrottle={SCROLL_EVENT_MS}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        testID="railsList"
      />
    </RenderProbe>
  )
})

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
})
