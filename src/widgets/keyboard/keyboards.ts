import { actionBound, observableRef, runInAction } from 'mobx'
import { appStore, LatestCall } from '../../../integration'
import { fetchLayoutFile } from './fetchLayoutFile'
import type { KeyboardKey, KeyboardLayout } from './KeyboardKey'

export interface KeyboardLanguage {
  name: string
  /** Absent while it loads, and when loading has failed. */
  layout?: KeyboardLayout
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

const isRows = (value: unknown): value is KeyboardKey[][] =>
  Array.isArray(value) && value.every(row => Array.isArray(row) && row.every(isObject))

const isLayout = (value: unknown): value is KeyboardLayout => isObject(value) && 'keys' in value && isRows(value.keys)

/** The layouts of the television's on-screen keyboard for forms. */
class Keyboards {
  @observableRef accessor languages: KeyboardLanguage[] = []
  @observableRef accessor specialChars: KeyboardKey[][] = []

  readonly #loads = new LatestCall()

  /** Never rejects. */
  @actionBound async getKeyboardsData(): Promise<void> {
    const isLatest = this.#loads.begin()
    this.languages = appStore.localizationStore.languagesList.map(({ name = '' }) => ({ name }))

    const loadLanguage = async ({ name }: KeyboardLanguage, index: number) => {
      const layout = await fetchLayoutFile('stb', name)
      if (!isLatest() || !isLayout(layout)) return
      runInAction(() => {
        this.languages = this.languages.map((language, at) => (at === index ? { name, layout } : language))
      })
    }
    const loadSpecialChars = async () => {
      const rows = await fetchLayoutFile('stb', 'Special')
      if (!isLatest() || !isRows(rows)) return
      runInAction(() => {
        this.specialChars = rows
      })
    }
    await Promise.all([...this.languages.map(loadLanguage), loadSpecialChars()])
  }
}

export const keyboards = new Keyboards()
