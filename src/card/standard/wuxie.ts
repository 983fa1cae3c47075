export const wuxie: CardFile = {
  kind: {
    type: 'trick',
    audio: true,
    fullskin: true,
    notarget: true,
    content: [
      ({ event, player }) => {
        event.result = 'wuxied'
        if (player.hasWuxie()) return
        // Closes the button for declining, because the player has no 无懈可击 left.
        const closeDeclineButton = (): void => {
          ui.tempnowuxie?.close()
          delete ui.tempnowuxie
        }
        if (player.isOnline()) player.send(closeDeclineButton)
        else if (player === game.me) closeDeclineButton()
      },
    ],
    ai: {
      basic: { useful: [6, 4], value: [6, 4] },
      result: { player: 1 },
      expose: 0.2,
    },
  },
  skills: {
    /** Before a trick takes effect, players can nullify it, then nullify the nullification, and so on. */
    _wuxie: {
      trigger: { player: ['useCardToBefore', 'phaseJudge'] },
      priority: 5,
      forced: true,
      popup: false,
      filter: ({ card, player, target, finished, cancelled }, _player, triggername) => {
        if (finished || (card as Card).storage?.nowuxie) return false
        const judging = triggername === 'phaseJudge'
        const { type, wuxieable } = lib.card[card.name]
        if (judging && cancelled) return false
        if (!judging && (!(wuxieable || (target && type === 'trick')) || player.hasSkillTag('playernowuxie', false, card))) return false
        const { $canNullify } = lib.skill._wuxie
        const about = { card, source: player, target: judging ? player : target, triggername }
        return game.hasPlayer((seat) => seat.hasWuxie() && $canNullify(about, seat))
      },
      content: [
        ({ event, player, trigger }) => {
          const { card, target, targets, multitarget } = trigger
          Object.assign(event, { card, source: player, state: true, _global_waiting: true })
          if (event.triggername === 'phaseJudge') event.target = event.sourcex = player
          else {
            event.target = target
            event.sourcex = target
            if (multitarget) event.targets = event.sourcex = targets
            else if (targets.length > 1) event.tempnowuxie = true
            else event.sourcex2 = player
          }
        },
        // Step 1: lists the seats that can nullify, starting with the user.
        ({ event, source }) => {
          const { $canNullify } = lib.skill._wuxie
          const getDistanceFromUser = (seat: Player): number => get.distance(source, seat, 'absolute')
          event.id = get.id()
          event.wuxieresult = undefined
          event.list = game
            .filterPlayer((seat) => seat.hasWuxie() && $canNullify(event, seat))
            .sort((a, b) => getDistanceFromUser(a) - getDistanceFromUser(b))
        },
        // Step 2: asks the next seat. In an online room, all human players are asked at the same time.
        ({ event }) => {
          const { $askSeat, $askOnlinePlayers } = lib.skill._wuxie
          const [next] = event.list
          event._result = {} as Result
          event.withol = false
          if (!next) event.goto(7)
          else if (_status.connectMode && (next === game.me || next.isOnline())) $askOnlinePlayers(event)
          else $askSeat((event.current = event.list.shift()), event)
        },
        ({ event, result }) => {
          if (!result.bool || event.wuxieresult) return
          event.wuxieresult = event.current
          event.wuxieresult2 = result
          if (event.withol) game.broadcast('cancel', event.id)
        },
        ({ event }) => {
          if (event.withol && !event.resultOL) {
            game.pause()
            return event.redo()
          }
          if (_status.connectMode) for (const seat of game.players) seat.hideTimer()
          event.resultOL = event.result = undefined
          const { current, wuxieresult: seat, wuxieresult2: answer } = event
          if (!seat) return event.goto(2)
          event._result = answer!
          // Repeats the choice on the host with the guest's answer, to check whether the answer is valid.
          if (seat !== current) Object.assign(lib.skill._wuxie.$askSeat(seat, event), { received: answer, _triggered: undefined })
        },
        ({ event, trigger, result }) => {
          if (!result.bool) return event.goto(1)
          event.$use = event.wuxieresult!.useResult(result)
          if (event.triggername !== 'phaseJudge') event.$use.respondTo = [trigger.player, trigger.card]
        },
        ({ event, result }) => {
          if ((result as unknown) === 'wuxied') {
            event.statecard ??= event.$use.card
            event.state = !event.state
          }
          event.goto(1)
        },
        // Step 7, after the last answer: cancels the trick if it is nullified.
        ({ event, target, trigger }) => {
          if (event.state) return
          if (event.triggername === 'phaseJudge') {
            trigger.untrigger()
            trigger.cancelled = true
            return
          }
          trigger.cancel()
          // 无懈可击·国 protects all seats of the target's kingdom.
          if (get.mode() !== 'guozhan' || !target || ['ye', 'unknown'].includes(target.identity)) return
          if (get.itemtype(event.statecard) === 'card' && (event.statecard as Card).hasTag('guo'))
            trigger.getParent().excluded!.addArray(game.filterPlayer((seat) => seat.identity === target.identity))
        },
      ],

      /** Returns whether skills allow this seat to nullify the trick. */
      $canNullify: ({ card, source, target, triggername }: GameEvent, seat: Player): boolean =>
        triggername === 'phaseJudge'
          ? game.checkMod<unknown>(card, source, seat, 'unchanged', 'wuxieJudgeEnabled', seat) !== false &&
            game.checkMod<unknown>(card, source, seat, 'unchanged', 'wuxieJudgeRespondable', source) !== false
          : game.checkMod<unknown>(card, source, target, seat, 'unchanged', 'wuxieEnabled', seat) !== false &&
            game.checkMod<unknown>(card, source, target, seat, 'unchanged', 'wuxieRespondable', source) !== false,

      /** Returns the data that an online player needs to decide whether to nullify. */
      $getChoiceData: ({ id, card, source, target, targets, state, tempnowuxie, triggername, _trigger }: GameEvent) => {
        const { id: use, postAi } = _trigger.getParent()
        return { id, card, source, target, targets, state: state ? 1 : -1, tempnowuxie, judging: triggername === 'phaseJudge', use, postAi }
      },

      /** Asks the seat whether to nullify the trick. */
      $askSeat: (seat: Player, event: GameEvent, about = lib.skill._wuxie.$getChoiceData(event)): GameEvent => {
        const { id, card, source, target, targets, state, judging, use } = about
        let prompt = get.translation(card)
        if (judging) prompt = `${get.translation(target)}的${get.translation(card, 'viewAs')}`
        else if (target) prompt += '对' + get.translation(targets ?? target)

        if (about.tempnowuxie && !ui.tempnowuxie && !_status.auto && (seat === game.me || seat.isUnderControl())) {
          const name = get.translation(card.name)
          const short = name.length < 4 ? name : get.translation(card.name, 'skill')
          ui.tempnowuxie = Object.assign(ui.create.control('不无懈' + short, ui.click.tempnowuxie, 'stayleft'), { _origin: use })
        }
        return seat.chooseToUse({
          prompt: `${prompt}将${state > 0 ? '生效' : '失效'}，是否无懈？`,
          filterCard: (card: CardLike, player: Player) => card.name === 'wuxie' && lib.filter.cardEnabled(card, player, 'forceEnable'),
          ai1: () => lib.skill._wuxie.$getNullifyValue(_status.event.player, _status.event.about),
          type: 'wuxie',
          nouse: true,
          _global_waiting: true,
          about,
          state,
          source: target,
          source2: targets,
          id,
          id2: use,
          respondTo: judging ? undefined : [source, card],
        })
      },

      /** Asks all players of an online room at the same time. The first player who nullifies the trick ends the choices of the others. */
      $askOnlinePlayers: (event: GameEvent): void => {
        const { id, list } = event
        const { $getChoiceData, $askSeat } = lib.skill._wuxie
        const onAnswer = (answer: any, seat: Player) => {
          if (!event.wuxieresult && answer.bool && answer.id === id) {
            event.wuxieresult = seat
            event.wuxieresult2 = answer
            game.broadcastAll('cancel', id)
          }
          return (answers: GameEvent['resultOL']) => {
            event.resultOL = answers
            // The game must not resume while the local player is still choosing.
            if (_status.event === event) game.resume()
          }
        }
        const guests: Player[] = list.filter((seat: Player) => seat.isOnline())
        for (const guest of guests) {
          guest.wait(onAnswer)
          guest.send(
            (seat: Player, about: any, skills: SkillState) => {
              seat.applySkills(skills)
              _status.event._resultid = about.id
              lib.skill._wuxie.$askSeat(seat, undefined, about)
              game.resume()
            },
            guest,
            $getChoiceData(event),
            get.skillState(guest),
          )
        }
        event.withol = guests.length > 0
        event.current = list.includes(game.me) ? game.me : undefined
        event.list = list.filter((seat: Player) => seat !== game.me && !guests.includes(seat))
        if (event.current) $askSeat(event.current, event)
        for (const seat of game.players) seat.showTimer()
      },

      /** The AI's value of nullifying the trick, or of nullifying the last 无懈可击. */
      $getNullifyValue: (viewer: Player, { card, source, target, targets, state, judging, postAi }: any): number => {
        const name = (judging && card.viewAs) || card.name
        if (postAi && source.isUnknown(viewer)) return 0
        const wish = lib.card[name].ai?.wuxie?.(target, card, source, viewer, state)
        if (typeof wish === 'number') return wish
        if (targets) return -state * targets.reduce((sum: number, each: Player) => sum + get.effect(each, card, source, viewer), 0)
        const attitude = get.attitude(viewer, target)
        if (Math.abs(attitude) < 3) return 0
        if (!judging) return -state * get.effect(target, card, source, viewer)
        // Seats that can arrange the judgement card need no help.
        if (target.hasSkillTag('guanxing') && !(viewer === target && target.hasSkill('guanxing_fail'))) return 0
        // The AI nullifies tricks like 闪电 only for itself.
        if (viewer !== target && name !== 'lebu' && name !== 'bingliang') return 0
        return get.effect(target, { name }, target, target) >= 0 ? 0 : state * attitude
      },
    },
  },
  texts: {
    wuxie: '无懈可击',
    wuxie_bg: '懈',
    wuxie_info: '抵消一张锦囊牌对一名角色产生的效果，或抵消另一张【无懈可击】产生的效果。',
  },
}

declare global {
  interface GameEvent {
    /** The seat that is being asked whether to nullify a trick. */
    current?: Player
    /** The seat that has decided to nullify the trick. */
    wuxieresult?: Player
    /** The choice of the seat in `wuxieresult`. */
    wuxieresult2?: Result
    /** Whether online players are being asked to nullify. */
    withol?: boolean
    /** The first nullification that took effect. */
    statecard?: CardLike
    /** Whether to show a button that skips the question for the remaining targets. */
    tempnowuxie?: boolean
    /** The data that the AI needs to decide whether to nullify. */
    about?: any
  }
}
