/** Helpers for the rows of options in the menu. */
import { showToast } from '../start/toast.ts'

/** Shows or hides each row that has a condition in `shown`. */
export const toggleRows = (rows: Record<string, OptionRow>, shown: Record<string, unknown>): void => {
  for (const [key, applies] of Object.entries(shown)) rows[key]?.classList.toggle('hidden', !applies)
}

/** Stores a value, unless it would leave the player no way to open the menu. */
export const saveIfMenuReachable = function (this: OptionRow, value: unknown): false | void {
  const { _name: key, onsave } = this.option
  if (get.is.nomenu(key, value)) return false
  game.saveConfig(key!, value)
  onsave?.call(this, value)
}

const setRowLabel = (row: OptionRow, text: string): void => {
  row.firstElementChild!.textContent = text
}

/** Returns the elements that show samples of a choice, above its label. */
export const getOrCreateSamples = (entry: OptionEntry, count = 1): HTMLDivElement[] => {
  const box = entry.querySelector('.samples') ?? ui.create.div('.samples', entry, 0)
  while (box.childElementCount < count) ui.create.div(box)
  return Array.from(box.children as HTMLCollectionOf<HTMLDivElement>)
}

export const addPictureButton = (bar: OptionBar, label: string, accept: string, take: (picture: File) => void): void => {
  const { inputNode } = ui.create.filediv('.menubutton', label, bar, (picture: File) => {
    take(picture)
    // Allow the player to choose the same file again.
    inputNode.value = ''
  })
  inputNode.accept = accept
}

const CONFIRM_TIMEOUT_SECONDS = 3
/** Timers that restore the labels of rows. */
const labelTimers = new Map<OptionRow, ReturnType<typeof setTimeout>>()

/** Returns a handler that runs an action after a second press within three seconds. The first press shows the warning. */
export const createConfirmedAction = (act: () => void, warning?: string) =>
  function (this: OptionRow): void {
    const stopCountdown = (): void => {
      clearTimeout(labelTimers.get(this))
      labelTimers.delete(this)
      setRowLabel(this, this.option.name)
    }
    const countDown = (left: number): void => {
      if (!left) return stopCountdown()
      setRowLabel(this, `单击以确认 (${left})`)
      labelTimers.set(
        this,
        setTimeout(() => countDown(left - 1), 1000),
      )
    }
    if (!labelTimers.has(this)) {
      if (warning) showToast(warning)
      return countDown(CONFIRM_TIMEOUT_SECONDS)
    }
    stopCountdown()
    act()
  }

const DONE_LABEL_DURATION_MS = 500

/** Returns a handler that runs an action, and then briefly changes the row's label to show that it is done. */
export const createReportedAction = (act: () => void, then?: () => void) =>
  function (this: OptionRow): void {
    if (labelTimers.has(this)) return
    setRowLabel(this, '已重置')
    act()
    labelTimers.set(
      this,
      setTimeout(() => {
        labelTimers.delete(this)
        setRowLabel(this, this.option.name)
        then?.()
      }, DONE_LABEL_DURATION_MS),
    )
  }
