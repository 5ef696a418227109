import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

type ElementStyle = Record<string, string>

/** The web's style sheet is also the function that turns a style into classes and properties of an element. */
const resolveStyle = StyleSheet as unknown as (style: object) => [string, ElementStyle | undefined]

const resolved = new WeakMap<object, ElementStyle>()

const toElementStyle = (style: StyleProp<ViewStyle>): ElementStyle => {
  if (!style || typeof style !== 'object') return {}
  const known = resolved.get(style)
  if (known) return known
  const elementStyle = resolveStyle({ ...StyleSheet.flatten(style) })[1] ?? {}
  resolved.set(style, elementStyle)
  return elementStyle
}

/** Shows a style on an element at once: moving the focus draws no view again. */
export class StyleOverlay {
  #style: ElementStyle
  /** What the properties were before and what the browser has made of the new values. */
  #laid: { name: string; before: string; after: string }[] = []

  constructor(element: HTMLElement) {
    this.#style = element.style as unknown as ElementStyle
  }

  show(style: StyleProp<ViewStyle>): void {
    this.hide()
    const elementStyle = toElementStyle(style)
    for (const name in elementStyle) {
      const before = this.#style[name] ?? ''
      this.#style[name] = elementStyle[name] ?? ''
      this.#laid.push({ name, before, after: this.#style[name] })
    }
  }

  hide(): void {
    for (const { name, before, after } of this.#laid) {
      // A property that has been drawn anew meanwhile is left alone.
      if (this.#style[name] === after) this.#style[name] = before
    }
    this.#laid = []
  }
}
