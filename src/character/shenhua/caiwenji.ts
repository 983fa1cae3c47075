export const caiwenji: Character = {
  entry: ['female', 'qun', 3, ['beige', 'duanchang']],
  intro:
    '名琰，陈留圉县人，蔡邕之女，博学而妙于音律。汉末战乱中为匈奴所掳，居塞外十二年，生二子。曹操念故人无后，以金璧赎归，默写亡父藏书四百余篇，作《悲愤诗》，字字血泪。',
  skills: {
    beige: {
      audio: 4,
      trigger: { global: 'damageEnd' },
      direct: true,
      filter: ({ card, source, player: hurt }, player) => card?.name === 'sha' && source && hurt.isIn() && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: hurt, source } }) =>
          player
            .chooseToDiscard('he', get.prompt('beige'))
            .set('logSkill', 'beige')
            .set('worthwhile', get.attitude(player, hurt) > 0 && get.attitude(player, source) <= 0)
            .set('ai', (card: Card) => (_status.event.worthwhile ? 8 - get.value(card) : 0)),
        ({ event, trigger, result }) => {
          if (result.bool) trigger.player.judge()
          else event.finish()
        },
        ({ trigger: { player: hurt, source }, result: { suit } }) => {
          if (suit === 'heart') hurt.recover()
          else if (suit === 'diamond') hurt.draw(2)
          else if (suit === 'club') source.chooseToDiscard(2, 'he', true)
          else source.turnOver()
        },
      ],
      ai: { expose: 0.3 },
    },
    duanchang: {
      audio: 4,
      forbid: ['boss'],
      trigger: { player: 'dieBegin' },
      forced: true,
      filter: ({ source }) => source?.isIn(),
      logTarget: 'source',
      content: [({ trigger }) => trigger.source.clearSkills()],
      ai: {
        threaten: (_player, target) => (target.hp === 1 ? 0.2 : 1.5),
        effect: {
          target: (card, _player, target) => {
            if (target.hp <= 1 && target.hasFriend() && get.tag(card, 'damage')) return [1, 0, 0, -2]
          },
        },
      },
    },
  },
  texts: {
    caiwenji: '蔡文姬',
    beige: '悲歌',
    beige_info:
      '当一名角色受到【杀】造成的伤害后，你可以弃置一张牌，令其进行判定，若结果为：红桃，其回复1点体力；方片，其摸两张牌；梅花，伤害来源弃置两张牌；黑桃，伤害来源翻面。',
    duanchang: '断肠',
    duanchang_info: '锁定技，当你死亡时，杀死你的角色失去所有技能。',
  },
}
