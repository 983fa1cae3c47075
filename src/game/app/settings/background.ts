/** The picture behind the table: one of the game's or of the player's own, or another one at every start. */
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { addressOfPicture } from '../start/styles.ts'
import { addPictureButton, samplesOf } from './rows.ts'

/** Begin the ids of the player's own pictures: kept in the database, or as files where a shell can write them. */
const STORED = 'custom_'
const FILED = 'cdv_'

const isOwn = (id: string): boolean => id.startsWith(STORED) || id.startsWith(FILED)

/** What a picture of the player's own is called: its file's name, which must not act as markup. */
export const ownLabel = (id: string): string => id.slice(id.indexOf('_') + 1).replace(/[<&]/g, '')

/** Shows the picture of a background on a node; that of the player's own may take a moment, or be missing. */
const paint = (node: HTMLElement, id: string, missing?: () => void): void => {
  const show = (address: string): void => {
    node.style.backgroundImage = `url("${address}")`
  }
  if (id.startsWith(STORED))
    game.getDB('image', id, (stored?: Blob | string, failed?: boolean) => {
      if (stored) show(addressOfPicture(stored))
      else if (lib.db && !failed) missing?.()
    })
  else if (id !== 'default') show(backgroundPath(id))
}

export const backgroundPath = (id: string): string => `${lib.assetURL}image/background/${encodeURIComponent(id)}.jpg`

const blur = (): void => void ui.background.classList.toggle('blurred', !!lib.config.image_background_blur)

/** Puts the chosen picture behind the page, in the place of the last one. */
export const showBackground = (): void => {
  const node = ui.create.div('.background')
  paint(node, lib.config.image_background)
  document.body.prepend(node)
  ui.background?.delete()
  ui.background = node
  blur()
}

const choose = (row: OptionRow, id: string): void => {
  const wasEmpty = lib.config.image_background === 'default'
  game.saveConfig('image_background', id)
  lib.init.background()
  showBackground()
  if (wasEmpty) ui.background.animate('start')
  row.lastElementChild!.textContent = (row.option.item as Choices)[id]
}

/** Takes a background out of the choices. The list stays open. */
const remove = (row: OptionRow, entry: OptionEntry): void => {
  const id = entry.link
  const own = isOwn(id)
  const setting = own ? 'customBackgroundPack' : 'hiddenBackgroundPack'
  entry.remove()
  delete (lib.configMenu.appearence.config.image_background.item as Choices)[id]
  if (own) {
    if (id.startsWith(FILED)) game.removeFile!(`image/background/${id}.jpg`)
    else game.deleteDB('image', id)
  } else {
    if (!lib.config.prompt_hidebg) {
      showAlert('隐藏的背景可通过选项-其它-重置隐藏内容恢复')
      game.saveConfig('prompt_hidebg', true)
    }
  }
  void game.changeList(setting, id, !own)
  if (id === lib.config.image_background) choose(row, 'default')
}

const entriesOf = (bar: OptionBar): OptionEntry[] =>
  Array.from(bar.parentElement!.children as HTMLCollectionOf<OptionEntry>).filter(({ link }) => link)

const isEditing = ({ parentElement }: OptionEntry): boolean => !!parentElement!.querySelector('.bar > .active')

/** While the list is edited, a press on a picture hides it, or deletes one of the player's own. */
const edit = (bar: OptionBar, items: Choices, on: boolean): void => {
  bar.lastElementChild!.classList.toggle('active', on)
  for (const { link: id, lastElementChild: label } of entriesOf(bar))
    if (id !== 'default') label!.innerHTML = get.verticalStr(on ? (isOwn(id) ? '删除' : '隐藏') : items[id])
}

/** Another tab may have added some, too. */
const freeId = async (id: string, taken: Choices): Promise<string> => {
  await game.changeConfig<string[]>('customBackgroundPack', [], (list) => list)
  for (let number = 0; ; number++) {
    const next = number ? `${id}_${number}` : id
    if (!Object.hasOwn(taken, next) && !lib.config.customBackgroundPack.includes(next)) return next
  }
}

const addPicture = async (file: File, items: Choices, added: (id: string) => void): Promise<void> => {
  const [name] = file.name.split('.')
  const { writeFile } = game
  const id = await freeId((writeFile ? FILED : STORED) + name, items)
  const keep = (error?: unknown): void => {
    if (error) return showAlert('添加失败')
    items[id] = ownLabel(STORED + name)
    added(id)
    void game.changeList('customBackgroundPack', id, true)
  }
  if (writeFile) writeFile(file, 'image/background', id + '.jpg', keep)
  else game.putDB('image', id, file, () => keep())
}

export const background = {
  image_background: {
    name: '游戏背景',
    init: 'default',
    /** Filled at start-up. */
    item: {} as Choices,
    visualMenu(entry: OptionEntry, id: string, label: string): void {
      const [sample] = samplesOf(entry)
      entry.classList.add('landscape')
      entry.lastElementChild!.innerHTML = get.verticalStr(label)
      sample.classList.toggle('none', id === 'default')
      // Settings of another device may have named it: those came without pictures.
      const forget = (): void => {
        entry.remove()
        void game.changeList('customBackgroundPack', id, false)
      }
      if (!sample.style.backgroundImage) paint(sample, id, forget)
    },
    visualBar(bar: OptionBar, items: Choices, add: (key: string, before?: Node) => OptionEntry): void {
      if (bar.firstChild) return edit(bar, items, false)
      const addEntry = (id: string): void => {
        edit(bar, items, false)
        add(
          id,
          entriesOf(bar).find(({ link }) => link === 'default'),
        )
      }
      addPictureButton(bar, '添加背景', 'image/jpeg', (picture) => void addPicture(picture, items, addEntry))
      const button = ui.create.div('.menubutton', '编辑背景', bar, () => edit(bar, items, !button.classList.contains('active')))
    },
    onclick(id: string, entry: OptionEntry): false | void {
      if (id === 'default' || !isEditing(entry)) return choose(this, id)
      ui.popupContainer.noclose = true
      if (isOwn(id)) {
        void showConfirm('是否删除此背景？（此操作不可撤销）').then((yes) => (yes ? remove(this, entry) : choose(this, id)))
        return false
      }
      const isCurrent = id === lib.config.image_background
      remove(this, entry)
      if (!isCurrent) return false
    },
  },
  image_background_random: { name: '随机背景', init: false, onsave: (): void => lib.init.background() },
  image_background_blur: { name: '背景模糊', init: false, onsave: blur },
} satisfies Options
