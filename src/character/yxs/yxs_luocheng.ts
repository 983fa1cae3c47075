export const yxs_luocheng: Character = {
  entry: ['male', 'wu', 4, ['hanqiang', 'biaoqi']],
  intro:
    '隋唐故事中的少年名将，北平王罗艺之子，秦琼的表弟。他白马银枪，面如冠玉，一套罗家枪法罕逢敌手，人称“冷面寒枪”，名列第七条好汉。先聚义于瓦岗，后归唐屡建奇功，最终马陷淤泥河，死于乱箭之下。',
  skills: {
    hanqiang: { mod: { attackFrom: (from, _to, distance) => (from.getEquip(1) ? distance : distance - 1) } },
    biaoqi: {
      trigger: { player: 'shaBegin' },
      forced: true,
      filter: ({ target }, player) => player.getAttackRange() !== target.hp,
      content: [
        ({ player, trigger }) => {
          if (player.getAttackRange() > trigger.target.hp) trigger.directHit = true
          else player.draw()
        },
      ],
    },
  },
  texts: {
    yxs_luocheng: '罗成',
    hanqiang: '寒枪',
    hanqiang_info: '锁定技，若你没有武器，你的攻击范围+1。',
    biaoqi: '骠骑',
    biaoqi_info: '锁定技，当你使用【杀】指定目标后，若你的攻击范围大于其体力值，其不能闪避；若小于，你摸一张牌。',
  },
}
