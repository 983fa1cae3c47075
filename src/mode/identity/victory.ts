/** Ends the game, rewards kills and counts wins. */
import { weakenLord } from './lord.ts'
import { revealSeats, getRoleName } from './reveal.ts'

declare global {
  interface Game {
    /** Ends the game when a side has won. */
    checkResult?(): void
  }
}

const LORD_SIDE = ['zhu', 'zhong', 'mingzhong']
const countLiving = (...roles: string[]): number => game.players.filter((seat) => roles.includes(seat.identity)).length

/** Without a lord, rebels fight loyalists. Seats with other roles neither win nor lose. */
const checkSidesWithoutLord = (): void => {
  const loser = ['fan', 'zhong'].find((role) => !countLiving(role))
  const { identity } = game.me
  if (loser) game.over(identity === 'fan' || identity === 'zhong' ? identity !== loser : undefined)
}

const hasWon = ({ identity }: Player, lord: Player): boolean => {
  if (LORD_SIDE.includes(identity)) return lord.isAlive()
  if (identity === 'nei') return game.players.length === 1 && game.players[0] === game.me
  return lord.isDead() && (countLiving('fan', 'zhong') > 0 || countLiving('nei') > 1)
}

const rewardKill = (dead: Player, source: Player): void => {
  const discardAll = (): void => void source.discard(source.getCards('he'))
  if (dead.identity === 'fan') source.draw(3)
  else if (dead.identity === 'mingzhong') {
    if (source.identity === 'zhu') discardAll()
    else source.draw(3)
  } else if (dead.identity === 'zhong' && source.identity === 'zhu' && source.isZhu) discardAll()
}

/** After the death of the revealed loyalist, the lord's role becomes public. */
const revealLord = (): void => {
  const lord = game.zhu!
  game.broadcastAll((lord: Player) => {
    lord.showIdentity!()
    if (lib.config.animation && !lib.config.low_performance) lord.$legend()
    delete game.zhong
  }, lord)
  game.delay(2)
  lord.playerfocus(1000)
  _status.event.trigger('zhuUpdate')
}

/** Lets the last seat of a side surrender. */
const offerSurrender = (): void => {
  const enemies = game.players.filter(({ identity }) => identity === 'fan' || identity === 'nei')
  if (enemies.length === 1) enemies[0].showGiveup()
  else if (!countLiving('zhong', 'mingzhong', 'nei')) game.zhu?.showGiveup()
}

export default {
  element: {
    player: {
      dieAfter(source) {
        if (!this.identityShown) {
          revealSeats([this])
          game.log(this, '的身份是', '#g' + getRoleName(this))
        }
        const { zhu: lord } = game
        if (this.special_identity) lord?.removeSkill(this.special_identity)
        game.checkResult!()
        if (lord?.isZhu && !countLiving('zhong') && !(countLiving('nei') && countLiving('fan'))) revealSeats(game.players)
        if (source) rewardKill(this, source)
        weakenLord()
        if (this === game.zhong) revealLord()
        if (!_status.over) offerSurrender()
      },
    },
  },
  game: {
    checkResult() {
      if (_status.brawl?.checkResult) return _status.brawl.checkResult()
      const { zhu: lord, zhong: loyalist } = game
      if (!lord) return checkSidesWithoutLord()
      if (lord.isAlive() && countLiving('fan', 'nei')) return
      if (loyalist?.isAlive()) loyalist.identity = 'zhong'
      game.showIdentity!()
      game.over(hasWon(game.me, lord))
    },
    checkOnlineResult(player) {
      const { identity } = player
      if (game.zhu!.isAlive()) return LORD_SIDE.includes(identity)
      const [last, ...others] = game.players
      return last?.identity === 'nei' && !others.length ? player === last : identity === 'fan'
    },
    addRecord(result) {
      if (typeof result !== 'boolean') return
      const { identity } = game.me
      void game.changeRecord((record) => {
        const counts = (record.data[identity === 'mingzhong' ? 'zhong' : identity] ??= [0, 0])
        counts[result ? 0 : 1]++
        record.str = ['zhu', 'zhong', 'nei', 'fan']
          .filter((role) => record.data[role])
          .map((role) => `${lib.translate[role + '2']}：${record.data[role][0]}胜 ${record.data[role][1]}负<br>`)
          .join('')
      }, 'identity')
    },
    getVideoName() {
      const { name, name1 = name, name2, identity } = game.me
      const characters = [name1, name2].filter(Boolean).map((id) => get.translation(id))
      // Online, the local option does not apply.
      const players = get.cnNumber(_status.connectMode ? get.population() : get.playerNumber())
      return [characters.join('/'), `${players}人${get.translation(lib.config.mode)} - ${lib.translate[identity + '2']}`]
    },
  },
} satisfies Partial<ModeModule>
