import { useRef } from 'react'

export const useFirstRender = (): boolean => {
  const isNext = useRef(true)
  const isFirst = isNext.current
  isNext.current = false
  return isFirst
}
