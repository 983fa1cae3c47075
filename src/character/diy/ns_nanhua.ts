/** `ns_nanhua_left` and `ns_nanhua_right` only provide the portraits and names of 南华's followers. */
export const ns_nanhua_left: Character = { entry: ['male', 'qun', 2, [], ['unseen']], texts: { ns_nanhua_left: '幻身·左' } }
export const ns_nanhua_right: Character = { entry: ['female', 'qun', 2, [], ['unseen']], texts: { ns_nanhua_right: '幻身·右' } }

const unannounced = { forced: true, popup: false } satisfies Skill
const afterOwnTurn = { ...unannounced, trigger: { player: ['phaseAfter', 'phaseCancelled'] }, priority: -40 } satisfies Skill

export const ns_nanhua: Character = {
  entry: ['male', 'qun', 3, ['nshuanxian', 'nstaiping', 'nsshoudao']],
  title: '#g玩家设计·南华老仙',
  skills: {
    // `storage.nshuanxian_left` and `storage.nshuanxian_right` are the ids of the living followers.
    nshuanxian: {
      unique: true,
      nosub: true,
      trigger: { global: 'gameStart', player: 'enterGame' },
      forced: true,
      filter: (_event, player) => !player.storage.nshuanxian_right,
      $summonFollower: (player: Player, follower: Follower, switchSkill: string): string =>
        player.addSubPlayer({
          ...follower,
          skills: [switchSkill, 'nshuanxian_draw', 'nshuanxian_swap'],
          hp: 2,
          maxHp: 2,
          hs: get.cards(2),
          skill: 'nshuanxian',
          intro2: '当前回合结束后切换回本体',
        }),
      /** Switches to the follower with this id. Without an id, switches back to the main character. */
      $switchForm: (player: Player, id?: string): void => {
        if (!id) player.exitSubPlayer()
        else if (player.hasSkill('subplayer')) player.toggleSubPlayer(id)
        else player.callSubPlayer(id)
      },
      content: [
        ({ player }) => {
          const right: Follower = {
            name: 'ns_nanhua_right',
            intro: '你的本体回合结束后，切换至此随从并进行一个额外的回合；若你的上家与下家不同，在你的下家的准备阶段，切换至此随从',
            onremove: ({ storage }) => void delete storage.nshuanxian_right,
          }
          player.storage.nshuanxian_right = lib.skill.nshuanxian.$summonFollower(player, right, 'nshuanxian_left')
        },
      ],
      group: ['nshuanxian_left', 'nshuanxian_right', 'nshuanxian_damage', 'nshuanxian_swap', 'nshuanxian_draw'],
      subSkill: {
        damage: {
          trigger: { player: 'damageEnd' },
          forced: true,
          filter: (_event, player) => !player.storage.nshuanxian_damage,
          content: [
            ({ player, trigger }) => {
              const left: Follower = {
                name: 'ns_nanhua_left',
                intro: '你的本体回合开始前，切换至此随从并进行一个额外的回合；若你的上家与下家不同，在你的上家的准备阶段，切换至此随从',
                onremove: ({ storage }) => void delete storage.nshuanxian_left,
              }
              player.storage.nshuanxian_damage = trigger.$summoned = true
              player.storage.nshuanxian_left = lib.skill.nshuanxian.$summonFollower(player, left, 'nshuanxian_middle')
            },
          ],
        },
        left: {
          ...unannounced,
          trigger: { player: 'phaseBefore' },
          priority: 40,
          filter: ({ skill }) => skill !== 'nshuanxian_middle' && skill !== 'nshuanxian_right',
          content: [({ player }) => lib.skill.nshuanxian.$switchForm(player, player.storage.nshuanxian_left)],
        },
        middle: {
          ...afterOwnTurn,
          filter: (_event, player) => !player.hasSkill('nshuanxian_chosen'),
          content: [
            ({ player }) => {
              player.exitSubPlayer()
              player.insertPhase(undefined, true)
            },
          ],
        },
        right: {
          ...afterOwnTurn,
          filter: (_event, player) =>
            !player.hasSkill('nshuanxian_chosen') && player.getSubPlayers().includes(player.storage.nshuanxian_right),
          content: [
            ({ player }) => {
              player.callSubPlayer(player.storage.nshuanxian_right)
              player.insertPhase(undefined, true)
              player.addTempSkill('nshuanxian_chosen', ['phaseBegin', 'phaseCancelled'])
            },
          ],
        },
        end: {
          ...afterOwnTurn,
          filter: (_event, player) => !player.hasSkill('nshuanxian_chosen'),
          content: [({ player }) => player.exitSubPlayer()],
        },
        swap: {
          ...unannounced,
          trigger: { global: 'phaseBegin' },
          priority: 20,
          filter: (event, player) => event.player !== player,
          content: [
            ({ player, trigger: { player: current } }) => {
              const [previous, next] = [player.getPrevious(), player.getNext()]
              if (previous === next || (current !== previous && current !== next)) return player.exitSubPlayer()
              const id = player.storage[current === previous ? 'nshuanxian_left' : 'nshuanxian_right']
              if (id) lib.skill.nshuanxian.$switchForm(player, id)
            },
          ],
        },
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          silent: true,
          filter: ({ num }) => num > 0,
          content: [({ trigger }) => void trigger.num--],
        },
        chosen: {},
      },
      ai: {
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage') || !target.hasFriend() || target.hp <= 2 || target.storage.nshuanxian_damage) return
            return get.attitude(player, target) < 0 || get.tag(card, 'multineg') ? [0, 1] : [1, 1]
          },
        },
      },
    },
    nstaiping: {
      trigger: { player: 'damageEnd' },
      direct: true,
      priority: -0.1,
      filter: ({ $summoned }, player) => !$summoned && player.getSubPlayers('nshuanxian').length > 0,
      content: [
        ({ event, player, trigger }) => {
          event.num ??= trigger.num
          const followers: Required<Follower>[] = ['left', 'right'].flatMap(
            (side) => player.storage[player.storage['nshuanxian_' + side]] ?? [],
          )
          if (event.num-- <= 0 || !followers.length) return event.finish()
          const options = followers.flatMap((follower) => {
            const name = get.translation(follower.name)
            const heal = { follower, field: 'hp', text: `令${name}回复一点体力` }
            const grow = { follower, field: 'maxHp', text: `令${name}增加一点体力上限` }
            return follower.hp < follower.maxHp ? [heal, grow] : [grow]
          })
          // The AI prefers healing, and prefers the weaker follower.
          const need = options.map(({ follower, field }) => (field === 'hp' ? 100 - follower.hp : -follower.maxHp) + Math.random() / 2)
          event.$options = options
          player
            .chooseControlList(
              get.prompt('nstaiping'),
              options.map(({ text }) => text),
            )
            .set('choice', need.indexOf(Math.max(...need)))
        },
        ({ event, player, result }) => {
          const option = event.$options[result.index]
          if (option) {
            player.logSkill('nstaiping')
            option.follower[option.field]++
            game.log(player, option.text.replace('一', '了一'))
          }
          event.goto(0)
        },
      ],
      ai: { maixie: true, maixie_hp: true },
    },
    nsshoudao: {
      group: ['nsshoudao_gain', 'nsshoudao_die'],
      derivation: ['releiji', 'guidao'],
      subSkill: {
        gain: {
          trigger: { player: 'subPlayerDie' },
          forced: true,
          filter: (_event, { storage }) => storage.nshuanxian_damage && !storage.nshuanxian_left && !storage.nshuanxian_right,
          content: [({ player }) => player.addSkill(['releiji', 'guidao'])],
        },
        die: {
          trigger: { player: 'dieBegin' },
          direct: true,
          filter: (_event, player) => game.countPlayer() > 2 && player.getSubPlayers('nshuanxian').length > 0,
          content: [
            ({ event, player, trigger: { source } }) => {
              event.$both = player.getSubPlayers('nshuanxian').length > 1
              player.askTarget({
                skill: 'nsshoudao',
                prompt2: `令一名其他角色获得技能【雷击】${event.$both ? '和' : '或'}【鬼道】${source ? `（${get.translation(source)}除外）` : ''}`,
                among: game.filterPlayer((seat) => seat !== player && seat !== source),
                ai: (target, player) => (target.hasSkill('releiji') ? 0 : get.attitude(player, target)),
              })
            },
            ({ event, player, target }) => {
              if (!event.$both) player.chooseControl('releiji', 'guidao').set('prompt', `令${get.translation(target)}获得一项技能`)
            },
            ({ event, target, result }) => {
              for (const skill of event.$both ? ['releiji', 'guidao'] : [result.control]) target.addSkillLog(skill)
            },
          ],
        },
      },
    },
  },
  texts: {
    ns_nanhua: '南华',
    nshuanxian: '幻仙',
    nshuanxian_info:
      '锁定技，游戏开始时，你获得随从“幻身·右”；你首次受到伤害后，获得随从“幻身·左”（各2点体力、两张手牌）。左、本体、右依次各进行一个回合，摸牌阶段均少摸一张牌；上家的回合由左、下家的回合由右代替本体。',
    nstaiping: '太平',
    nstaiping_info: '当你受到1点伤害后（首次受到的伤害除外），你可以令一个幻身回复1点体力或加1点体力上限。',
    nsshoudao: '授道',
    nsshoudao_info:
      '当左右幻身都死亡后，你获得【雷击】和【鬼道】。当你死亡时，若你还有幻身，你可以令杀死你的角色以外的一名其他角色获得其中一项技能；若两个幻身都在，改为两项。',
  },
}
