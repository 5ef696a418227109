/*
 * Runs a small pool of worker threads that turn orders into pictures. An order waits in a queue
 * until assign hands it to an idle worker or a newly hired one. The worker's message settles the
 * promise of that order and frees the worker for the next. A busy worker has exactly one job, so a
 * reply needs no id.
 */
import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import type { Delivery } from './drawOrders'
import type { Picture, PictureOrder } from './renderPicture'

interface Job {
  order: PictureOrder
  resolve(picture: Picture): void
  reject(error: Error): void
}

/** Draws pictures in threads of their own, so that the service goes on answering. */
export class Studio {
  private readonly waiting: Job[] = []
  private readonly idle: Worker[] = []
  private readonly busy = new Map<Worker, Job>()

  /**
   * With a parallelism of 8 this gives min(4, 6) = 4 threads, with 2 it gives max(1, 0) = 1.
   */
  constructor(private readonly size = Math.max(1, Math.min(4, availableParallelism() - 2))) {}

  draw(order: PictureOrder): Promise<Picture> {
    return new Promise((resolve, reject) => {
      this.waiting.push({ order, resolve, reject })
      this.assign()
    })
  }

  private assign() {
    while (this.waiting.length) {
      // Hiring is considered only when no worker is idle, so busy.size is then the size of the
      // pool.
      const worker = this.idle.pop() ?? (this.busy.size < this.size ? this.hire() : undefined)
      if (!worker) return
      const job = this.waiting.shift() as Job
      this.busy.set(worker, job)
      // An idle thread doesn't keep the process alive, one at work does.
      worker.ref()
      worker.postMessage(job.order)
    }
  }

  private hire() {
    const worker = new Worker(new URL('./drawingThread.mjs', import.meta.url))
    worker.on('message', (delivery: Delivery) => {
      const job = this.release(worker)
      this.idle.push(worker)
      worker.unref()
      if ('error' in delivery) job?.reject(new Error(delivery.error))
      else job?.resolve({ type: delivery.type, body: Buffer.from(delivery.body) })
      this.assign()
    })
    // An uncaught error ends the thread, so the worker doesn't return to the idle ones; assign can
    // hire another in its place.
    worker.on('error', error => {
      this.release(worker)?.reject(error)
      this.assign()
    })
    return worker
  }

  private release(worker: Worker) {
    const job = this.busy.get(worker)
    this.busy.delete(worker)
    return job
  }
}
