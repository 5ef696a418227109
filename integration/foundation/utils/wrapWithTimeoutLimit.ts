/** The task's value, unless the limit passes first. A task that fails is reported as a time-out, at the limit. */
export const wrapWithTimeoutLimit = <T>(limitMs: number, task: () => Promise<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`No answer within ${limitMs} ms`)), limitMs)
    task().then(
      value => {
        clearTimeout(timer)
        resolve(value)
      },
      () => {},
    )
  })
