import { createTreasure } from './gear.ts'

const info =
  '每当你受到1点伤害，你获得一个逆攻标记（至多4个）。出牌阶段，你可以弃置所有逆攻标记，对一名其他角色造成标记数一半的伤害（向下取整），若标记数为奇数，你摸一张牌。'

const strikeBack: Steps = [
  ({ player, target }) => {
    const marks: number = player.storage.nigong
    player.storage.nigong = 0
    player.markSkill('nigong', true)
    if (marks % 2) player.draw()
    target?.damage(Math.floor(marks / 2))
  },
]

export const guilingzhitao: CardFile = {
  kind: {
    ...createTreasure(['nigong'], (_card, player) => 5 + (player.storage.nigong ?? 0)),
    equipDelay: false,
    loseDelay: false,
    clearLose: true,
    onEquip: [
      ({ player }) => {
        player.storage.nigong = 0
        player.markSkill('nigong', true)
      },
    ],
    onLose: [({ player }) => player.clearMarks('nigong')],
  },
  skills: {
    nigong: {
      trigger: { player: 'damageAfter' },
      forced: true,
      group: ['nigong2', 'nigong3'],
      intro: { content: '已积攒#点伤害' },
      content: [
        ({ player, trigger }) => {
          player.storage.nigong = Math.min(4, (player.storage.nigong ?? 0) + trigger.num)
          player.markSkill('nigong', true)
        },
      ],
      ai: { effect: { target: (card, _player, target) => (get.tag(card, 'damage') && !target.hujia ? [1, 0.5] : undefined) } },
    },
    nigong2: {
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.nigong > 1,
      filterTarget: (_card, player, target) => target !== player,
      prompt: ({ player }: GameEvent) => {
        const marks: number = player.storage.nigong
        return `弃置所有逆攻标记，${marks % 2 ? '摸一张牌，' : ''}并对一名其他角色造成${get.cnNumber(Math.floor(marks / 2))}点伤害`
      },
      content: strikeBack,
      ai: {
        order: 10,
        result: {
          target: (player, target) => Math.min(get.damageEffect(target, player, target), player.storage.nigong >= 4 ? 0 : Infinity),
        },
      },
    },
    nigong3: {
      enable: 'phaseUse',
      filter: (_event, player) => player.storage.nigong === 1,
      prompt: '弃置逆攻标记，摸一张牌',
      content: strikeBack,
      ai: { order: 10, result: { player: 1 } },
    },
  },
  texts: { guilingzhitao: '归灵指套', guilingzhitao_info: info, nigong: '逆攻', nigong_info: info, nigong2: '逆攻', nigong3: '逆攻' },
}
