export const lvmeng: Character = {
  entry: ['male', 'wu', 4, ['keji']],
  intro:
    '字子明，汝南富陂人。少时不读书，听孙权劝学后笃志苦读，令鲁肃惊叹“非复吴下阿蒙”。公元219年白衣渡江，奇袭荆州，擒获关羽，不久病逝。',
  skills: {
    keji: {
      audio: 4,
      trigger: { player: 'phaseDiscardBefore' },
      frequent: (_event, player) => !player.needsToDiscard(),
      filter: (_event, player) => !player.countUsed('sha'),
      content: [({ trigger }) => trigger.cancel()],
    },
  },
  texts: {
    lvmeng: '吕蒙',
    keji: '克己',
    keji_info: '弃牌阶段开始前，若你于本回合内未使用过【杀】，你可以跳过此阶段。',
  },
}
