import type { Component } from 'react'
import type { ModalProps, ViewProps } from 'react-native'

/** Instances of the classes that Jest's preset puts in place of View and Modal. */
export type HostView = Component<ViewProps>
export type HostModal = Component<ModalProps>

/** All views, and the dialogs that are open, the front one last. */
export const mounted = new Set<HostView>()
export const modals: HostModal[] = []

interface HostElement {
  type: string
  props: { stackPresentation: string; onDismissed: (event: object) => void }
  children: HostElement[]
}

interface Fiber {
  type: unknown
  stateNode: unknown
  return: Fiber | null
}

/** A route as react-native-screens has it. */
interface HostScreen {
  element: HostElement
  /** All routes of the same stack, from the bottom up. */
  stack: HostElement[]
}

const ancestorsOf = (view: HostView): Fiber[] => {
  const ancestors: Fiber[] = []
  for (let fiber: Fiber | null = Reflect.get(view, '_reactInternals'); fiber; fiber = fiber.return)
    ancestors.push(fiber)
  return ancestors
}

const isScreen = ({ type }: { type: unknown }): boolean => type === 'RNSScreen' || type === 'RNSModalScreen'

/** The routes around a view, innermost first. */
export const screensAround = (view: HostView): HostScreen[] => {
  const ancestors = ancestorsOf(view)
  return ancestors.flatMap((fiber, index) => {
    if (!isScreen(fiber)) return []
    const stack = ancestors.slice(index).find(({ type }) => type === 'RNSScreenStack')?.stateNode as HostElement
    return { element: fiber.stateNode as HostElement, stack: stack.children.filter(isScreen) }
  })
}

export const isModalRoute = ({ element }: HostScreen): boolean => element.props.stackPresentation !== 'push'

const isInFrontModal = (view: HostView): boolean => {
  const ancestors = ancestorsOf(view).map(fiber => fiber.stateNode)
  const modal = modals.at(-1)
  // A dialog that the system has closed is still rendered.
  return modal ? ancestors.includes(modal) : !ancestors.some(node => node instanceof require('react-native').Modal)
}

/** `blocked`: only transparent modals lie above its screen. `detached`: the system has taken the screen out. */
export const placeOf = (view: HostView): 'front' | 'blocked' | 'detached' => {
  const above = screensAround(view).flatMap(({ element, stack }) => stack.slice(stack.indexOf(element) + 1))
  if (above.some(({ props }) => props.stackPresentation !== 'transparentModal')) return 'detached'
  return above.length === 0 && isInFrontModal(view) ? 'front' : 'blocked'
}
