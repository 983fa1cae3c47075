/** The background picture: built-in, custom, or random at every start. */
import { showConfirm, showAlert } from '../../view/screen/modals.ts'
import { createPictureUrl } from '../start/styles.ts'
import { addPictureButton, getOrCreateSamples } from './rows.ts'

/** Prefix of the ids of custom pictures in the database. */
const DATABASE_ID_PREFIX = 'custom_'
/** Prefix of the ids of custom pictures that are stored as files. */
const FILE_ID_PREFIX = 'cdv_'

const isCustomPicture = (id: string): boolean => id.startsWith(DATABASE_ID_PREFIX) || id.startsWith(FILE_ID_PREFIX)

/** Returns the label of a custom picture: its file name, without characters that could act as HTML. */
export const getCustomLabel = (id: string): string => id.slice(id.indexOf('_') + 1).replace(/[<&]/g, '')

/** Shows a background picture on an element. If a custom picture does not exist, calls `missing`. */
const showBackgroundOn = (node: HTMLElement, id: string, missing?: () => void): void => {
  const showUrl = (address: string): void => {
    node.style.backgroundImage = `url("${address}")`
  }
  if (id.startsWith(DATABASE_ID_PREFIX))
    game.getDB('image', id, (stored?: Blob | string, failed?: boolean) => {
      if (stored) showUrl(createPictureUrl(stored))
      else if (lib.db && !failed) missing?.()
    })
  else if (id !== 'default') showUrl(getBackgroundUrl(id))
}

export const getBackgroundUrl = (id: string): string => `${lib.assetURL}image/background/${encodeURIComponent(id)}.jpg`

const updateBlur = (): void => void ui.background.classList.toggle('blurred', !!lib.config.image_background_blur)

/** Shows the chosen background on the page. */
export const showBackground = (): void => {
  const node = ui.create.div('.background')
  showBackgroundOn(node, lib.config.image_background)
  document.body.prepend(node)
  ui.background?.delete()
  ui.background = node
  updateBlur()
}

const chooseBackground = (row: OptionRow, id: string): void => {
  const wasEmpty = lib.config.image_background === 'default'
  game.saveConfig('image_background', id)
  lib.init.background()
  showBackground()
  if (wasEmpty) ui.background.animate('start')
  row.lastElementChild!.textContent = (row.option.item as Choices)[id]
}

/** Removes a background from the open list of choices. Deletes custom pictures, and hides built-in ones. */
const removeBackground = (row: OptionRow, entry: OptionEntry): void => {
  const id = entry.link
  const isCustom = isCustomPicture(id)
  const setting = isCustom ? 'customBackgroundPack' : 'hiddenBackgroundPack'
  entry.remove()
  delete (lib.configMenu.appearence.config.image_background.item as Choices)[id]
  if (isCustom) {
    if (id.startsWith(FILE_ID_PREFIX)) game.removeFile!(`image/background/${id}.jpg`)
    else game.deleteDB('image', id)
  } else {
    if (!lib.config.prompt_hidebg) {
      showAlert('隐藏的背景可通过选项-其它-重置隐藏内容恢复')
      game.saveConfig('prompt_hidebg', true)
    }
  }
  void game.changeList(setting, id, !isCustom)
  if (id === lib.config.image_background) chooseBackground(row, 'default')
}

const listBackgroundEntries = (bar: OptionBar): OptionEntry[] =>
  Array.from(bar.parentElement!.children as HTMLCollectionOf<OptionEntry>).filter(({ link }) => link)

const isEditing = ({ parentElement }: OptionEntry): boolean => !!parentElement!.querySelector('.bar > .active')

/** Switches the edit mode on or off. While it is on, pressing a picture hides or deletes it. */
const setEditing = (bar: OptionBar, items: Choices, on: boolean): void => {
  bar.lastElementChild!.classList.toggle('active', on)
  for (const { link: id, lastElementChild: label } of listBackgroundEntries(bar))
    if (id !== 'default') label!.innerHTML = get.verticalStr(on ? (isCustomPicture(id) ? '删除' : '隐藏') : items[id])
}

/** Returns an unused id for a custom background. Reads the stored list first, because another tab may have added pictures. */
const findFreeId = async (id: string, taken: Choices): Promise<string> => {
  await game.changeConfig<string[]>('customBackgroundPack', [], (list) => list)
  for (let number = 0; ; number++) {
    const next = number ? `${id}_${number}` : id
    if (!Object.hasOwn(taken, next) && !lib.config.customBackgroundPack.includes(next)) return next
  }
}

const addPicture = async (file: File, items: Choices, added: (id: string) => void): Promise<void> => {
  const [name] = file.name.split('.')
  const { writeFile } = game
  const id = await findFreeId((writeFile ? FILE_ID_PREFIX : DATABASE_ID_PREFIX) + name, items)
  const addToChoices = (error?: unknown): void => {
    if (error) return showAlert('添加失败')
    items[id] = getCustomLabel(DATABASE_ID_PREFIX + name)
    added(id)
    void game.changeList('customBackgroundPack', id, true)
  }
  if (writeFile) writeFile(file, 'image/background', id + '.jpg', addToChoices)
  else game.putDB('image', id, file, () => addToChoices())
}

export const backgroundOption = {
  image_background: {
    name: '游戏背景',
    init: 'default',
    /** The built-in backgrounds are added at startup. */
    item: {} as Choices,
    visualMenu(entry: OptionEntry, id: string, label: string): void {
      const [sample] = getOrCreateSamples(entry)
      entry.classList.add('landscape')
      entry.lastElementChild!.innerHTML = get.verticalStr(label)
      sample.classList.toggle('none', id === 'default')
      // Imported settings may contain backgrounds whose pictures are on another device.
      const forgetMissingPicture = (): void => {
        entry.remove()
        void game.changeList('customBackgroundPack', id, false)
      }
      if (!sample.style.backgroundImage) showBackgroundOn(sample, id, forgetMissingPicture)
    },
    visualBar(bar: OptionBar, items: Choices, add: (key: string, before?: Node) => OptionEntry): void {
      if (bar.firstChild) return setEditing(bar, items, false)
      const addEntry = (id: string): void => {
        setEditing(bar, items, false)
        add(
          id,
          listBackgroundEntries(bar).find(({ link }) => link === 'default'),
        )
      }
      addPictureButton(bar, '添加背景', 'image/jpeg', (picture) => void addPicture(picture, items, addEntry))
      const button = ui.create.div('.menubutton', '编辑背景', bar, () => setEditing(bar, items, !button.classList.contains('active')))
    },
    onclick(id: string, entry: OptionEntry): false | void {
      if (id === 'default' || !isEditing(entry)) return chooseBackground(this, id)
      ui.popupContainer.noclose = true
      if (isCustomPicture(id)) {
        void showConfirm('是否删除此背景？（此操作不可撤销）').then((yes) =>
          yes ? removeBackground(this, entry) : chooseBackground(this, id),
        )
        return false
      }
      const isCurrent = id === lib.config.image_background
      removeBackground(this, entry)
      if (!isCurrent) return false
    },
  },
  image_background_random: { name: '随机背景', init: false, onsave: (): void => lib.init.background() },
  image_background_blur: { name: '背景模糊', init: false, onsave: updateBlur },
} satisfies Options
