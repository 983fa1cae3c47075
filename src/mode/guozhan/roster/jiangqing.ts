export const gz_jiangqing: Character = {
  entry: ['male', 'wu', 4, ['gzshangyi', 'niaoxiang']],
  skills: {
    gzshangyi: {
      audio: 'shangyi',
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterTarget: (_card, player, target) => target !== player && (target.countCards('h') > 0 || target.isUnseen(2)),
      content: [
        ({ player, target }) => target.viewHandcards(player),
        ({ event, player, target }) => {
          const name = get.translation(target)
          if (!target.countCards('h')) event.$index = 1
          else if (!target.isUnseen(2)) event.$index = 0
          else player.chooseControlList([`观看${name}的手牌并可以弃置其中的一张黑色牌`, `观看${name}的所有暗置的武将牌`], true)
        },
        ({ event, player, target, result }) => {
          if (event.$index ?? result.index) player.viewCharacter(target, 2)
          else player.discardPlayerCard(target, 'h', 'visible').set('filterButton', (button) => get.color(button.link) === 'black')
        },
      ],
      ai: { order: 11, threaten: 1.1, result: { target: (_player, target) => -target.countCards('h') } },
    },
    niaoxiang: { zhenfa: 'siege', global: 'niaoxiang_sha' },
    niaoxiang_sha: {
      trigger: { player: 'shaBegin' },
      forced: true,
      logTarget: 'target',
      filter: ({ target }, player) => player.besiegesWith('niaoxiang', target),
      content: [({ trigger }) => void (trigger.shanRequired = (trigger.shanRequired ?? 1) + 1)],
    },
  },
  texts: {
    gz_jiangqing: '蒋钦',
    gzshangyi: '尚义',
    gzshangyi_info:
      '出牌阶段限一次，你可以令一名其他角色观看你的手牌，然后你选择一项：1.观看其手牌，并可以弃置其中的一张黑色牌；2.观看其所有暗置的武将牌。',
    niaoxiang: '鸟翔',
    niaoxiang_info: '阵法技，在你参与的围攻关系中，被围攻的角色需依次使用两张【闪】才能抵消围攻角色对其使用的【杀】。',
    niaoxiang_sha: '鸟翔',
  },
}

declare global {
  interface GameEvent {
    /** How many `shan` are needed against the `sha`. */
    shanRequired?: number
  }
}
