import { useEffect, useState } from 'react'

const createTimeout = () => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const clear = (): void => clearTimeout(timer)
  const start = (callback: () => void, delayMs: number): void => {
    clear()
    timer = setTimeout(callback, delayMs)
  }
  return { start, clear }
}

/** One timer: starting it again replaces the pending one, and unmounting cancels it. */
export const useTimeout = () => {
  const [timeout] = useState(createTimeout)
  useEffect(() => timeout.clear, [timeout])
  return timeout
}
