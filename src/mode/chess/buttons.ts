/** The system buttons of a free battle: count the dead, switch to another unit, end an endless game. */
import { showTally } from './board/tally.ts'
import { getRule } from './rules.ts'

declare global {
  interface Ui {
    single_swap?: HTMLDivElement
    finishGame?: HTMLDivElement
  }
}

const buildSubstitutesPanel = (): Dialog | undefined => {
  const { replacelist = [] } = _status
  if (!replacelist.length) return undefined
  const panel = ui.create.dialog('hidden', '未上场')
  panel.addSmall([replacelist, 'character'], true)
  return panel
}

const switchUnit = (): void => {
  const { me, players } = game
  const nextIndex = players.indexOf(me) + 1
  const next = [...players.slice(nextIndex), ...players.slice(0, nextIndex)].find((unit) => unit !== me && unit.side === me.side)
  if (!next) return
  if (ui.auto.classList.contains('hidden')) return me.popup('请稍后换人')
  // If the game is waiting for an answer from the old unit, let the AI answer.
  const isAsked = _status.imchoosing && _status.event.isMine()
  if (isAsked) {
    ui.click.auto()
    setTimeout(() => _status.auto && ui.click.auto(), 500)
  }
  if (next.isAlive()) game.modeSwapPlayer!(next)
}

const finishEndlessGame = (): void => {
  const { friendDied, enemyDied } = _status
  ui.finishGame!.remove()
  game.forceOver(friendDied === enemyDied ? undefined : friendDied < enemyDied)
}

export const addSystemButtons = (): void => {
  const { vsboss, boss, replacelist } = _status
  const endless = getRule('additional_player')
  if (!vsboss && (endless || replacelist?.length)) {
    showTally()
    if (endless) ui.finishGame = ui.create.system('结束游戏', finishEndlessGame)
    else lib.setPopped(ui.friendDied!, buildSubstitutesPanel, 260)
  }
  if (!getRule('single_control') && !boss) ui.single_swap = ui.create.system('换人', switchUnit, true)
}
