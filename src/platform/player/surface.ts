import { action, observable, observableRef } from 'mobx'

/** In layout units. */
export interface SurfaceFrame {
  left: number
  top: number
  width: number
  height: number
}

/** Where the picture is, and whether it shows. */
class Surface {
  /** Undefined fills the screen. */
  @observableRef accessor frame: SurfaceFrame | undefined
  @observable accessor isVisible = true

  @action
  place(frame: SurfaceFrame | undefined): void {
    this.frame = frame
  }

  @action
  setVisible(isVisible: boolean): void {
    this.isVisible = isVisible
  }
}

export const surface = new Surface()
