/** The info panel of a mark. */
import { define } from '../../base/define.ts'
import { addRules, addSpace } from './lines.ts'

const getMarkCaption = ({ info, skill }: Mark, value: unknown, seat: Player): string | undefined => {
  const { name } = info
  if (typeof name === 'function') return name(value, seat)
  return name === undefined ? get.translation(skill) : name
}

/** Adds the hit points and cards of a follower to the panel of its mark. Only the seat's own player sees them. */
const addFollower = (panel: Dialog, id: unknown, seat: Player): void => {
  if (typeof id !== 'string' || !id.startsWith('subplayer') || _status.video || !seat.isUnderControl(true)) return
  const follower = seat.storage[id]
  if (!follower) return
  panel.addText(`当前体力：${follower.hp}/${follower.maxHp}`)
  for (const [caption, cards] of [
    ['手牌区', follower.hs],
    ['装备区', follower.es],
  ]) {
    if (!cards?.length) continue
    panel.addText(caption)
    panel.addSmall(cards)
  }
}

export const fillMarkPanel = (panel: Dialog, mark: Mark, seat: Player): void => {
  const { info } = mark
  const key = mark.skill ?? info.id
  const value = seat.storage[key]
  const caption = getMarkCaption(mark, value, seat)
  if (caption) panel.add(caption)
  addFollower(panel, info.id, seat)
  const text = info.mark ? info.mark(panel, value, seat) : get.storageintro(info.content, value, seat, panel, key)
  if (typeof text === 'string' && text) {
    if (!info.mark && text.startsWith('@')) panel.add(text.slice(1))
    else addRules(panel, text)
  }
  addSpace(panel)
}

const queries = {
  /** Shows all chained seats in the info panel of the chain mark. */
  linkintro(panel: Dialog, _value: unknown, _seat: Player): void {
    panel.content.firstChild?.remove()
    panel.addText('已横置')
    const chained = game.players.filter((seat) => seat.isLinked() && !seat.name.startsWith('unknown'))
    if (chained.length) panel.addSmall(chained, true)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
}
