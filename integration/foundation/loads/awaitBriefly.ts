import { codeOf } from '../errors/codeOf'
import { isAnswer } from '../errors/isAnswer'
import { maskSecrets } from '../privacy/mask'

/**
 * For what somebody who waits can do without: gives `known` when the load takes longer, or when its part of the service
 * gives no answer. An answer counts, also a refusal.
 */
export const awaitBriefly = async <Value>(load: Promise<Value>, limitMs: number, known: Value): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<Value>(resolve => {
    timer = setTimeout(() => resolve(known), limitMs)
  })
  try {
    return await Promise.race([load, tooLong])
  } catch (error) {
    if (isAnswer(codeOf(error))) throw error
    console.warn(maskSecrets(error))
    return known
  } finally {
    clearTimeout(timer)
  }
}
