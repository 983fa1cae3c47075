/** Totems are skills that are shown as pictures. The cards only provide these pictures. */
export default {
  skill: {
    tuteng1: {
      mark: 'image',
      nopop: true,
      intro: { content: '结束阶段，你回复一点体力' },
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.isDamaged(),
      content: [({ player }) => player.recover()],
    },
    tuteng2: {
      mark: 'image',
      nopop: true,
      intro: { content: '每当你造成一次伤害，你摸一张牌' },
      trigger: { source: 'damageAfter' },
      forced: true,
      content: [({ player }) => player.draw()],
    },
    tuteng3: {
      mark: 'image',
      nopop: true,
      intro: { content: '你受到下一次伤害时，令伤害-1，然后失去此图腾' },
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => {
          trigger.num--
          player.removeSkill('tuteng3')
        },
      ],
    },
    tuteng4: {
      mark: 'image',
      nopop: true,
      intro: { content: '在你的回合内，你的锦囊牌造成的首次伤害+1' },
      trigger: { source: 'damageBegin' },
      forced: true,
      usable: 1,
      filter: (event, player) => _status.currentPhase === player && event.card && get.type(event.card) === 'trick' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    tuteng5: {
      mark: 'image',
      nopop: true,
      intro: { content: '结束阶段，你摸一张牌' },
      trigger: { player: 'phaseEnd' },
      forced: true,
      content: [({ player }) => player.draw()],
    },
    tuteng6: {
      mark: 'image',
      nopop: true,
      intro: { content: '在你的回合内，你的杀造成的首次伤害+1' },
      trigger: { source: 'damageBegin' },
      forced: true,
      usable: 1,
      filter: (event, player) => _status.currentPhase === player && event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
    tuteng7: {
      mark: 'image',
      nopop: true,
      intro: { content: '结束阶段，你令一名其他角色回复一点体力' },
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.isDamaged()),
      content: [
        ({ player }) =>
          player.askTarget({
            prompt: '活力图腾：令一名其他角色回复一点体力',
            ai: (target, player) => get.recoverEffect(target, player, player),
          }),
        ({ target }) => target.recover(),
      ],
    },
    tuteng8: { mark: 'image', nopop: true, intro: { content: '进攻距离+1' }, mod: { globalFrom: (_from, _to, distance) => distance - 1 } },
  },
  card: {
    ...Object.fromEntries(
      [1, 2, 3, 4, 5, 6, 7, 8].map((n) => [
        'tuteng' + n,
        { type: 'hstuteng', derivation: 'hs_sthrall', fullimage: true, gainnable: false, tavrik: true },
      ]),
    ),
  },
  translate: {
    tuteng1: '治疗图腾',
    tuteng1_info: '结束阶段，你回复一点体力',
    tuteng2: '灼热图腾',
    tuteng2_info: '每当你造成一次伤害，你摸一张牌',
    tuteng3: '石爪图腾',
    tuteng3_info: '你受到下一次伤害时，令伤害-1，然后失去此图腾',
    tuteng4: '空气之怒图腾',
    tuteng4_info: '在你的回合内，你的锦囊牌造成的首次伤害+1',
    tuteng5: '法力之潮图腾',
    tuteng5_info: '结束阶段，你摸一张牌',
    tuteng6: '火舌图腾',
    tuteng6_info: '在你的回合内，你的杀造成的首次伤害+1',
    tuteng7: '活力图腾',
    tuteng7_info: '结束阶段，你令一名其他角色回复一点体力',
    tuteng8: '图腾魔像',
    tuteng8_info: '进攻距离+1',
  },
} satisfies Partial<CharacterPack>
