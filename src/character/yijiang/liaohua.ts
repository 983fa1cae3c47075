export const liaohua: Character = {
  entry: ['male', 'shu', 4, ['dangxian', 'fuli']],
  intro:
    '字元俭，襄阳人，原为关羽的主簿。荆州失陷后诈死，带着老母昼夜西行，重归刘备。此后多次参与北伐，以果敢刚烈著称，直到蜀亡仍在军中，官至右车骑将军。',
  skills: {
    dangxian: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [({ player }) => player.phaseUse(), ({ player }) => void (player.getStat().card = {})],
    },
    fuli: {
      audio: 2,
      unique: true,
      limited: true,
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => type === 'dying' && dying === player && !player.storage.fuli,
      content: [
        ({ player }) => {
          player.awakenSkill('fuli')
          player.recover(player.maxHp - player.hp)
        },
        ({ player }) => player.turnOver(),
      ],
      ai: {
        save: true,
        skillTagFilter: (player) => player.hp <= 0,
        result: { player: 10 },
        threaten: (_player, target) => (target.storage.fuli ? undefined : 0.9),
      },
    },
  },
  texts: {
    liaohua: '廖化',
    dangxian: '当先',
    dangxian_info: '锁定技，回合开始时，你执行一个额外的出牌阶段。',
    fuli: '伏枥',
    fuli_info: '限定技，当你处于濒死状态时，你可以将体力回复至上限，然后翻面。',
  },
}
