export const pal_zhaoliner: Character = {
  entry: ['female', 'wei', 3, ['huimeng', 'tianshe']],
  intro: '女娲的后裔，南诏国的公主，自幼避祸于仙灵岛。性情温柔而坚韧，为寻母远赴苗疆，最终为平息水患、守护苍生而舍身。',
  skills: {
    huimeng: {
      trigger: { player: 'recoverAfter' },
      frequent: true,
      content: [({ player }) => player.draw(2)],
      ai: { threaten: 0.8 },
    },
    tianshe: {
      trigger: { player: 'damageBefore' },
      forced: true,
      filter: ({ nature }) => nature,
      content: [({ trigger }) => trigger.cancel()],
      group: 'tianshe2',
      ai: {
        nofire: true,
        nothunder: true,
        effect: {
          target: (card) => {
            if (card.name === 'tiesuo' || get.tag(card, 'fireDamage') || get.tag(card, 'thunderDamage')) return 0
          },
        },
      },
    },
    tianshe2: {
      trigger: { source: 'damageAfter' },
      forced: true,
      filter: ({ nature }, player) => nature && player.isDamaged(),
      content: [({ player }) => player.recover()],
    },
  },
  texts: {
    pal_zhaoliner: '赵灵儿',
    huimeng: '回梦',
    huimeng_info: '当你回复体力后，你可以摸两张牌。',
    tianshe: '天蛇',
    tianshe_info: '锁定技，防止你受到的属性伤害；当你造成属性伤害后，你回复1点体力。',
    tianshe2: '天蛇',
  },
}
