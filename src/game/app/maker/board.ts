/** The maker's first screen: the extension's name and details, saving and exporting it, and the way to the four editors. */
import { ADDRESSES, isPublished } from '../../../shell/addresses.ts'
import { ask } from '../../view/screen/ask.ts'
import { mayReplace } from '../extensions/archive.ts'
import { registeredPacks } from '../extensions/load.ts'
import { CardEditor } from './cards.ts'
import { CharacterEditor } from './characters.ts'
import { CodeEditor } from './code.ts'
import { addButton, addField } from './fields.ts'
import type { Board, Screen } from './screen.ts'
import { type Editors, type Info, writeExtension } from './script.ts'
import { SkillEditor } from './skills.ts'

const DEFAULT_NAME = 'Tavrik扩展'
const LABELS: Info = { author: '扩展作者', intro: '扩展描述', version: '扩展版本', diskURL: '网盘地址', forumURL: '讨论地址' }

/** The style sheet shows the parts that belong to each. */
type State = 'naming' | 'working' | 'options'

const addNotice = (position: Element, text: string, link?: string, follow?: () => void): HTMLDivElement => {
  const line = ui.create.div('.form.told', text, position)
  if (link) ui.create.div('.linked', link, line, follow)
  ui.create.div('.linked.close', '×', line, () => (line.hidden = true))
  return line
}

export class Maker implements Board {
  readonly home = ui.create.div('.board')
  /** The name under which the extension was last opened, saved or exported. */
  currentExtension?: string
  readonly #pane: HTMLDivElement
  readonly #heading: HTMLDivElement
  readonly #name: HTMLInputElement
  readonly #info: [key: keyof Info, field: HTMLInputElement][]
  readonly #savedLine: HTMLDivElement
  readonly #shareLine: HTMLDivElement
  readonly #editors: Editors

  constructor(pane: HTMLDivElement) {
    this.#pane = pane
    pane.classList.add('maker')
    const { home } = this
    const line = ui.create.div('.form.nameline', home)
    this.#name = addField('', line)
    addButton('确定', line, () => this.#turn('working')).classList.add('naming')
    const tools = ui.create.div('.form.working', line)
    this.#heading = ui.create.div('.title', tools)
    addButton('选项', tools, () => this.#turn('options'))
    addButton('重置', tools, async () => (await ask('当前扩展将被清除，是否确定？')) && this.open())
    addButton('保存', tools, () => void this.processExtension())
    addButton('导出', tools, () => void this.processExtension(true))
    const details = ui.create.div('.fields.options', home)
    this.#info = Object.entries(LABELS).map(([key, label]) => [key as keyof Info, addField(label + '：', details)])
    addButton('确定', ui.create.div('.form', details), () => this.#turn('working'))
    this.#savedLine = addNotice(home, '扩展已保存，重启后生效。', '重新启动', () => game.reload())
    this.#shareLine = addNotice(home, '已导出扩展。', isPublished(ADDRESSES.forum) ? '分享扩展' : undefined, () =>
      game.open(ADDRESSES.forum),
    )

    const skill = new SkillEditor(this)
    this.#editors = { character: new CharacterEditor(this, skill), card: new CardEditor(this), skill, code: new CodeEditor(this) }
    ui.create.div('.tiles', home).append(...this.#screens.map(({ tile }) => tile))
    this.open()
  }
  get #screens(): Screen[] {
    return Object.values(this.#editors)
  }
  show(screen: HTMLDivElement): void {
    // The same press is none on the next screen.
    ui.create.templayer()
    this.#pane.replaceChildren(screen)
  }
  /** Turns to an installed extension, or to a new one. */
  open(name?: string): void {
    const loaded = name === undefined ? undefined : registeredPacks[name]
    const info: Partial<Info> = (loaded as Partial<Info>) ?? { author: lib.config.connect_nickname, version: '1.0' }
    this.currentExtension = name
    this.#name.value = name ?? get.freeName(DEFAULT_NAME, {}, lib.config.extensions)
    for (const [key, field] of this.#info) field.value = info[key] ?? ''
    this.#turn(name === undefined ? 'naming' : 'working')
    this.#savedLine.hidden = this.#shareLine.hidden = true
    for (const screen of this.#screens) {
      screen.reset(loaded && name)
      screen.markChanged(false)
    }
    this.#pane.replaceChildren(this.home)
  }
  /** Installs the extension, or hands its archive to the person. */
  async processExtension(exporting = false): Promise<void> {
    const name = this.#name.value || DEFAULT_NAME
    if (!exporting && name !== this.currentExtension && !(await mayReplace(name))) return
    const info = Object.fromEntries(this.#info.map(([key, { value }]) => [key, value])) as Info
    this.#savedLine.hidden = true
    const files = await writeExtension(name, info, this.#editors)
    if (!exporting) return void game.importExtension(files, () => this.#stored(name))
    // An installed extension that merely bears this name must not go with the next renaming.
    if (!lib.config.extensions.includes(name)) this.currentExtension = name
    const { intro, author, diskURL: netdisk, forumURL: forum, version } = info
    const _filelist = await new Promise<string[]>((resolve) => {
      if (game.getFileList) game.getFileList('extension/' + name, (_folders, names) => resolve(names))
      else resolve([])
    })
    game.importExtension({ ...files, _filelist }, null, name, { intro, author, netdisk, forum, version })
    this.#shareLine.hidden = !lib.config.show_extensionshare
  }
  /** What was installed under an earlier name goes only now that the new one is whole. */
  #stored(name: string): void {
    const { currentExtension: former = name } = this
    // On some disks names that differ only in case are one folder.
    if (former !== name) game.removeExtension(former, former.toLowerCase() === name.toLowerCase())
    this.currentExtension = name
    for (const screen of this.#screens) screen.markChanged(false)
    this.#savedLine.hidden = false
  }
  #turn(state: State): void {
    this.home.dataset.state = state
    this.#name.previousElementSibling!.textContent = state === 'naming' ? '扩展名：' : '扩展名称：'
    this.#heading.textContent = this.#name.value || DEFAULT_NAME
  }
}
