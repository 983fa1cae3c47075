/** After a death: the reward, a new leader, a substitute, or the end of the battle. */
import { countDeath } from './board/tally.ts'
import { switchToLastUnit, removeDeadUnit } from './board/units.ts'
import { showAndPayReward, endBattle } from './campaign/battle.ts'
import { RANKS, showRank } from './opening.ts'
import { getRule } from './rules.ts'

declare global {
  interface Game {
    /** Adds a unit to a side. By default, its character comes from `additionallist`. */
    replaceChessPlayer(character?: string, enemy?: boolean): void
  }
  interface GameEvent {
    playername?: string
    enemy?: boolean
  }
}

/** Replaces a dead leader with the deputy. Returns false if the side has no leader left. */
const replaceLeader = (dead: Player): boolean => {
  const { leader, deputy, badges } = RANKS[dead.side === game.me.side ? 'friend' : 'enemy']
  if (dead !== game[leader]) return true
  const heir = game[deputy]
  if (!heir?.isAlive()) return false
  game[leader] = heir
  game[deputy] = undefined
  showRank(heir, badges[0])
  return true
}

const payReward = (killer: Player): void => {
  if (getRule('reward')) killer.draw(getRule('reward'))
}

const rewardKill = (dead: Player, killer: Player): void => {
  const isFoe = dead.side !== killer.side
  if (_status.mode === 'three') killer.draw(2)
  else if (_status.mode === 'leader') {
    if (isFoe) killer.draw()
  } else if (isFoe || getRule('punish') === '摸牌') payReward(killer)
  else if (getRule('punish') === '弃牌' && killer.countCards('he')) killer.discard(killer.getCards('he'))
}

/** Adds a substitute for a dead unit. Returns false if its side has none. */
const bringSubstitute = (enemy: boolean, killer?: Player): boolean => {
  const endless = getRule('additional_player') && _status.additionallist?.length
  const bench = enemy ? _status.enemyreplacelist : _status.replacelist
  if (!endless && !bench?.length) return false
  if (killer && game.players.length === 1 && game.players[0] === killer) payReward(killer)
  game.replaceChessPlayer(endless ? undefined : bench!.randomRemove(), enemy)
  return true
}

function dieAfter(this: Player, killer?: Player): void {
  const enemy = this.side !== game.me.side
  const isFree = _status.mode === 'combat'
  countDeath(this)
  removeDeadUnit(this)
  if (!replaceLeader(this)) return game.over(enemy)
  if (this === game.me && (!isFree || getRule('single_control'))) switchToLastUnit()
  const bothSidesAlive = new Set(game.players.map(({ side }) => side)).size > 1
  if (bothSidesAlive && killer?.isAlive()) rewardKill(this, killer)
  if (isFree && !_status.vsboss) {
    if (bringSubstitute(enemy, killer)) return
    if (getRule('noreplace_end')) return game.over(enemy)
  }
  if (!bothSidesAlive) game.over(game.players[0]?.side === game.me.side)
}

const replaceChessPlayer: Steps = [
  ({ event }) => {
    const { playername, enemy } = event
    const { additionallist = [], replacelist = [], auto } = _status
    const mayChoose = playername ? getRule('seat_order') === '指定' && replacelist.length : game.me.isDead() || getRule('single_control')
    if (enemy || auto || !mayChoose) {
      event.playername ??= additionallist.randomRemove()
      return game.delay()
    }
    if (playername) replacelist.push(playername)
    event.$from = playername ? replacelist : additionallist
    const offer = playername ? replacelist.slice() : additionallist.randomGets(getRule('choice_number'))
    const choice = game.me.chooseButton(['选择替补角色', [offer, 'character']], true).quiet()
    choice.forceDie = choice.includeOut = true
  },
  ({ event, result }) => {
    if (event.$from) event.$from.remove((event.playername = result.links[0]))
    game.uncheck()
    const unit = (event.target = game.addChessPlayer(event.playername!, event.enemy))
    game.log(unit, '加入游戏')
    unit.playerfocus(1000)
    game.delay(2)
  },
  ({ event, target }) => {
    if (!event.enemy && game.me.isDead() && target.isAlive()) game.modeSwapPlayer!(target)
  },
]

const fightAgain = (): void => {
  game.saveConfig('continue_name_chess', { friend: _status.friendBackup, enemy: _status.enemyBackup, color: _status.color })
  game.startMode()
}

export default {
  element: { player: { dieAfter }, content: { replaceChessPlayer } },
  game: {
    replaceChessPlayer(playername?: string, enemy?: boolean) {
      Object.assign(game.createEvent('replaceChessPlayer').setContent('replaceChessPlayer'), { playername, enemy })
    },
    addOverDialog(dialog, title) {
      ui.finishGame?.remove()
      dialog.classList.add('center')
      if (_status.mode === 'leader') showAndPayReward(dialog, title === '战斗胜利')
    },
    controlOver() {
      for (const control of ui.controls.slice()) control.close()
      if (_status.mode === 'three') ui.create.control('再战', fightAgain).disableBriefly()
      ui.create.control('返回', game.reload).disableBriefly()
      if (_status.mode === 'leader') endBattle()
    },
  },
} satisfies Partial<ModeModule>
