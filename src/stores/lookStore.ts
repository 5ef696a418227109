import { actionBound, observable } from 'mobx'

/**
 * Counts the moments at which the viewer looks at the application anew. A page that shows what others can change reads
 * it again when it opens and at each look; the data's own `Age` tells whether there is anything to do.
 */
class LookStore {
  @observable accessor count = 0

  @actionBound look() {
    this.count++
  }
}

export const lookStore = new LookStore()
