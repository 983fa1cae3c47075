export const lingju: Character = {
  entry: ['female', 'qun', 3, ['jieyuan', 'fenxin']],
  pairs: ['diaochan', 'lvbu'],
  intro: '传说中吕布与貂蝉的女儿，被汉献帝收入宫中训练为死士，又被派往曹操身边伺机行刺。身世飘零，在使命与情义之间挣扎。',
  skills: {
    jieyuan: {
      group: ['jieyuan_more', 'jieyuan_less'],
      /** Returns whether the seat has a card of this colour to discard. */
      $canPay: (player: Player, color: string): boolean =>
        player.countCards('h', player.hasSkill('fenxin_nei') ? undefined : { color }) > 0,
      /** Asks the player to discard a card of this colour. The AI only discards cards of a value below `limit`. */
      $askToDiscard: (player: Player, color: string, effect: string, limit: number, hurt?: Player): void => {
        const isAny = player.hasSkill('fenxin_nei')
        player
          .chooseToDiscard(get.prompt('jieyuan', hurt), isAny ? lib.filter.all : { color })
          .set('prompt2', `弃置一张${isAny ? '' : color === 'black' ? '黑色' : '红色'}手牌令${effect}`)
          .set('logSkill', [_status.event.name, hurt])
          .set('$limit', limit)
          .set('ai', (card) => _status.event.$limit && _status.event.$limit - get.value(card))
          .orEnd()
      },
      subSkill: {
        more: {
          audio: true,
          trigger: { source: 'damageBegin' },
          direct: true,
          filter: ({ player: hurt }, player) =>
            hurt !== player && (hurt.hp >= player.hp || player.hasSkill('fenxin_fan')) && lib.skill.jieyuan.$canPay(player, 'black'),
          content: [
            ({ player, trigger: { player: hurt } }) =>
              lib.skill.jieyuan.$askToDiscard(player, 'black', '伤害+1', get.attitude(player, hurt) < 0 ? 8 : 0, hurt),
            ({ trigger }) => void trigger.num++,
          ],
        },
        less: {
          audio: true,
          trigger: { player: 'damageBegin' },
          direct: true,
          filter: ({ source }, player) =>
            source &&
            source !== player &&
            (source.hp >= player.hp || player.hasSkill('fenxin_zhong')) &&
            lib.skill.jieyuan.$canPay(player, 'red'),
          content: [
            ({ player, trigger }) =>
              lib.skill.jieyuan.$askToDiscard(player, 'red', '伤害-1', player.hp === 1 || trigger.num > 1 ? 9 : player.hp === 2 ? 8 : 7),
            ({ trigger }) => void trigger.num--,
          ],
        },
      },
      changedInfo: (player) => {
        const [hurt, hurting] = ['fan', 'zhong'].map((role) => (player.hasSkill('fenxin_' + role) ? '' : '体力值不小于你的'))
        const [black, red] = player.hasSkill('fenxin_nei') ? ['', ''] : ['黑色', '红色']
        return `当你对${hurt}其他角色造成伤害时，你可以弃置一张${black}手牌，令此伤害+1；当你受到${hurting}其他角色造成的伤害时，你可以弃置一张${red}手牌，令此伤害-1。`
      },
      ai: { expose: 0.2, threaten: 1.5 },
    },
    fenxin: {
      mode: ['identity'],
      trigger: { global: 'dieAfter' },
      forced: true,
      filter: ({ player: { identity } }, player) => ['fan', 'zhong', 'nei'].includes(identity) && !player.hasSkill('fenxin_' + identity),
      content: [
        ({ player, trigger }) => {
          player.addSkill('fenxin_' + trigger.player.identity)
          player.markSkill('fenxin')
        },
      ],
      subSkill: { fan: {}, zhong: {}, nei: {} },
      intro: {
        content: (_stored: unknown, player: Player) => {
          const lines = {
            fenxin_zhong: '你发动“竭缘”减少伤害无体力值限制',
            fenxin_fan: '你发动“竭缘”增加伤害无体力值限制',
            fenxin_nei: '将“竭缘”中的黑色手牌和红色手牌改为一张牌',
          }
          return Object.entries(lines)
            .flatMap(([flag, line]) => (player.hasSkill(flag) ? line : []))
            .join('<br>')
        },
      },
      ai: { combo: 'jieyuan' },
    },
    // The skill 焚心 of 旧灵雎, who is defined in the pack `old`.
    fenxin_old: {
      audio: 2,
      mode: ['identity'],
      limited: true,
      skillAnimation: 'epic',
      trigger: { source: 'dieBegin' },
      filter: ({ player: dead }, player) =>
        !player.storage.fenxin_old &&
        dead !== player &&
        ![dead, player].some(({ identity }) => identity === 'zhu' || identity === 'mingzhong'),
      prompt: (event) => `焚心：是否与${get.translation(event.player)}交换身份？`,
      check: ({ player: dead }, player) => {
        const luck = _status.event.getRand()
        if (dead.identity === player.identity) return luck < 0.5
        const balance = get.situation!()
        if (!balance) return luck < (player.identity === 'nei' ? 0.7 : 0.6)
        const [winning, losing] = balance > 0 ? ['zhong', 'fan'] : ['fan', 'zhong']
        return player.identity === 'nei' ? dead.identity === winning : player.identity === losing
      },
      content: [
        ({ player, trigger: { player: dead } }) => {
          const { identity: role, identityShown: isOpen } = dead
          const showRole = (seat: Player, role: string): void => void seat.setIdentity((seat.identity = role))
          game.broadcastAll((seat: Player, role: string) => (seat.identity = role), dead, player.identity)
          player.identity = role
          // Only the new owner sees a hidden role.
          if (isOpen) game.broadcastAll(showRole, player, role)
          else if (player === game.me) showRole(player, role)
          else if (player.isOnline2()) player.send(showRole, player, role)
          if (isOpen || player === game.me) game.addVideo('setIdentity', player, role)
          player.line(dead, 'green')
          player.awakenSkill('fenxin_old')
        },
      ],
    },
  },
  texts: {
    lingju: '灵雎',
    jieyuan: '竭缘',
    jieyuan_info:
      '当你对体力值不小于你的其他角色造成伤害时，你可以弃置一张黑色手牌，令此伤害+1；当你受到体力值不小于你的其他角色造成的伤害时，你可以弃置一张红色手牌，令此伤害-1。',
    fenxin: '焚心',
    fenxin_info:
      '锁定技，一名角色死亡后，你根据其身份修改“竭缘”：忠臣，减少伤害无体力值限制；反贼，增加伤害无体力值限制；内奸，弃置的手牌无颜色限制。',
    fenxin_old: '焚心',
    fenxin_old_info: '限定技，当你杀死一名角色时，若你与其均不是主公或明忠，你可以在其亮出身份牌之前与其交换身份牌。',
  },
}
