/** The task's value, unless the limit passes first: then it fails with no error. So does a task that fails, at the limit. */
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
