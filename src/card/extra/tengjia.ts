export const tengjia: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    cardnature: 'fire',
    skills: ['tengjia1', 'tengjia2'],
    ai: {
      basic: { equipValue: 3 },
      equipValue: (_card, player) => {
        const { hp } = player
        if (player.hasSkillTag('maixie') && hp > 1) return 0
        if (player.hasSkillTag('noDirectDamage') || get.damageEffect(player, player, player, 'fire') >= 0) return 10
        const enemies = game.countPlayer((seat) => get.attitude(seat, player) < 0)
        return 3 - enemies + (hp > 3 ? -4 : ([4, 4, 1, -1][Math.max(0, hp)] ?? 0))
      },
    },
  },
  skills: {
    tengjia1: {
      audio: true,
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 6,
      filter: ({ player: user, card }, player) => {
        const harmless = ['nanman', 'wanjian'].includes(card.name) || (card.name === 'sha' && !card.nature)
        return harmless && !user.ignoresArmour(player, card)
      },
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (player.ignoresArmour(target, card)) return
            if (card.name === 'nanman' || card.name === 'wanjian') return 'zerotarget'
            if (card.name !== 'sha') return
            if (player.getEquip('zhuque')) return 2
            if (player.getEquip('qinggang')) return 1
            if (!card.nature) return 'zerotarget'
          },
        },
      },
      /** Some characters have the effects of 藤甲 while they wear no armour. Returns the AI's value of such an effect. */
      $getValueWithoutArmour: (skill: string, ...args: Parameters<SkillEffect>) =>
        args[2].getEquip(2) ? undefined : (lib.skill[skill].ai!.effect as { target: SkillEffect }).target(...args),
    },
    tengjia2: {
      audio: true,
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: (event) => event.nature === 'fire',
      content: [({ trigger }) => void trigger.num++],
      ai: {
        effect: {
          target: (card, player, _target, current) => {
            if (card.name === 'sha' && (card.nature === 'fire' || player.hasSkill('zhuque_skill'))) return 2
            if (get.tag(card, 'fireDamage') && current < 0) return 2
          },
        },
      },
    },
  },
  texts: {
    tengjia: '藤甲',
    tengjia_info: '锁定技，【南蛮入侵】、【万箭齐发】和普通【杀】对你无效。你每次受到火焰伤害时，该伤害+1。',
    tengjia1: '藤甲',
    tengjia2: '藤甲',
  },
}
