/** The four phases of a turn: judgement, draw, play and discard. */
import { define } from '../../base/define.ts'
import { queueEvent } from '../../base/arguments.ts'

/** Ends the AI's play phase after this many cards, because two AI seats could otherwise give each other the same cards forever. */
const MAX_CARDS_PER_PHASE = 100

const playerMethods = {
  phaseJudge(this: Player): GameEvent {
    return queueEvent(this, 'phaseJudge')
  },
  phaseDraw(this: Player): GameEvent {
    return Object.assign(queueEvent(this, 'phaseDraw'), { num: 2 })
  },
  phaseUse(this: Player): GameEvent {
    return queueEvent(this, 'phaseUse')
  },
  phaseDiscard(this: Player): GameEvent {
    return queueEvent(this, 'phaseDiscard')
  },
}

const gameMethods = {
  /** Removes the button 不无懈, with which players decline to nullify a card. */
  closeTempControl(): void {
    game.broadcastAll(() => {
      ui.tempnowuxie?.close()
      delete ui.tempnowuxie
    })
  },
}

const isFirstDrawReduced = (): boolean =>
  !!_status.first_less && game.phaseNumber === 1 && !!(get.config('first_less') || _status.connectMode || _status.first_less_forced)

const steps: Record<string, Steps> = {
  /** Judges the delayed tricks one by one. A trick leaves the judgement zone before skills can react. */
  phaseJudge: [
    ({ event, player }) => {
      const [card] = player.getCards('j')
      if (!card) return event.finish()
      event.card = card
      player.lose(card)
      player.$phaseJudge(card)
      event.cancelled = false
      event.trigger('phaseJudge')
      const name = card.viewAs ?? card.name
      player.popup(name, 'thunder')
      const { effect, judge } = lib.card[name]
      event.nojudge = !judge
      if (!effect) event.redo()
      if (!effect || !judge) game.delay()
    },
    ({ event, player, card }) => {
      if (!event.cancelled && !event.nojudge) player.judge(card).type = 'phase'
    },
    ({ event, player, card, result }) => {
      const name = card.viewAs ?? card.name
      const { effect, cancel } = lib.card[name]
      if (!event.cancelled || cancel) {
        const next = game.createEvent(event.cancelled ? name + 'Cancel' : name)
        next.setContent(event.cancelled ? cancel! : effect!)
        next.player = player
        next.card = card
        if (!event.cancelled) next._result = result
      }
      ui.clear()
      event.goto(0)
    },
  ],
  phaseDraw: [
    ({ event, player, num }) => {
      if (game.modPhaseDraw) return game.modPhaseDraw(player, num)
      if (isFirstDrawReduced()) num = --event.num
      if (num <= 0) return
      const { attachDraw = [] } = event
      for (const card of attachDraw) ui.cardPile.prepend(card.fix())
      const draw = player.draw(num + attachDraw.length)
      if (event.attachDraw) draw.minnum = attachDraw.length
    },
    ({ event, result }) => {
      if (Array.isArray(result)) event.cards = result
    },
  ],
  phaseUse: [
    ({ player }) => {
      const choice = player.chooseToUse().set('type', 'phase')
      if (!lib.config.show_phaseuse_prompt) choice.set('prompt', false)
    },
    ({ event, player, result }) => {
      const isEndless = player.countUsed() >= MAX_CARDS_PER_PHASE && !event.isMine() && !event.isOnline()
      if (result.bool && !event.skipped && !isEndless) event.goto(0)
      game.closeTempControl()
      player.using = undefined
    },
  ],
  phaseDiscard: [
    ({ event, player }) => {
      event.num = player.needsToDiscard()
      if (!event.num) event.finish()
      else if (lib.config.show_phase_prompt) player.popup('弃牌阶段')
      event.trigger('phaseDiscard')
    },
    ({ player, num }) => player.chooseToDiscard(num, true),
    ({ event, result }) => {
      event.cards = result.cards
    },
  ],
}
define(lib.element.player, playerMethods)
define(game, gameMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface Game extends Of<typeof gameMethods> {
    /** Defined by modes with their own draw phase. */
    modPhaseDraw?(player: Player, num: number): void
  }
  interface GameEvent {
    /** The delayed trick takes effect without a judgement. */
    nojudge?: boolean
    /** Specific cards that the player draws in addition to the usual number. */
    attachDraw?: Card[]
    /** The play phase ends as soon as the current card or skill is finished. */
    skipped?: boolean
  }
  interface Status {
    /** The first seat draws one card fewer in its first turn, if the option `first_less` is on. */
    first_less?: boolean
    /** `first_less` applies even if the option of the same name is off. */
    first_less_forced?: boolean
  }
}
