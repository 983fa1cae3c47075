export const dongzhuo: Character = {
  entry: ['male', 'qun', 8, ['jiuchi', 'roulin', 'benghuai', 'baonue'], ['zhu']],
  intro:
    '字仲颖，陇西临洮人，膂力过人，能左右驰射。受召入京后废少帝、立献帝，自为相国，火烧洛阳，迁都长安，残暴无度，天下诸侯群起讨伐。公元192年被王允与吕布合谋诛杀。',
  skills: {
    jiuchi: {
      audio: 2,
      enable: 'chooseToUse',
      filterCard: { suit: 'spade' },
      viewAs: { name: 'jiu' },
      viewAsFilter: (player) => player.countCards('h', { suit: 'spade' }) > 0,
      prompt: '将一张黑桃手牌当酒使用',
      check: (card) => (_status.event.type === 'dying' ? 1 : 4 - get.value(card)),
      ai: {
        save: true,
        skillTagFilter: (player) => player.hp <= 0 && player.countCards('h', { suit: 'spade' }) > 0,
        threaten: 1.5,
      },
    },
    roulin: {
      audio: 2,
      trigger: { player: 'shaBegin', target: 'shaBegin' },
      forced: true,
      priority: -1,
      filter: ({ player: user, target, directHit }, player) => !directHit && (user === player ? target : user).sex === 'female',
      content: [({ trigger }) => void (trigger.shanRequired = (trigger.shanRequired ?? 1) + 1)],
    },
    benghuai: {
      audio: 4,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => !player.isMinHp(),
      content: [
        ({ player }) => {
          const { hp, maxHp } = player
          player.chooseControl(['baonue_hp', 'baonue_maxHp'], hp < maxHp && (hp < maxHp - 1 || hp <= 2) ? 1 : 0)
        },
        ({ player, result }) => {
          if (result.control === 'baonue_hp') player.loseHp()
          else player.loseMaxHp(true)
        },
      ],
      ai: { threaten: 0.5, neg: true },
    },
    baonue: { audio: 2, zhuSkill: true, unique: true, global: 'baonue2' },
    /** Every seat has `baonue2`, which lets it help a lord who has 暴虐. */
    baonue2: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: (_event, player) =>
        player.group === 'qun' && game.hasPlayer((lord) => lord !== player && lord.isDamaged() && lord.hasZhuSkill('baonue', player)),
      content: [
        ({ player }) =>
          player.oneByOne(
            game.filterPlayer((lord) => lord !== player && lord.isDamaged() && lord.hasZhuSkill('baonue', player)),
            [
              ({ player, target }) => player.chooseBool(get.prompt('baonue', target), get.attitude(player, target) > 0).orEnd(),
              ({ player, target }) => {
                player.logSkill('baonue', target)
                player.judge((card) => (get.suit(card) === 'spade' ? 4 : 0))
              },
              ({ target, result }) => {
                if (result.bool) target.recover()
              },
            ],
          ),
      ],
    },
  },
  texts: {
    dongzhuo: '董卓',
    jiuchi: '酒池',
    jiuchi_info: '你可以将一张黑桃手牌当【酒】使用。',
    roulin: '肉林',
    roulin_info: '锁定技，你对女性角色使用的【杀】，以及女性角色对你使用的【杀】，需要多打出一张【闪】才能抵消。',
    benghuai: '崩坏',
    benghuai_info: '锁定技，结束阶段，若你不是体力值最小的角色，你失去1点体力或减1点体力上限。',
    baonue: '暴虐',
    baonue_info: '主公技，当其他群势力角色造成伤害后，其可以进行一次判定，若结果为黑桃，你回复1点体力。',
    baonue2: '暴虐',
    baonue_hp: '体力',
    baonue_maxHp: '体力上限',
  },
}
