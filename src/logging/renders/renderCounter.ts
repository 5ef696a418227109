import { renderMetrics } from './renderMetrics'

/** All but the first are names of routes. */
export enum rootScreensIds {
  All = 'All',
  BaseScreen = 'BaseScreen',
  PlayerScreen = 'PlayerScreen',
  ProfileScreen = 'ProfileScreen',
  MosaicScreen = 'MosaicScreen',
  AuthenticateScreen = 'AuthenticateScreen',
}

export class ComponentPerformance {
  renderCount = 0

  constructor(readonly rootScreenId: string) {}

  incrementRenderCount(): void {
    this.renderCount++
  }
}

const components = new Map<string, ComponentPerformance>()
let toggleRootScreenId: string | undefined

/** The root screen whose components are reported; all are while there is none. */
export const getToggleRootScreenId = (): string | undefined => toggleRootScreenId

export const setToggleRootScreenId = (id: string | undefined): void => {
  toggleRootScreenId = id
}

/** A component that moves to another root screen is counted anew. */
export const initComponent = (rootScreenId: string, name: string): void => {
  if (components.get(name)?.rootScreenId !== rootScreenId) components.set(name, new ComponentPerformance(rootScreenId))
}

/** To be called by a component whenever it renders. */
export const updateRender = (name: string): void => {
  const component = components.get(name)
  if (!component) return
  component.incrementRenderCount()
  const { rootScreenId, renderCount } = component
  if (!toggleRootScreenId || toggleRootScreenId === rootScreenId)
    renderMetrics.record(`${name}(${rootScreenId})`, renderCount)
}
