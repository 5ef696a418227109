/*
 * Keeps a subscription's record observable, without the lazy atoms of `MediaAsset`.
 */
import { observable } from 'mobx'
import type { NormalizedPackage } from '../assets/assetToPackage'

/** The asset that presents a subscription. */
export class Package {
  /**
   * Deep, unlike `observableRef`: a plain object assigned here becomes an observable copy.
   */
  @observable accessor data: NormalizedPackage

  constructor(data: NormalizedPackage) {
    this.data = data
  }
}

export const createPackageEntity = (data: NormalizedPackage) => new Package(data)
