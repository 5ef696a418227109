import { observable, runInAction } from 'mobx'
import { useState } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { generateCardFocusableGroup, generateCardFocusableId } from './episodesFocusables'

/** Remembers the card of each group that last had the focus. Observable, because arrows lead there. */
export class EpisodesSectionFocusManager {
  private readonly focusedIds = observable.map<string, FocusableId>([], { deep: false })

  setFocusedId(group: string, index: number): void {
    runInAction(() => this.focusedIds.set(group, generateCardFocusableId(group, index)))
  }

  getFocusedId(group: string): FocusableId | undefined {
    return this.focusedIds.get(group)
  }
}

const createHandlers = () => {
  const manager = new EpisodesSectionFocusManager()
  return {
    updateFocusedCardIndex: (group: string, index: number) => manager.setFocusedId(group, index),
    getLastFocusedId: (railId: FocusableId) => manager.getFocusedId(generateCardFocusableGroup(railId)),
  }
}

export type EpisodesSectionFocusHandlers = ReturnType<typeof createHandlers>

export const useEpisodesSectionFocus = (): EpisodesSectionFocusHandlers => useState(createHandlers)[0]
