/** Runs the tasks of one key one after the other. Tasks of different keys don't wait for each other. */
export class KeyedQueue<Key> {
  readonly #lastTasks = new Map<Key, Promise<unknown>>()

  /** A task that fails rejects its own promise only. */
  run<T>(key: Key, task: () => Promise<T>): Promise<T> {
    const result = this.#lastTasks.get(key)?.then(task) ?? task()
    const release = () => {
      if (this.#lastTasks.get(key) === settled) this.#lastTasks.delete(key)
    }
    const settled = result.then(release, release)
    this.#lastTasks.set(key, settled)
    return result
  }
}
