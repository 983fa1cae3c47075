/** The info panel of a history bar entry. */
import { addRules, addSpace } from './lines.ts'

export const fillEntryPanel = (panel: Dialog, entry: HistoryEntry): void => {
  const { dead, player, source, skill, targets, players, cards, added } = entry
  if (dead) {
    const name = get.translation(player)
    panel.addText(source ? `${name}被${get.translation(source)}杀害` : `${name}阵亡`)
    panel.addSmall([source ?? player!])
  }
  if (skill) {
    panel.addText(get.translation(skill, 'skill'))
    addRules(panel, get.translation(skill, 'info'))
  }
  const addItems = (caption: string, items?: any[]): void => {
    if (!items?.length) return
    panel.addText(caption)
    panel.addSmall(items)
  }
  addItems('目标', get.itemtype(targets) === 'card' ? [targets] : targets)
  if (players && players.length > 1) addItems('使用者', players)
  addItems('卡牌', cards)
  for (const item of added) {
    if (typeof item === 'string') panel.addText(get.sanitizeHtml(item))
    else panel.add(item)
  }
  if (added.length) addSpace(panel)
  panel.classList.add('entryintro')
}
