/** The timers of a hidden page fire once a second, and a whole room would wait for its host. Those of a worker keep their pace. */

const TICKER = 'onmessage = ({ data: [id, delay] }) => setTimeout(() => postMessage(id), delay)'

/** From now on a timer that is set while nobody looks runs in a worker too: whichever comes first counts. */
export const useWorkerTimers = (): void => {
  const { setTimeout: start, clearTimeout: clear } = window as Window
  const worker = new Worker(URL.createObjectURL(new Blob([TICKER], { type: 'text/javascript' })))
  const due: Record<number, () => void> = {}
  const cancel = (id?: number): void => {
    delete due[id!]
    clear(id)
  }
  worker.onmessage = ({ data: id }) => due[id]?.()
  Object.assign(window, {
    clearTimeout: cancel,
    setTimeout(work: Call<unknown[]>, delay?: number, ...args: unknown[]): number {
      if (!document.hidden) return start(work, delay, ...args)
      const run = (): void => {
        cancel(id)
        work(...args)
      }
      const id = start(run, delay)
      due[id] = run
      worker.postMessage([id, delay])
      return id
    },
  })
}
