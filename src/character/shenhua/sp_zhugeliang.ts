export const sp_zhugeliang: Character = {
  entry: ['male', 'shu', 3, ['huoji', 'bazhen', 'kanpo']],
  pairs: ['pangtong'],
  intro:
    '诸葛亮隐居隆中时，躬耕陇亩，好为《梁父吟》，自比管仲、乐毅，水镜先生司马徽称之为“卧龙”，与“凤雏”庞统齐名。刘备三顾草庐，方以天下三分之策相告，从此出山。',
  skills: {
    huoji: {
      audio: 2,
      enable: 'chooseToUse',
      filterCard: { color: 'red' },
      viewAs: { name: 'huogong', nature: 'fire' },
      viewAsFilter: (player) => player.countCards('h', { color: 'red' }) > 0,
      prompt: '将一张红色牌当火攻使用',
      check: (card) => {
        const { currentPhase } = _status
        return (currentPhase && currentPhase.countCards('h') > currentPhase.hp ? 6 : 4) - get.value(card)
      },
    },
    /** The skill of 八卦阵, for a seat without armour. */
    bazhen: {
      inherit: 'bagua_skill',
      audio: 2,
      filter: (event, player, name) => !player.getEquip(2) && lib.skill.bagua_skill.filter!(event, player, name),
      ai: {
        effect: {
          target: (card, player, target, current) => {
            if (player === target && get.subtype(card) === 'equip2' && get.equipValue(card) <= 7.5) return 0
            if (target.getEquip(2)) return
            return (lib.skill.bagua_skill.ai!.effect as { target: SkillEffect }).target(card, player, target, current)
          },
        },
      },
    },
    kanpo: {
      audio: 2,
      enable: 'chooseToUse',
      filterCard: { color: 'black' },
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.countCards('h', { color: 'black' }) > 0,
      prompt: '将一张黑色手牌当无懈可击使用',
      check: (card) => 8 - get.value(card),
    },
  },
  texts: {
    sp_zhugeliang: '卧龙',
    huoji: '火计',
    huoji_info: '你可以将一张红色手牌当【火攻】使用。',
    bazhen: '八阵',
    bazhen_info: '若你的装备区里没有防具牌，当你需要打出一张【闪】时，你可以进行判定，若结果为红色，视为你打出了一张【闪】。',
    kanpo: '看破',
    kanpo_info: '你可以将一张黑色手牌当【无懈可击】使用。',
  },
}
