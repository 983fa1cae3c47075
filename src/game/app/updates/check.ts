/** Elements for updating the game and its assets: a button that checks for updates, and the progress of a download. */
import { showAlert } from '../../view/screen/modals.ts'
import { fetchText } from './fetching.ts'

/** Opens the menu page of updates, unless the menu is already open. */
export const openUpdatesPage = (): void => {
  if (ui.arena.classList.contains('menupaused')) return
  ui.click.menuTab!('其它')
  ui.click.configMenu!()
}

/** Downloads and reads a manifest. If the download fails, shows the message `unreachable` to the player, unless it is empty. */
export const fetchManifest = async <T>(url: string, read: (script: string) => T, unreachable = '连接失败'): Promise<T | undefined> => {
  const script = await fetchText(url).catch(console.warn)
  if (script === undefined) return void (unreachable && showAlert(unreachable))
  try {
    return read(script)
  } catch (error) {
    console.warn(error)
    showAlert('更新地址有误')
  }
}

export class UpdateCheck {
  readonly node: HTMLDivElement
  /** The button and other elements, which are hidden during a download. */
  readonly controls: HTMLDivElement
  readonly #label: string
  readonly #button: HTMLButtonElement
  readonly #report: HTMLDivElement

  constructor(label: string, position: Element, press: () => void) {
    this.#label = label
    this.node = ui.create.div(position)
    this.#report = ui.create.div(this.node)
    this.controls = ui.create.div(this.node)
    this.#button = ui.create.node('button', label, ui.create.div('.form', this.controls), press)
  }
  /** Runs a check. The button is disabled until the check ends. */
  async run(check: () => Promise<void>, label = '正在检查更新'): Promise<void> {
    if (this.#button.disabled || this.controls.hidden) return
    Object.assign(this.#button, { disabled: true, textContent: label })
    try {
      await check()
    } finally {
      Object.assign(this.#button, { disabled: false, textContent: this.#label })
    }
  }
  /** Shows the progress of a download instead of the controls. */
  begin(title: string, total: number): DownloadProgress {
    const report = this.#report
    this.controls.hidden = true
    report.replaceChildren()
    const text = ui.create.div(report)
    const bar: HTMLProgressElement = Object.assign(ui.create.node('progress', report), { max: total })
    const links = ui.create.div('.form', report)
    const showProgress = (fetched: number, words = title): void => {
      text.textContent = `${words}（${fetched}/${total}）`
      bar.value = fetched
    }
    showProgress(0)
    ui.create.div('.linked', '详细信息', links, () => ui.click.consoleMenu())
    return {
      count: showProgress,
      finish(words, fetched) {
        showProgress(fetched, words)
        ui.create.node('button', '重新启动', links, 0, () => game.reload())
      },
      fail: (words, fetched) => {
        showProgress(fetched, words)
        text.classList.add('failed')
        this.controls.hidden = false
      },
    }
  }
}

interface DownloadProgress {
  count(fetched: number): void
  finish(words: string, fetched: number): void
  /** Shows the controls again, so that the player can retry. */
  fail(words: string, fetched: number): void
}
