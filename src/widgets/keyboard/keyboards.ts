/*
 * Loads the keyboard layouts and holds them as observable state. getKeyboardsData first publishes
 * the language names without layouts, then fills in each layout as its file arrives, in parallel
 * with the special characters. Files are checked for their shape before use, and each load is
 * registered in missingLoads under a name by which it can be repeated.
 */
import { appStore, LatestCall } from '@integration'
import { actionBound, observableRef, runInAction } from 'mobx'
import { BASIC_LAYOUT } from './basicLayout'
import { fetchLayoutFile } from './fetchLayoutFile'
import type { QwertyKey, QwertyLayout } from './QwertyKey'

export interface KeyboardLanguage {
  name: string
  /** Absent while it loads, and where the operator has none. The first language always gets one. */
  layout?: QwertyLayout
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

const isRows = (value: unknown): value is QwertyKey[][] =>
  Array.isArray(value) && value.every(row => Array.isArray(row) && row.every(isObject))

/**
 * Looks at keys alone; topDomains may be absent, and useKeyRows then puts an empty list in its
 * place.
 */
const isLayout = (value: unknown): value is QwertyLayout => isObject(value) && 'keys' in value && isRows(value.keys)

/** The layouts of the television's on-screen keyboard for forms. */
class Keyboards {
  @observableRef accessor languages: KeyboardLanguage[] = []
  @observableRef accessor specialChars: QwertyKey[][] = []

  readonly #loads = new LatestCall()

  /** Never rejects. */
  @actionBound async getKeyboardsData(): Promise<void> {
    // Answers are stored only while isLatest() holds, because their index belongs to the list of
    // this call.
    const isLatest = this.#loads.begin()
    const offered = appStore.localizationStore.languagesList.map(({ name = '' }) => ({ name }))
    this.languages = offered.length > 0 ? offered : [{ name: 'English' }]

    const loadLanguage = async ({ name }: KeyboardLanguage, index: number) => {
      let file: unknown
      try {
        file = await fetchLayoutFile('stb', name)
      } finally {
        // Runs after a failed request too: file is still undefined then, so the first language
        // gets the basic layout while the error goes on to missingLoads.
        const layout = isLayout(file) ? file : index === 0 ? BASIC_LAYOUT : undefined
        runInAction(() => {
          // The list is replaced, not changed in place, as the observable follows the reference.
          if (isLatest()) this.languages = this.languages.map((entry, at) => (at === index ? { name, layout } : entry))
        })
      }
    }
    const loadSpecialChars = async () => {
      const rows = await fetchLayoutFile('stb', 'Special')
      // An unusable file leaves the previous special characters as they are.
      if (!isLatest() || !isRows(rows)) return
      runInAction(() => {
        this.specialChars = rows
      })
    }
    const { missingLoads } = appStore
    await Promise.all([
      ...this.languages.map((language, index) =>
        missingLoads.keep(`keyboard ${language.name}`, () => loadLanguage(language, index)),
      ),
      missingLoads.keep('keyboard of special characters', loadSpecialChars),
    ])
  }
}

export const keyboards = new Keyboards()
