export const shen_guanyu: Character = {
  entry: ['male', 'shen', 6, ['wuhun', 'wushen'], ['shu']],
  intro:
    '关羽败走麦城遇害后，相传其魂不散，吕蒙、曹操皆受惊扰。后世历代帝王屡加封号，由侯而公，由公而王，由王而帝，尊为“关圣帝君”，与文圣孔子并祀，民间奉为护国佑民的武神。',
  skills: {
    wuhun: {
      alter: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: ({ source }) => source && get.is.altered('wuhun'),
      init: () => {
        for (const seat of game.players) seat.storage.wuhun_mark = 0
      },
      content: [({ trigger: { source, num } }) => source.changeMarks('wuhun_mark', num)],
      global: 'wuhun_mark',
      group: ['wuhun2', 'wuhun5'],
      subSkill: { mark: { marktext: '魇', intro: { content: 'mark', fixed: true } } },
      /** Tells the AI that the owner's death may also kill the attacker. */
      $getRevengeEffect: (player: Player, target: Player): number[] =>
        player.hp > 2 && get.attitude(player, target) <= 0 ? [0, 2] : [1, 0, 0, -player.hp],
    },
    wuhun2: {
      trigger: { player: 'dieBegin' },
      forced: true,
      popup: false,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.storage.wuhun_mark > 0),
      content: [
        ({ player }) => {
          const isMostMarked = (_card: unknown, player: Player, target: Player): boolean => {
            const countMarks = (seat: Player): number => (seat === player ? 0 : (seat.storage.wuhun_mark ?? 0))
            return countMarks(target) > 0 && !game.hasPlayer((seat) => countMarks(seat) > countMarks(target))
          }
          player
            .chooseTarget(get.prompt('wuhun'), true, isMostMarked)
            .set('ai', (target: Player) => -get.attitude(_status.event.player, target))
        },
        ({ player, result }) => {
          const [target] = result.targets
          player.line(target, 'fire')
          target.addSkill('wuhun3')
        },
      ],
      ai: {
        threaten: 0.5,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -5]
            if (game.hasPlayer((seat) => seat !== target && get.attitude(seat, target) >= 0))
              return lib.skill.wuhun.$getRevengeEffect(player, target)
          },
        },
      },
    },
    /** The dying owner gives this skill to the chosen seat. */
    wuhun3: {
      audio: 3,
      trigger: { global: 'dieAfter' },
      forced: true,
      content: [
        ({ player }) => player.judge((card) => (['tao', 'taoyuan'].includes(card.name) ? 2 : -2)),
        ({ player, result }) => {
          if (result.judge < 0) player.die()
          player.removeSkill('wuhun3')
        },
      ],
    },
    wuhun5: {
      trigger: { player: 'dieBegin' },
      forced: true,
      popup: false,
      filter: ({ source }) => source && !get.is.altered('wuhun'),
      content: [({ trigger }) => trigger.source.addSkill('wuhun6')],
      ai: {
        threaten: (_player, target) => {
          if (target.hp === 1) return 0.5
        },
        effect: {
          target: (card, player, target) => {
            if (target.hp > 1 || !get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -5]
            if (target.hasFriend()) return lib.skill.wuhun.$getRevengeEffect(player, target)
          },
        },
      },
    },
    /** The dying owner gives this skill to the killer. */
    wuhun6: {
      audio: 3,
      trigger: { global: 'dieAfter' },
      forced: true,
      content: [
        ({ player }) => {
          if (Number.isFinite(player.hp)) player.loseHp(player.hp)
          player.removeSkill('wuhun6')
        },
      ],
    },
    wushen: {
      audio: 2,
      enable: ['chooseToUse', 'chooseToRespond'],
      filterCard: { suit: 'heart' },
      viewAs: { name: 'sha' },
      check: () => 1,
      /** Hearts can only be used as attacks. */
      $restrictHearts: (card: CardLike): false | void => {
        if (_status.event.skill !== 'wushen' && get.suit(card) === 'heart' && card.name !== 'sha') return false
      },
      mod: {
        cardEnabled: (card) => lib.skill.wushen.$restrictHearts(card),
        cardRespondable: (card) => lib.skill.wushen.$restrictHearts(card),
        cardSavable: (card) => lib.skill.wushen.$restrictHearts(card),
        targetInRange: (card) => {
          if (_status.event.skill === 'wushen' || get.suit(card) === 'heart') return true
        },
      },
      ai: {
        order: 4,
        useful: -1,
        value: -1,
        respondSha: true,
        effect: {
          target: (card, _player, _target, current) => {
            if (current < 0 && get.tag(card, 'respondSha')) return 0.6
          },
        },
      },
    },
  },
  texts: {
    shen_guanyu: '神关羽',
    wuhun: '武魂',
    wuhun_info: '锁定技，当你死亡时，杀死你的角色失去所有体力。',
    wuhun_info_alter:
      '锁定技，当你受到1点伤害后，伤害来源获得一枚“梦魇”标记；当你死亡时，你令“梦魇”标记最多的一名其他角色进行判定，若结果不为【桃】或【桃园结义】，该角色死亡。',
    wuhun2: '武魂',
    wuhun3: '武魂',
    wushen: '武神',
    wushen_info: '锁定技，你的红桃牌只能当【杀】使用或打出；你使用红桃【杀】无距离限制。',
  },
}
