/** The task's value, unless the limit passes first. A task that fails is as good as one that never ends. */
export const wrapWithTimeoutLimit = <T>(limitMs: number, task: () => Promise<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(), limitMs)
    task().then(
      value => {
        clearTimeout(timer)
        resolve(value)
      },
      () => {},
    )
  })
