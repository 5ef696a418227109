/*
 * Answers each order sent to this thread with a picture or, when drawing fails, with the error as
 * text.
 */
import { parentPort } from 'node:worker_threads'
import { type PictureOrder, renderPicture } from './renderPicture'

/** What a thread answers to an order. */
export type Delivery = { type: string; body: Uint8Array } | { error: string }

parentPort?.on('message', async (order: PictureOrder) => {
  let delivery: Delivery
  try {
    delivery = await renderPicture(order)
  } catch (error) {
    delivery = { error: String(error) }
  }
  parentPort?.postMessage(delivery)
})
