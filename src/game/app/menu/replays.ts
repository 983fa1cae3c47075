/** The menu page of replays: play, star, delete, import and export. */
import { confirmOnSecondClick } from '../../view/screen/modals.ts'
import { takeNextReplays } from '../replay/saved.ts'
import { readReplayTimes } from '../storage/database.ts'
import { type MenuPage, addCornerButtons, addEntry, hideFromHosts, openEntry } from './frame.ts'
import { addFold, addFilePicker } from './rows.ts'

declare global {
  interface Lib {
    /** The replays that the menu shows, from top to bottom. */
    videos?: ListedReplay[]
  }
}

type ReplayNode = HTMLDivElement & { link: ListedReplay }

const formatDate = (time: number): string => {
  const date = new Date(time)
  const minutes = String(date.getMinutes()).padStart(2, '0')
  return `${date.getFullYear()}.${date.getMonth() + 1}.${date.getDate()} ${date.getHours()}:${minutes}`
}

export const buildReplaysPage = (page: MenuPage): void => {
  if (!lib.db) return
  const entry = addEntry(page, '录像')
  hideFromHosts(page, entry)
  const pane = entry.link
  pane.classList.add('replays')
  const form = ui.create.div('.form', addFold('导入录像...', pane))
  // Accept all files, because older exports have no file extension.
  addFilePicker(form, '', async (file) => game.importReplay(await file.text()))
  const list = ui.create.div('.list', pane)
  const getSelectedReplay = (): ReplayNode | null => list.querySelector('.selected')

  /** Shows the replay buttons only while a replay is selected. */
  const updateReplayButtons = (): void => {
    for (const button of buttons) button.classList.toggle('hidden', !getSelectedReplay())
  }
  const selectReplay = (node: ReplayNode): void => {
    for (const other of list.children) other.classList.toggle('selected', other === node && !node.classList.contains('selected'))
    updateReplayButtons()
  }
  const withSelected = (action: (replay: ListedReplay) => void) => (): void => {
    const node = getSelectedReplay()
    if (node) action(node.link)
  }
  const remove = confirmOnSecondClick(withSelected(game.removeReplay))
  const buttons = addCornerButtons(pane, {
    存: withSelected(game.exportReplay),
    删: (button) => remove.call(button),
    播: withSelected(({ time, mode }) => game.playVideo(time, mode)),
  })

  const addReplay = (replay: ListedReplay, first?: boolean): void => {
    const { name, name1, name2, time, win, starred } = replay
    const node = Object.assign(ui.create.div('.replay'), { link: replay }) as ReplayNode
    for (const id of [name1, name2]) if (id) ui.create.div('.avatar', node).setBackground(id, 'character')
    const text = ui.create.div('.text', node)
    for (const line of [name[0], formatDate(time), name[1]]) ui.create.div(text).textContent = line
    if (win) ui.create.div('.victory', '胜', node)
    const star = ui.create.div('.star', '★', node, () => game.starReplay(replay, star.classList.toggle('on')))
    star.classList.toggle('on', !!starred)
    node.listen(() => selectReplay(node))
    if (first) list.prepend(node)
    else end.before(node)
    videos[first ? 'unshift' : 'push'](replay)
  }
  updateReplayButtons()
  const videos: ListedReplay[] = (lib.videos = [])

  let times: number[] | undefined
  /** The last element in the list of replays. When it becomes visible, older replays are loaded. */
  const end = ui.create.div('.loading', '载入中...', list)
  const observer = new IntersectionObserver((entries) => {
    if (entries.some(({ isIntersecting }) => isIntersecting)) void addOlderReplays()
  })
  const addOlderReplays = async (): Promise<void> => {
    observer.unobserve(end)
    try {
      times ??= await readReplayTimes()
      ui.create.videoNode = addReplay
      for (const replay of await takeNextReplays(times)) addReplay(replay)
      if (times.length) observer.observe(end)
      else end.remove()
    } catch (error) {
      console.error(error)
      end.textContent = '无法读取录像'
    }
  }
  observer.observe(end)
  ui.removeVideoNode = (gone) => {
    for (const node of list.children as HTMLCollectionOf<ReplayNode>) if (node.link?.time === gone) node.remove()
    videos.remove(videos.filter(({ time }) => time === gone))
    updateReplayButtons()
  }
  ui.updateVideoMenu = () => {
    ui.click.menuTab!('其它')
    openEntry(page, entry)
  }
  // A replay may have started before the menu was built.
  if (_status.playback) ui.updateVideoMenu()
}
