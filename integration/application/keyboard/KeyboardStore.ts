import { action, observable, observableRef, runInAction } from 'mobx'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { LatestCall } from '../../foundation/utils/LatestCall'
import {
  addDiacriticToKeyboard,
  changeKeyCase,
  fetchLanguages,
  initKeyboard,
  type KeyboardFile,
  type KeyboardLayout,
  KeyboardType,
  type KeyGrid,
  removeDiacriticFromKeyboard,
  setupKeyboard,
} from './keyboardLayout'

const SPECIAL_FILE = 'Special'
const VARIANTS_DELAY_MS = 800

/** An on-screen keyboard for television: its keys, its modes and the text entered with it. */
export class KeyboardStore {
  static moduleName = 'KeyboardStore'

  /** A language's name, as its keyboard file is called. */
  @observable accessor currentLanguage: string | undefined
  @observableRef accessor keyboard: KeyGrid | undefined
  /** The value of the key whose variants are open. */
  @observable accessor activeOriginDiacritic: string | undefined
  @observable accessor value = ''
  @observable accessor isSpecial = false
  @observable accessor isShift = false
  @observable accessor isReady = false

  type = KeyboardType.login
  keyboardsStaticPath = ''
  /** The display language for which the files were loaded. */
  languageLoaded = ''
  languagesArray: string[] = []
  keyboardLanguagesMap?: Record<string, KeyboardFile | undefined>
  keyboardMap?: KeyboardLayout
  currentIndex?: number
  fullWidth?: number
  fullHeight?: number
  firstFocusIndexX?: number
  firstFocusIndexY?: number
  activeDiacriticTimer?: ReturnType<typeof setTimeout>

  readonly #inits = new LatestCall()

  get localizationStore() {
    return stores.localizationStore
  }

  get defaultLanguage() {
    const code = this.localizationStore.defaultLanguage
    return code ? this.localizationStore.languageNameByCode(code) : undefined
  }

  setUp(keyboardsStaticPath = '') {
    this.keyboardsStaticPath = keyboardsStaticPath
  }

  async loadKeyboadMap() {
    const { displayLanguage, languagesList } = this.localizationStore
    if (this.languageLoaded === displayLanguage) return
    this.languagesArray = languagesList.map(({ name }) => name)
    const toUrl = (name: string) => `${this.keyboardsStaticPath}${encodeURIComponent(name)}.json`
    this.keyboardLanguagesMap = await fetchLanguages(
      [...this.languagesArray, SPECIAL_FILE].map(name => [name, toUrl(name)]),
    )
    this.languageLoaded = displayLanguage
  }

  @action
  @errorHandling({ type: ErrorPriority.high, reads: true })
  @zoneDecorator(() => 'keyboardStore.init')
  async init({ type, value = '', preload = false }: { type?: KeyboardType; value?: string; preload?: boolean }) {
    if (preload) return this.loadKeyboadMap()
    if (!type) throw new Error('KeyboardStore.init - type or preload are required')
    const isLatest = this.#inits.begin()
    await this.loadKeyboadMap()
    if (!isLatest()) return
    runInAction(() => {
      this.type = type
      this.value = value
      this.currentLanguage = this.defaultLanguage
      this.currentIndex = this.languagesArray.indexOf(this.currentLanguage ?? '')
      this.showLayout(this.currentLanguage)
      this.isReady = true
    })
  }

  @action changeLanguage() {
    this.isSpecial = false
    this.isShift = false
    const index = this.calculateNextIndex(this.currentIndex)
    const name = this.languagesArray[index]
    if (this.keyboardLanguagesMap && name) {
      this.currentIndex = index
      this.currentLanguage = name
    }
    this.showLayout(this.currentLanguage)
  }

  @action changeSpecial() {
    this.isSpecial = !this.isSpecial
    this.isShift = false
    this.showLayout(this.isSpecial ? SPECIAL_FILE : this.currentLanguage)
  }

  /** The variants of a key open when the focus rests on it, and stay while the focus is on it or on one of them. */
  @action setFocusKey(row: number, column: number) {
    const key = this.keyboard?.[row]?.[column]
    if (!key) return
    clearTimeout(this.activeDiacriticTimer)
    const open = this.activeOriginDiacritic
    if (open !== undefined && (open === key.value || open === key.diacriticForValue)) return
    this.activeOriginDiacritic = undefined
    this.changeGrid(grid => removeDiacriticFromKeyboard(grid, this.isShift))

    const variants = this.isShift ? key.diacritic.upper : key.diacritic.lower
    if (variants.length === 0) return
    const openVariants = action(() => {
      this.activeOriginDiacritic = key.value
      // Closing other variants may have moved the key to the left.
      this.changeGrid(grid => addDiacriticToKeyboard(grid, key.value, variants, row, grid[row]?.indexOf(key) ?? column))
    })
    this.activeDiacriticTimer = setTimeout(openVariants, VARIANTS_DELAY_MS)
  }

  @action onToggleShift() {
    this.isShift = !this.isShift
  }

  /** Gives the new text. Shift applies to one character. */
  @action onEnter(keyValue: string) {
    if (keyValue === 'image_shift') this.setShift(!this.isShift)
    else if (keyValue === 'image_space') this.value += ' '
    else if (keyValue === 'image_delete') this.value = this.value.slice(0, -1)
    else {
      this.value += keyValue
      if (this.isShift && this.keyboard) this.setShift(false)
    }
    return this.value
  }

  @action resetFocus() {
    clearTimeout(this.activeDiacriticTimer)
    if (this.keyboard) removeDiacriticFromKeyboard(this.keyboard, this.isShift)
    this.activeOriginDiacritic = undefined
  }

  @action reset() {
    this.#inits.dropPending()
    clearTimeout(this.activeDiacriticTimer)
    this.isReady = false
    this.isShift = false
    this.isSpecial = false
    this.activeOriginDiacritic = undefined
    this.currentLanguage = undefined
    this.value = ''
  }

  calculateNextIndex(index?: number) {
    return index !== undefined && index + 1 < this.languagesArray.length ? index + 1 : 0
  }

  /** A file without a layout for this kind of field leaves the present layout in place. */
  private showLayout(fileName = '') {
    this.resetFocus()
    this.keyboardMap = this.keyboardLanguagesMap?.[fileName]?.[this.type] ?? this.keyboardMap
    if (!this.keyboardMap) return
    Object.assign(this, initKeyboard(this.keyboardMap))
    this.keyboard = setupKeyboard(this.keyboardMap)
  }

  private setShift(isShift: boolean) {
    this.isShift = isShift
    this.changeGrid(grid => changeKeyCase(grid, isShift))
  }

  /** The grid is observed by reference, so a change in place has to be published as a copy. */
  private changeGrid(change: (grid: KeyGrid) => void) {
    if (!this.keyboard) return
    change(this.keyboard)
    this.keyboard = [...this.keyboard]
  }
}
