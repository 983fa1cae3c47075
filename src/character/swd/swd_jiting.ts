export const swd_jiting: Character = {
  entry: ['female', 'wei', 4, ['guanhu', 'lingshi']],
  intro: '周族的贵女，弓马娴熟，箭无虚发。商周交恶之际，她夹在家国大义与对凤天凌的情意之间，进退两难。',
  skills: {
    guanhu: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, card, _notrigger }) => card?.name === 'sha' && !_notrigger.includes(hurt) && hurt.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player
            .discardPlayerCard(hurt, 'he', [1, hurt.countCards('h') && hurt.countCards('e') ? 2 : 1], get.prompt('guanhu', hurt))
            .set('logSkill', ['guanhu', hurt])
            .set('complexSelect', true)
            .set('filterButton', ({ link }) => ui.selected.buttons.every((chosen) => get.position(chosen.link) !== get.position(link))),
      ],
      ai: { expose: 0.2 },
    },
    lingshi: {
      group: ['lingshi_hit', 'lingshi_draw'],
      mod: {
        attackFrom: (from, _to, distance) => distance - 2 * from.countCards('e'),
        cardUsable: ({ name }, player, uses) => {
          if (name === 'sha' && player.getEquip(5)) return uses + 1
        },
      },
      subSkill: {
        hit: {
          trigger: { player: 'shaBegin' },
          forced: true,
          filter: (_event, player) => player.getEquip(1) ?? player.getEquip(2),
          content: [({ trigger }) => void (trigger.directHit = true)],
        },
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          forced: true,
          filter: (_event, player) => player.getEquip(3) ?? player.getEquip(4),
          content: [({ trigger }) => void trigger.num++],
        },
      },
    },
  },
  texts: {
    swd_jiting: '姬亭',
    guanhu: '贯鹄',
    guanhu_info: '每当你使用【杀】造成伤害后，你可以弃置受伤角色的手牌和装备牌各至多一张。',
    lingshi: '灵矢',
    lingshi_info:
      '锁定技，你的装备区里每有一张牌，攻击范围+2；若有武器或防具，你的【杀】不可闪避；若有坐骑，你摸牌阶段多摸一张牌；若有宝物，你可以多使用一张【杀】。',
  },
}
