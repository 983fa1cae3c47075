/** Choices of a card or skill to use. The play phase repeats this choice until the player ends it. */
import { cachePerSkills } from '../ai/cache.ts'
import { define } from '../../base/define.ts'
import { readArguments } from '../../base/arguments.ts'
import { AI_ANSWER, startChoice, createChoice, excludeAndRetry, completeChoice, switchToAskedSeat } from './ask.ts'
import { defineBackupSkill } from './backup.ts'
import { cancelChoice } from './countdown.ts'
import { GRID_REACH } from './offer.ts'
import { closeDialog, describeCount, openPrompt } from './prompt.ts'

declare global {
  interface GameEvent {
    /** The text of the dialog for the selected skill. */
    openskilldialog?: string
    /** The skill whose `chooseButton` is being answered. */
    buttoned?: string
    _sendskill?: Result['_sendskill']
    /** The AI has found a valid selection, so `_aiexclude` can be cleared. */
    _aiexcludeclear?: boolean
    /** The selected card is only returned, not used. */
    nouse?: boolean
    aidelay?: boolean
  }
  interface Seat {
    /** The seat's turn has begun, and the phone has not vibrated yet. */
    _noVibrate?: boolean
  }
}

/**
 * Adds a control with which the local player ends the play phase. It replaces the cancel button, which would be too easy to press by
 * accident.
 */
const addEndControl = (event: GameEvent): void => {
  const isMine = event.isMine()
  if (isMine) event.endButton = ui.create.control('结束回合', 'stayleft', () => cancelChoice(event))
  event.fakeforce = isMine && !event.skill
}

/** Whether the local player does not want to be asked about nullifying this card. */
const isNullificationDeclined = (event: GameEvent): boolean => {
  if (event.type !== 'wuxie') return false
  const { num, targets } = event.getTrigger() ?? {}
  if (ui.tempnowuxie && targets && num === targets.length - 1) ui.tempnowuxie.close()
  return lib.filter.wuxieSwap(event)
}

/** On a grid board: whether the only possible target is too far away, so that the player could only decline. */
const isOutOfReach = ({ player, $onlyTarget: target, forced, chessForceAll }: GameEvent): boolean =>
  !!game.chess && target && !forced && !chessForceAll && get.distance(player, target, 'pure') > GRID_REACH

const vibrateAtTurnStart = (player: Player): void => {
  if (!lib.config.enable_vibrate || !player._noVibrate) return
  player._noVibrate = undefined
  game.vibrate()
}

const getQuestion = (event: GameEvent): string => {
  const { prompt, filterCard, selectCard } = event
  if (typeof prompt === 'function') return prompt(event)
  if (prompt) return prompt
  const cardFilter = filterCard._filter_args?.[0]
  if (!cardFilter) return '请选择要使用的牌'
  return `请使用${get.cnNumber(get.select(selectCard)[0])}张${cardFilter.name ? get.translation(cardFilter.name) : '牌'}`
}

/** Changes the question when a card is selected, so that it asks for the targets. */
const askForTargets = (event: GameEvent): void => {
  const question = getQuestion(event)
  event.custom.add.target = () => {
    if (event.skill || !event.dialog?.setCaption) return
    const { cards, targets } = ui.selected
    const range = get.select(event.selectTarget)
    if (!cards.length || range[1] <= 0) return event.dialog.setCaption(question)
    const label = [get.info(cards[0]).targetprompt ?? []].flat()[targets.length]
    event.dialog.setCaption(`请选择${describeCount(range)}个目标${label ? `：${label}` : ''}`)
  }
}

const showQuestion = (event: GameEvent): void => {
  const { openskilldialog: skillText } = event
  event.openskilldialog = undefined
  if (event.prompt === false) return
  const question = getQuestion(event)
  if (!skillText) {
    if (event.type === 'phase') askForTargets(event)
    return openPrompt(event, question, true)
  }
  event.skillDialog = ui.create.dialog(skillText)
  event.dialog = question
}

/** Lets the AI select a card or skill, and then its targets. If there are no valid targets, the AI tries another card or skill. */
const answerForAi = (event: GameEvent): void => {
  if (game.check()) return ui.click.ok()
  const found = ai.basic.chooseCard(event.ai1)
  if (found && ai.basic.chooseTarget(event.ai2)) {
    ui.click.ok()
    event._aiexcludeclear = true
  } else if (!event.norestore && (found || event.skill)) excludeAndRetry(event)
  else ui.click.cancel()
}

