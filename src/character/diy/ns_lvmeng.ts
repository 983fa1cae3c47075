export const ns_lvmeng: Character = {
  entry: ['male', 'wu', 3, ['nsqinxue', 'nsbaiyi']],
  title: '#b玩家设计·士别三日',
  skills: {
    nsqinxue: {
      trigger: { player: 'useCard' },
      forced: true,
      init: (player) => void (player.storage.nsqinxue = []),
      $next: { basic: 'trick', trick: 'equip', equip: 'basic' },
      filter: ({ card }, player) => {
        const type = get.type(card, 'trick')!
        return lib.skill.nsqinxue.$next[type] && !player.storage.nsqinxue.includes(type)
      },
      content: [
        ({ player, trigger }) => {
          const type = get.type(trigger.card, 'trick')!
          const card = get.cardPile((card) => get.type(card, 'trick') === lib.skill.nsqinxue.$next[type])
          if (!card) return
          player.gain(card, 'gain2')
          player.storage.nsqinxue.push(type)
        },
      ],
      group: 'nsqinxue_clear',
      subSkill: {
        clear: { trigger: { global: 'phaseAfter' }, silent: true, content: [({ player }) => void (player.storage.nsqinxue = [])] },
      },
    },
    nsbaiyi: {
      trigger: { player: 'phaseDiscardBefore' },
      forced: true,
      filter: (_event, player) => player.storage.nsqinxue?.length > 0,
      content: [
        ({ player, trigger }) => {
          const count: number = player.storage.nsqinxue.length
          trigger.cancel()
          player.chooseToDiscard('he', count, true, `白衣：请弃置${get.cnNumber(count)}张牌`).orEnd()
        },
        ({ event, player, result: { cards } }) => {
          const types = new Set(cards.map((card) => get.type(card, 'trick')))
          if (types.size === 3 && event.getParent('phase').skill !== 'nsbaiyi') {
            player.insertPhase()
            return event.finish()
          }
          event.takeTop(cards.length)
          player.chooseCardButton('获得一张牌', event.cards, true).orEnd()
        },
        ({ player, cards, result: { links } }) => {
          player.gain(links, 'draw')
          for (const card of cards) if (!links.includes(card)) card.discard()
        },
      ],
      ai: { threaten: 1.5, combo: 'nsqinxue' },
    },
  },
  texts: {
    ns_lvmeng: '吕蒙',
    nsqinxue: '勤学',
    nsqinxue_info: '锁定技，每回合每种类别限一次，当你使用基本牌／锦囊牌／装备牌时，你从牌堆或弃牌堆中获得一张锦囊牌／装备牌／基本牌。',
    nsbaiyi: '白衣',
    nsbaiyi_info:
      '锁定技，若你本回合因【勤学】获得过牌，你跳过弃牌阶段并弃置等量的牌。若弃置了三张类别各不相同的牌，你获得一个额外的回合（不可连续获得）；否则你观看牌堆顶等量的牌，获得其中一张，弃置其余的牌。',
  },
}
