/** 挑战: three challengers against a boss. Each boss defines its special rules in the table `boss`. */
import { addSystemButtons } from './command.ts'
import { removeBossList, showBossList } from './list.ts'
import { type LineUp, takeLastLineUp } from './pick.ts'
import { createSeats } from './seating.ts'

declare global {
  interface BossRules {
    /** The number of turns after which a dead challenger returns. With 0, the dead stay dead. */
    chongzheng: number
    /** The turn order. 1: by seats. 2: alternating between the boss and the other seats. */
    loopType: number
    loopFirst?(): Player
    gameDraw?: number | ((seat: Player) => number)
    /** The companions of the boss, by their place around the table. The boss has place 1. */
    minion?: Record<number, string>
    /** Returns the challenger to use instead of `drawn`, which was picked at random. */
    randchoice?(drawn: string, chosen: string[]): string
    /** Adds a control to the choice of challengers. With "cancel", resets the control. */
    control?(cancel?: 'cancel', control?: Control): Control | void
    /** Bosses with the same `controlid` share one control. */
    controlid?: string
    /** Prepares the fight when all seats are filled, before the cards are dealt. */
    init?(): void
    /** Returns false if the fight continues with a new stage after the death of `dead`. */
    checkResult?(dead: Player): false | void
  }
  interface Lib {
    boss: { global: BossRules } & Record<string, Partial<BossRules> | undefined>
  }
  interface Game {
    /** `boss` and `bossinfo` are undefined in other modes, even if a boss character takes part. */
    boss: Player
    bossinfo: BossRules
  }
}

const recordOpening = (): void => {
  const seats = game.players.map(({ name, identity, dataset }) => ({ name, identity, position: dataset.position }))
  game.startRecording(Object.assign(seats, { boss: game.me === game.boss }))
}

/** Builds the pile early, because the boss's `init` may replace cards in the pile. */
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
      // Create a temporary seat for the choice of challengers, because the table is still empty.
      game.me = ui.create.player()
      event.$lineUp = takeLastLineUp()
      event.$list = showBossList()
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
      createSeats(current.name, event.$lineUp ?? (result as unknown as LineUp), event.$lineUp ? undefined : current)
      removeBossList(event.$list)
      addSystemButtons()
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
