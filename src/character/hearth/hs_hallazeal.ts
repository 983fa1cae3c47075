export const hs_hallazeal: Character = {
  entry: ['male', 'wei', 4, ['shengteng', 'yuansu']],
  intro: '舍弃了血肉之躯的萨满，化作一团行走的风暴。雷霆每撕裂一个敌人，他便更完整一分。',
  skills: {
    shengteng: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ card }) => card && get.type(card) === 'trick',
      content: [
        ({ player }) => {
          player.gainMaxHp(true)
          player.recover()
        },
      ],
    },
    yuansu: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.maxHp - player.hp >= 3 && !!lib.card.yuansuhuimie,
      selectTarget: -1,
      filterTarget: (_card, player, target) => player.canUse('yuansuhuimie', target),
      multitarget: true,
      multiline: true,
      line: 'thunder',
      content: [
        ({ player, targets }) => {
          player.maxHp = player.hp
          player.update()
          player.useCard({ name: 'yuansuhuimie' }, targets.slice().sortBySeat(player)).animate = false
        },
      ],
    },
  },
  texts: {
    hs_hallazeal: '海纳泽尔',
    shengteng: '升腾',
    shengteng_info: '锁定技，当你使用普通锦囊牌造成伤害后，你加1点体力上限并回复1点体力。',
    yuansu: '寂灭',
    yuansu_info: '出牌阶段限一次，若你已损失的体力值不少于3，你可以将体力上限降至与体力值相同，视为使用一张【元素毁灭】。',
  },
}
