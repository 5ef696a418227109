import { appStore, getNow, type Linear, type Program, startOfDay } from '@integration'
import { actionBound, autorun, computed, observable, reaction } from 'mobx'
import { playerStore } from '@/player/PlayerStore'
import { isLiveProgram } from '@/programmes/programState'
import type { ZapperSelection } from './getZapperInitialState'
import { initZapperStore, loadChannelsWithDebounce } from './loadChannelsWithDebounce'

const RETRY_DELAY_MS = 3000

const getZapperStore = () => appStore.rootStore?.zapper

/** What the viewer watches from an earlier moment, or has paused, goes on after its end. */
const getDelayedProgramId = (): number | undefined =>
  playerStore.isPaused ? playerStore.currentProgramId : playerStore.asset?.id

/** The selection of one opening of the zapper. */
export class ZapperState {
  @observable accessor selectedChannelId: number
  @observable accessor selectedProgramId: number | undefined

  /** A moment of the day that was asked for on the selected channel. */
  #timestamp: number
  readonly #disposers: (() => void)[] = []

  constructor({ selectedChannelId, selectedProgramId, timestamp }: ZapperSelection) {
    this.selectedChannelId = selectedChannelId
    this.selectedProgramId = selectedProgramId
    this.#timestamp = timestamp
    initZapperStore({ currentTvChannelId: selectedChannelId, timestamp })
  }

  @computed get channels(): readonly Linear[] {
    return getZapperStore()?.tvChannels ?? []
  }

  /** After a channel move they are another channel's, until the selected one's have loaded. */
  @computed get programs(): readonly Program[] {
    return getZapperStore()?.programs ?? []
  }

  @computed get selectedChannelIndex(): number {
    return this.channels.findIndex(({ id }) => id === this.selectedChannelId)
  }

  @computed get selectedChannel(): Linear | undefined {
    return this.channels[this.selectedChannelIndex]
  }

  /** Undefined without a selection, -1 when the selected programme is not in the list. */
  @computed get selectedProgramIndex(): number | undefined {
    const { selectedProgramId } = this
    return selectedProgramId === undefined ? undefined : this.programs.findIndex(({ id }) => id === selectedProgramId)
  }

  @computed get selectedProgram(): Program | undefined {
    return this.#getProgramAt(0)
  }

  @computed get previousProgram(): Program | undefined {
    return this.#getProgramAt(-1)
  }

  @computed get nextProgram(): Program | undefined {
    return this.#getProgramAt(1)
  }

  /** The channel drawn above. */
  @actionBound selectNextChannel(): void {
    this.#selectChannel(this.channels[this.selectedChannelIndex - 1] ?? this.channels.at(-1))
  }

  /** The channel drawn below. */
  @actionBound selectPreviousChannel(): void {
    this.#selectChannel(this.channels[this.selectedChannelIndex + 1] ?? this.channels[0])
  }

  @actionBound selectLiveProgram(): void {
    const program = this.#getOwnPrograms()?.find(isLiveProgram)
    if (program) this.setSelectedProgramId(program.id)
  }

  @actionBound selectNextProgram(): void {
    this.#stepProgram(1)
  }

  @actionBound selectPreviousProgram(): void {
    this.#stepProgram(-1)
  }

  /** Near either end of the list this loads the neighbouring day. */
  @actionBound setSelectedProgramId(programId: number | undefined): void {
    this.selectedProgramId = programId
    const program = this.programs.find(({ id }) => id === programId)
    if (program) getZapperStore()?.setVisibleProgram(program)
  }

  addReactions(): void {
    this.#disposers.push(
      reaction(
        () => this.#getOwnPrograms(),
        () => {
          if ((this.selectedProgramIndex ?? -1) < 0) this.selectLiveProgram()
        },
        { fireImmediately: true },
      ),
      // Who stands on what is on the air wants what is on the air, also when a programme ends.
      reaction(
        () => isLiveProgram(this.selectedProgram) && this.selectedProgramId,
        (_, ended) => {
          if (ended === this.selectedProgramId && ended !== getDelayedProgramId()) this.#goOnToLive()
        },
      ),
      // On the id: the arrival of the channel list is no move, and must not replace a catch-up's day by today.
      reaction(
        () => this.selectedChannelId,
        channelId => loadChannelsWithDebounce(channelId),
      ),
      // A reload that is still waiting would take the store away from the next opening.
      loadChannelsWithDebounce.cancel,
      autorun(() => this.#reloadFailedDay(), { delay: RETRY_DELAY_MS }),
    )
  }

  disposeReactions(): void {
    for (const dispose of this.#disposers.splice(0).reverse()) dispose()
  }

  /** Undefined while the store holds another channel's programmes. */
  #getOwnPrograms(): readonly Program[] | undefined {
    const store = getZapperStore()
    return store?.currentTvChannelId === this.selectedChannelId && store.isReadyPrograms ? this.programs : undefined
  }

  #getProgramAt(offset: number): Program | undefined {
    const index = this.selectedProgramIndex ?? -1
    return this.selectedChannel && index >= 0 ? this.programs[index + offset] : undefined
  }

  #selectChannel(channel: Linear | undefined): void {
    if (!channel || channel.id === this.selectedChannelId) return
    this.selectedChannelId = channel.id
    this.#timestamp = getNow()
    this.setSelectedProgramId(undefined)
  }

  #goOnToLive(): void {
    // In the very moment of the change, the next one doesn't count as live yet.
    const program = this.#getOwnPrograms()?.find(({ data }) => data.endDate > getNow())
    this.setSelectedProgramId(program?.id)
    if (program) return
    // The day has ended, too. The programme is selected when the new one is there.
    this.#timestamp = getNow()
    loadChannelsWithDebounce(this.selectedChannelId)
  }

  #stepProgram(step: 1 | -1): void {
    const index = this.selectedProgramIndex
    const programs = this.#getOwnPrograms()
    if (index === undefined || !programs) return
    // At an end of the list the selection stays, and selecting it again asks for a day that has failed.
    this.setSelectedProgramId(programs[index + step]?.id ?? this.selectedProgramId)
  }

  #reloadFailedDay(): void {
    const store = getZapperStore()
    if (store?.currentTvChannelId !== this.selectedChannelId || !store.isReadyTvChannel) return
    if (!store.isReadyPrograms && store.loadingDays.length === 0)
      void store.loadPrograms(startOfDay(this.#timestamp), this.selectedChannelId)
  }
}