const playerMethods = {
  /**
   * Lets this seat use a card or skill. Arguments: how many targets, a filter for the cards, a filter for the targets, whether the choice
   * is forced, and the question. Also accepts one object with all settings.
   */
  chooseToUse(this: Player, ...args: AnyOrder<HowMany | string | Player | TargetTest | CardFilter | ChoiceSettings>): GameEvent {
    const next = createChoice(this, 'chooseToUse', args)
    const setFilter = (test: any): Partial<GameEvent> => (next.filterCard ? { filterTarget: test } : { filterCard: test })
    if (args.length === 1 && get.is.object(args[0])) Object.assign(next, args[0])
    else
      readArguments(next, args, {
        number: (selectTarget) => ({ selectTarget }),
        range: (selectTarget) => ({ selectTarget }),
        flag: (forced) => ({ forced }),
        text: (prompt) => ({ prompt }),
        seat: (only) => ({
          filterTarget: (card: CardLike, player: Player, target: Player) =>
            target === only && lib.filter.targetEnabled(card, player, target),
          targetRequired: true,
          $onlyTarget: only,
        }),
        callback: setFilter,
        record: setFilter,
      })
    const { filterCard = lib.filter.filterCard, filterTarget = lib.filter.filterTarget } = next
    next.filterCard = get.filter(filterCard)
    next.filterTarget = get.filter(filterTarget, 2)
    next.selectCard ??= [1, 1]
    next.selectTarget ??= lib.filter.selectTarget as Select
    next.ai1 ??= get.order
    next.ai2 ??= get.effect
    return next
  },
}

const findSkillsWithChoiceHook = cachePerSkills((skills) => skills.filter((skill) => lib.skill[skill]?.onChooseToUse))

const steps: Record<string, Steps> = {
  chooseToUse: [
    ({ event, player }) => {
      if (isOutOfReach(event)) return void (event.result = { bool: false })
      switchToAskedSeat(event)
      for (const skill of findSkillsWithChoiceHook(player, true, false)) lib.skill[skill].onChooseToUse!(event)
      _status.noclearcountdown = true
      if (event.type === 'phase') addEndControl(event)
      // Decline if the player has turned off this question. For a controlled seat, `switchToAskedSeat()` has then not switched to the seat.
      if ((player.isUnderControl() && !_status.auto) || (event.isMine() && isNullificationDeclined(event))) event.result = { bool: false }
      else if (startChoice(event)) {
        vibrateAtTurnStart(player)
        showQuestion(event)
      }
    },
    ({ event }) => {
      const computed = event.result === AI_ANSWER
      // Keep the guest's answer, because the next steps read the selected buttons from it.
      if (event.remote && event.result?._sendskill) event.received = event.result
      completeChoice(event, answerForAi)
      if (computed && event.aidelay && event.result?.bool) game.delayx()
      // The next two steps only concern skills.
      if (computed && !event.result?.skill) event.goto(4)
    },
    ({ event, player }) => {
      const { result } = event
      const info = result?.skill ? lib.skill[result.skill] : undefined
      if (info?.chooseButton) {
        const { dialog, check, filter, select } = info.chooseButton
        closeDialog(event)
        event.dialog = undefined
        event.buttoned = result!.skill
        const offer = dialog!(event, player)
        // Without buttons, the skill cannot be used, and the seat chooses again.
        if (!offer) return void (event._result = { bool: false } as Result)
        const next = player.chooseButton(offer)
        next.set('ai', check ?? (() => 1))
        next.set('filterButton', filter ?? (() => true))
        next.set('selectButton', select ?? 1)
        const { received } = event
        next.received = received?._sendskill ? ({ bool: true, links: received._sendskill[1] } as Result) : received
      } else if (info?.precontent && !game.online) {
        const next = game.createEvent('pre_' + result!.skill)
        next.setContent(info.precontent)
        next.set('result', result)
        next.set('player', player)
      }
    },
    ({ event, player, result }) => {
      const skill = event.buttoned
      if (!skill) return
      event.buttoned = undefined
      const backup = skill + '_backup'
      if (result.bool && defineBackupSkill(backup, result.links, player)) {
        const { chooseButton } = lib.skill[skill]
        if (game.online) event._sendskill = [backup, result.links]
        event.backup(backup)
        event.openskilldialog = chooseButton!.prompt?.(result.links, player)
      } else {
        ui.control.animate('nozoom', 100)
        ;(event._aiexclude as unknown[]).add(skill)
      }
      event.goto(0)
    },
    ({ event, player }) => {
      const { result, skillDialog } = event
      if (event._aiexcludeclear) event._aiexclude.length = 0
      _status.noclearcountdown = undefined
      if (typeof skillDialog === 'object') skillDialog.close()
      if (result?.bool && !game.online && !event.nouse) player.useResult(result, event)
      else if (result && event._sendskill) result._sendskill = event._sendskill
      closeDialog(event)
      if (!_status.noclearcountdown) game.stopCountChoose()
      if (!result?.bool) event.finish()
    },
    ({ event, result }) => {
      if (event.result && result) event.result.result = result
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
