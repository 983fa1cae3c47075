/** Browsers throttle timers in hidden tabs, and a whole room would wait for its host. Timers in a Web Worker are not throttled. */

const WORKER_CODE = 'onmessage = ({ data: [id, delay] }) => setTimeout(() => postMessage(id), delay)'

/** Replaces `setTimeout`: timers that are set in a hidden tab also run in a worker, and the first of the two to fire counts. */
export const useWorkerTimers = (): void => {
  const { setTimeout: start, clearTimeout: clear } = window as Window
  const worker = new Worker(URL.createObjectURL(new Blob([WORKER_CODE], { type: 'text/javascript' })))
  const pendingTimers: Record<number, () => void> = {}
  const cancelTimer = (id?: number): void => {
    delete pendingTimers[id!]
    clear(id)
  }
  worker.onmessage = ({ data: id }) => pendingTimers[id]?.()
  Object.assign(window, {
    clearTimeout: cancelTimer,
    setTimeout(work: (...args: unknown[]) => void, delay?: number, ...args: unknown[]): number {
      if (!document.hidden) return start(work, delay, ...args)
      const runTimer = (): void => {
        cancelTimer(id)
        work(...args)
      }
      const id = start(runTimer, delay)
      pendingTimers[id] = runTimer
      worker.postMessage([id, delay])
      return id
    },
  })
}
