/** The character cards of 左慈. */
interface Disguises {
  /** The characters that 左慈 can still draw. */
  list: string[]
  /** The characters that 左慈 has drawn, with the skills that each offers. */
  owned: Record<string, string[]>
  /** The characters that all players have seen. */
  shown: string[]
  player: Player
}

declare global {
  interface Skill {
    /** Draws character cards for 左慈. */
    get?(player: Player, count?: number): void
  }
}

export const zuoci: Character = {
  entry: ['male', 'qun', 3, ['huashen', 'xinsheng']],
  filter: (mode) => mode !== 'guozhan',
  pairs: ['yuji'],
  intro:
    '字元放，庐江人，通晓道术。曹操宴上，他以铜盘盛水钓出松江鲈鱼，又掷杯戏弄百官。曹操恼怒欲杀之，左慈退入壁中，追捕时满市之人皆化作他的形貌，又隐入羊群，终不可得。',
  skills: {
    huashen: {
      unique: true,
      forbid: ['guozhan'],
      group: ['huashen1', 'huashen2'],
      init: (player) => void (player.storage.huashen = { list: [], owned: {}, shown: [], player }),
      get: (player, count = 1) => {
        const { list, owned } = player.storage.huashen
        const drawn: string[] = list.randomRemove(count)
        for (const id of drawn) {
          owned[id] = lib.character[id][3].filter((skill) => lib.skill.huashen.$isLent(skill))
          game.log(player, '获得了一个化身')
        }
        if (!player.isUnderControl(true)) return
        const faces = drawn.map((id) => {
          const name = 'huashen_card_' + id
          lib.card[name] = { fullimage: true, image: 'character:' + id }
          lib.translate[name] = lib.translate[id]
          return ui.create.card().init([null, null, name])
        })
        player.$draw(faces, false)
      },
      $isLent: (skill: string): boolean => {
        const info = lib.skill[skill]
        return !!info && (!info.unique || !!info.gainable)
      },
      mark: true,
      intro: {
        // Other players see only the revealed characters.
        mark: (dialog, stored, player) => {
          // Replays do not record the character cards.
          const { owned, shown }: Pick<Disguises, 'owned' | 'shown'> = stored ?? { owned: {}, shown: [] }
          dialog.addSmall([Object.keys(owned), 'character'])
          for (const button of dialog.buttons) {
            if (shown.includes(button.link) || player.isUnderControl(true)) continue
            const { group, hp, intro, name } = button.node
            for (const part of [group, hp, intro]) part.remove()
            name.innerHTML = '未<br>知'
            name.dataset.nature = ''
            button.style.background = ''
            button.classList.add('menubg')
            Object.assign(button, { _nointro: true })
          }
          const skill = lib.skill.huashen2.$getBorrowedSkill(player)
          if (skill) return `<div class="skill">【${get.translation(skill)}】</div><div>${get.skillInfoTranslation(skill)}</div>`
        },
      },
    },
    huashen1: {
      trigger: { global: 'gameStart', player: 'enterGame' },
      forced: true,
      popup: false,
      priority: 10,
      filter: (_event, player) => !player.storage.huasheninited,
      content: [
        ({ event, player }) => {
          const inPlay = game.players.flatMap(({ name, name1, name2 }) => [name, name1, name2])
          player.storage.huashen.list = Object.keys(lib.character).filter(
            (id) =>
              !inPlay.includes(id) &&
              !lib.filter.characterDisabled2(id) &&
              lib.character[id][3].some((skill) => lib.skill.huashen.$isLent(skill)),
          )
          lib.skill.huashen.get!(player, 2)
          player.storage.huasheninited = true
          event.trigger('huashenStart')
        },
      ],
    },
    huashen2: {
      audio: 2,
      trigger: { player: ['phaseBeginStart', 'phaseEnd', 'huashenStart'] },
      forced: true,
      popup: false,
      priority: 50,
      filter: (_event, _player, name) => name !== 'phaseBeginStart' || game.phaseNumber > 1,
      content: [
        ({ event }) => event.trigger('playercontrol'),
        ({ event, player }) => {
          if (!Object.keys(player.storage.huashen.owned).length) event.finish()
          else if (event.isMine()) lib.skill.huashen2.$showChoice(event)
          else event.$choice = lib.skill.huashen2.$chooseForAi(event)
        },
        ({ event, player }) => {
          const isChosen = !!event.controlbars
          event.choosing = _status.imchoosing = false
          event.dialog?.close()
          event.controlbars?.[0].close()
          if (!event.$choice) return
          const [character, skill]: [string, string] = event.$choice
          player.storage.huashen.shown.add(character)
          lib.skill.huashen2.$showPortrait(event, character)
          if (skill === lib.skill.huashen2.$getBorrowedSkill(player)) return
          player.addAdditionalSkill('huashen', skill)
          player.logSkill('huashen2')
          player.flashAvatar('huashen', character)
          game.log(player, '获得技能', `【${get.translation(skill)}】`)
          player.popup(skill)
          if (!isChosen) return
          const [sex, group] = lib.character[character]
          Object.assign(player, { sex, group })
        },
      ],
      $getBorrowedSkill: (player: Player): string | undefined => [player.additionalSkills.huashen ?? []].flat()[0],

      /** Lets the local player choose a character, then one of its skills. At the start of the game, this cannot be cancelled. */
      $showChoice: (event: GameEvent): void => {
        const { owned }: Disguises = event.player.storage.huashen
        const isFirst = event.triggername === 'huashenStart'
        const dialog: Dialog = (event.dialog = ui.create.dialog('选择获得一项技能', [Object.keys(owned), 'character']))
        const bar = ui.create.control([])
        bar.style.transition = 'opacity 0.5s'
        event.controlbars = [bar]
        let selected: Button | undefined
        const chooseSkill = (skill: string): void => {
          if (selected && skill !== 'cancel2') event.$choice = [selected.link, skill]
          game.resume()
        }
        const selectCharacter = (button?: Button): void => {
          selected = button
          for (const other of dialog.buttons) other.classList.toggle('selected', other === button)
          bar.replace(...(button ? owned[button.link] : isFirst ? [] : ['cancel2']), chooseSkill)
          bar.classList.toggle('hidden', isFirst && !button)
        }
        for (const button of dialog.buttons) button.classList.add('selectable', 'pointerdiv')
        selectCharacter()
        event.custom.replace.button = (button: Button) => selectCharacter(button === selected ? undefined : button)
        event.custom.replace.window = () => selectCharacter()
        event.switchToAuto = () => {
          const { link } = selected ?? dialog.buttons[0]
          event.$choice = [link, owned[link].randomGet()]
        }
        game.countChoose()
        event.choosing = true
        game.pause()
      },

      /** Returns the strongest skill for the AI, except the current one. The ranking depends on whose turn it is. */
      $chooseForAi: ({ player, triggername }: GameEvent): [character: string, skill: string] | undefined => {
        const { owned }: Disguises = player.storage.huashen
        const lenders = new Map(Object.entries(owned).flatMap(([id, skills]) => skills.map((skill) => [skill, id] as const)))
        lenders.delete(lib.skill.huashen2.$getBorrowedSkill(player)!)
        const kind = triggername === 'phaseBeginStart' ? 'in' : 'out'
        const best = get.max([...lenders.keys()].randomSort(), (skill: string) => get.skillRank(skill, kind), 'item')
        return best && [lenders.get(best)!, best]
      },

      /** Shows the portrait of the chosen character in the mark of 化身, on this page only. */
      $showPortrait: ({ triggername, player }: GameEvent, id: string): void => {
        const mark = player.marks.huashen
        if (!mark) return
        const changePortrait = (): void => {
          mark.querySelector('.background')?.remove()
          mark.setBackground(id, 'character')
        }
        if (triggername !== 'huashenStart') return changePortrait()
        mark.style.transition = 'all 0.3s'
        mark.hide()
        setTimeout(() => {
          mark.style.transition = 'none'
          changePortrait()
          setTimeout(() => {
            mark.style.transition = ''
            mark.show()
          }, 50)
        }, 500)
      },
    },
    xinsheng: {
      audio: 2,
      unique: true,
      forbid: ['guozhan'],
      trigger: { player: 'damageEnd' },
      frequent: true,
      filter: (_event, player) => player.storage.huashen?.list.length > 0,
      content: [({ player, trigger }) => lib.skill.huashen.get!(player, trigger.num)],
      ai: { maixie_hp: true },
    },
  },
  texts: {
    zuoci: '左慈',
    huashen: '化身',
    huashen_info:
      '游戏开始时，你随机获得两张未登场的武将牌，称为“化身”，然后声明其中一张“化身”的一项技能，你拥有该技能，且性别和势力视为与该“化身”相同；你的每个回合开始和结束时，你可以重新声明。',
    huashen1: '化身',
    huashen2: '化身',
    xinsheng: '新生',
    xinsheng_info: '当你受到1点伤害后，你可以随机获得一张“化身”。',
  },
}
