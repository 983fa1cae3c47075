/** 挑战: three challengers against a boss. What differs from fight to fight stands in the table `boss`, beside each boss. */
import { offerFightButtons } from './command.ts'
import { dropList, showList } from './list.ts'
import { type LineUp, takeLastLineUp } from './pick.ts'
import { seatAll } from './seating.ts'

declare global {
  interface BossRules {
    /** How often the turn passes a dead seat until it is back; with 0 the dead stay dead. */
    chongzheng: number
    /** 1: in seat order. 2: the boss acts between every two others. */
    loopType: number
    loopFirst?(): Player
    gameDraw?: number | ((seat: Player) => number)
    /** Who sits with the boss, by their place round the table: the boss has 1. */
    minion?: Record<number, string>
    /** May put another character in the place of a challenger that was drawn by chance. */
    randchoice?(drawn: string, chosen: string[]): string
    /** Makes a control for the choice of challengers; with "cancel", takes back what that control has added. */
    control?(cancel?: 'cancel', control?: Control): Control | void
    /** Bosses with the same id share their control. */
    controlid?: string
    /** When everybody sits, before the deal. */
    init?(): void
    /** False: this death ends no game, a new stage follows. */
    checkResult?(dead: Player): false | void
  }
  interface Lib {
    boss: { global: BossRules } & Record<string, Partial<BossRules> | undefined>
  }
  interface Game {
    /** Missing in the modes that bosses are lent to, like `bossinfo`. */
    boss: Player
    bossinfo: BossRules
  }
}

const recordOpening = (): void => {
  const seats = game.players.map(({ name, identity, dataset }) => ({ name, identity, position: dataset.position }))
  game.startRecording(Object.assign(seats, { boss: game.me === game.boss }))
}

/** The set-ups change the pile: it cannot wait for the first draw. */
const buildPile = (): void => {
  if (_status.waitingForCards) ui.create.cards(..._status.waitingForCards)
  delete _status.waitingForCards
}

export default {
  sheets: ['boss'],
  boss: { global: { loopType: 1, chongzheng: 6 } },
  init() {
    for (const [id, [, , , , tags]] of Object.entries(lib.characterPack.mode_boss))
      if (!tags?.includes('hiddenboss'))
        lib.mode.boss.config![id + '_boss_config'] = { name: get.translation(id), init: true, unfrequent: true }
  },
  start: [
    ({ event }) => {
      Object.assign(lib.character, lib.characterPack.mode_boss)
      game.fixSeats()
      game.finishCards()
      if (game.playWaitingReplay()) return event.finish()
      lib.translate.restart = '返回'
      ui.create.cardsAsync()
      game.addGlobalSkill('autoswap')
      ui.arena.setNumber(8)
      // Somebody must be asked, and nobody sits yet.
      game.me = ui.create.player()
      event.$lineUp = takeLastLineUp()
      event.$list = showList()
      if (!event.$list) {
        alert('没有可挑战的BOSS')
        _status.over = true
        event.finish()
      }
      if (event.$lineUp || !event.$list) lib.init.onfree()
      else game.chooseChallengers(event.$list)
    },
    ({ event, result }) => {
      const { current } = event.$list
      game.bossinfo = { ...lib.boss.global, ...lib.boss[current.name] }
      seatAll(current.name, event.$lineUp ?? (result as unknown as LineUp), event.$lineUp ? undefined : current)
      dropList(event.$list)
      offerFightButtons()
      recordOpening()
      buildPile()
      game.bossinfo.init?.()
    },
    ({ event }) => {
      const played = get.config('single_control') ? game.me.getFriends(true) : [game.me]
      game.addRecentCharacter(...played.map(({ name }) => name))
      event.trigger('gameStart')
      game.gameDraw(game.boss, game.bossinfo.gameDraw)
      game.bossPhaseLoop()
    },
  ],
  game: {
    getVideoName(): [string, string] {
      const { me, boss } = game
      const played = [me.name, me.name2].flatMap((id) => (id ? get.translation(id) : []))
      return [played.join('/'), me === boss ? '挑战' : '挑战 - ' + get.translation(boss.name)]
    },
  },
  get: {
    rawAttitude: (from: Player, to: Player): number => (to.identity === 'zhong' ? 5 : 6) * (from.side === to.side ? 1 : -1),
  },
  translate: { zhu: '神', cai: '盟', zhong: '从', mode_boss_character_config: '挑战武将', mode_boss_card_config: '挑战卡牌' },
} satisfies Partial<ModeModule>
