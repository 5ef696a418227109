import { action, observable, observableRef } from 'mobx'

/** In layout units. */
export interface SurfaceFrame {
  left: number
  top: number
  width: number
  height: number
}

/** What lies over the lower part of the picture, as the share of its height that subtitles must keep free. */
export const SubtitleInset = {
  /** Texts and rails lie over the picture, or leave it no room to read. */
  page: undefined,
  controls: 0.33,
  nothing: 0.05,
}

/** Where the picture is, and whether it shows. */
class Surface {
  /** Undefined fills the screen. */
  @observableRef accessor frame: SurfaceFrame | undefined
  @observable accessor isVisible = true
  /** Undefined hides the subtitles. */
  @observable accessor subtitleInset: number | undefined = SubtitleInset.page

  @action
  place(frame: SurfaceFrame | undefined): void {
    this.frame = frame
  }

  @action
  setVisible(isVisible: boolean): void {
    this.isVisible = isVisible
  }

  @action
  setSubtitleInset(share: number | undefined): void {
    this.subtitleInset = share
  }
}

export const surface = new Surface()
