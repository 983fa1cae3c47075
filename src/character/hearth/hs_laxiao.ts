export const hs_laxiao: Character = {
  entry: ['male', 'shu', 3, ['guimou', 'yingxi', 'longyi']],
  intro: '最后一条未被腐化的黑龙，人称黑王子。他藏在人形之下，把整个世界当作一盘棋。',
  skills: {
    guimou: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source !== player && source?.isIn() && source.countCards('h') > 0,
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [
        ({ event, player, trigger }) => {
          const card = trigger.source.getCards('h').randomGet()
          if (!card) return
          const isBlack = get.color(card) === 'black'
          trigger.source.give(card, player, isBlack)
          game.delay(0.5)
          if (isBlack) event.redo()
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hasFriend() && player.countCards('h') > 1) return [1, 0, 0, -1]
          },
        },
      },
    },
    yingxi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      group: 'yingxi2',
      filter: (_event, player) => !player.getStat('damage') && player.countCards('he', { color: 'black' }) > 0,
      content: [
        ({ player }) =>
          player
            .chooseCardTarget({
              prompt: get.prompt('yingxi'),
              position: 'he',
              filterCard: (card) => get.color(card) === 'black',
              filterTarget: (_card, player, target) => target !== player && lib.filter.targetEnabled({ name: 'sha' }, player, target),
              ai1: (card) => 8 - get.value(card),
              ai2: (target) => get.effect(target, { name: 'sha' }, _status.event.player, _status.event.player),
            })
            .orEnd(),
        ({ player, result }) => player.useCard({ name: 'sha' }, result.cards, result.targets, 'yingxi'),
      ],
    },
    yingxi2: {
      trigger: { player: 'shaBegin' },
      forced: true,
      popup: false,
      filter: ({ skill, target }) => skill === 'yingxi' && target.isHealthy(),
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
    longyi: { mod: { ignoredHandcard: (card) => (get.color(card) === 'black' ? true : undefined) } },
  },
  texts: {
    hs_laxiao: '拉希奥',
    guimou: '鬼谋',
    guimou_info: '当你受到其他角色造成的伤害后，你可以随机获得其一张手牌；若此牌为黑色，你展示之并重复此流程。',
    yingxi: '影袭',
    yingxi_info: '结束阶段，若你本回合未造成过伤害，你可以将一张黑色牌当无距离限制的【杀】使用；若目标未受伤，此【杀】不可被闪避。',
    longyi: '龙裔',
    longyi_info: '锁定技，你的黑色手牌不计入手牌上限。',
  },
}
