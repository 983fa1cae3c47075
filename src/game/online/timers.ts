/** Keeps timers accurate in hidden tabs, where browsers throttle them. Otherwise, a room would wait for players whose tab is hidden. */

const WORKER_CODE = 'onmessage = ({ data: [id, delay] }) => setTimeout(() => postMessage(id), delay)'

let isInUse = false

/** Replaces `setTimeout`. In a hidden tab, each timer also runs in a Web Worker, where timers are not throttled. */
export const useWorkerTimers = (): void => {
  if (isInUse) return
  isInUse = true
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
