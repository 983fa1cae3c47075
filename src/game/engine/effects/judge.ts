/** Judgements: the top card of the pile decides the outcome of a trick or skill. */
import { queueEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'

type JudgeArgument = CardLike | string | boolean | HTMLDivElement | ((card: Card) => number) | undefined

const JUDGE_ARGUMENTS: ArgumentReaders<GameEvent> = { card: 'card', text: 'skill', callback: 'judge', flag: 'clearArena', zone: 'position' }

const playerMethods = {
  /**
   * Starts a judgement for a delayed trick or a skill. The function among the arguments rates the judged card: above 0 is good for this
   * seat, below 0 is bad.
   */
  judge(this: Player, ...args: JudgeArgument[]): GameEvent {
    const event = readArguments(queueEvent(this, 'judge'), args, JUDGE_ARGUMENTS)
    const { card, skill } = event
    event.judge ??= card ? get.judge(card) : () => 0
    event.position ??= ui.discardPile
    event.judgestr = get.translation(card ? card.viewAs || card.name : (skill ?? _status.event.name))
    return event
  },
}

const eventMethods = {
  /**
   * Makes this card decide the judgement. No skill can change the card or react to the judgement. Must be called before the judgement
   * starts.
   */
  decideBy(this: GameEvent, card: Card): void {
    this.quiet().decided = card
    this._oncancel = () => card.discard()
  },
}
define(lib.element.event, eventMethods)

/** Shows the judged card in the middle of the table, with a caption. Runs on every page. */
export const showJudgedCard = (player: Player, card: Card, caption: string, videoId: number, cardid: string): void => {
  if (document.hidden) return ui.layLater()
  const node: Card = game.chess ? card.copy('thrown', 'center', ui.arena) : player.$throwordered(card.copy('thrown'), true)
  node.classList.add('thrownhighlight')
  node.cardid = cardid
  if (lib.cardOL) lib.cardOL[cardid] = node
  ui.arena.classList.add('thrownhighlight')
  const dialog = ui.create.dialog(caption)
  dialog.classList.add('center')
  dialog.videoId = videoId
  if (!game.online) Object.assign(_status.event, { node, dialog })
}

/** Closes the caption. Then moves the card to `position`, unless a seat has taken the card. */
const endJudgement = ({ player, videoId, position }: GameEvent): void => {
  const card = player.judging.shift()
  game.broadcastAll((id) => {
    get.idDialog(id)?.close()
    ui.arena.classList.remove('thrownhighlight')
  }, videoId)
  game.addVideo('judge2', null, videoId)
  // `hasPosition()` is true if a seat holds the card. `get.owner()` can also return a seat that no longer holds the card.
  if (!card || card.hasPosition()) return
  if (position === ui.discardPile) card.discard()
  else position.append(card)
}

const steps: Record<string, Steps> = {
  judge: [
    ({ event, player }) => {
      const card = event.decided ?? get.cards()[0]
      if (!card) return event.finish()
      const caption = `${get.translation(player)}的${event.judgestr}判定`
      event.videoId = lib.status.videoId++
      player.judging.unshift(card)
      event._oncancel = () => endJudgement(event)
      game.addVideo('judge1', player, [get.cardInfo(card), caption, event.videoId])
      game.broadcastAll(showJudgedCard, player, card, caption, event.videoId, get.id())
      game.log(player, `进行${event.judgestr}判定，亮出的判定牌为`, card)
      game.delay(2)
      if (!event.decided) event.trigger('judge')
    },
    ({ event, player }) => {
      const [card] = player.judging
      const judge = event.judge(card)
      const bool = judge > 0 ? true : judge < 0 ? false : null
      event.result = {
        card,
        number: get.number(card),
        suit: get.suit(card),
        color: get.color(card),
        judge,
        bool,
        node: event.node,
      } as unknown as Result
      if (!event.decided) game.checkMod(player, event.result, 'judge', player)
      if (event.result.bool) player.popup('洗具')
      else if (event.result.bool === false) player.popup('杯具')
      if (event.clearArena !== false) game.broadcastAll(() => ui.clear())
      game.log(player, '的判定结果为', card)
      endJudgement(event)
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
  interface GameEvent extends Of<typeof eventMethods> {
    /** The card that decides the judgement instead of the top card of the pile. */
    decided?: Card
    judge: (card: CardLike) => number
    /** The name of the trick or skill that is judged. */
    judgestr?: string
    /** False: the thrown cards stay on the table. */
    clearArena?: boolean
    /** The copy of the judged card that lies on the table. */
    node?: any
    videoId?: number
  }
}
