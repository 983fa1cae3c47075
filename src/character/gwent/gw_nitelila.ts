export const gw_nitelila: Character = {
  entry: ['male', 'wei', 4, ['shuangxi']],
  skills: {
    shuangxi: {
      enable: 'phaseUse',
      round: 2,
      delay: 0,
      multitarget: true,
      multiline: true,
      $chooseWeather: (player: Player): string => (player.getStat('damage') ? 'gw_baishuang' : 'gw_ciguhanshuang'),
      filter: () => lib.card.gw_baishuang,
      filterTarget: (_card, player, target) => player.canUse(lib.skill.shuangxi.$chooseWeather(player), target),
      selectTarget: () => [1, _status.event.player.getStat('damage') ? 3 : 1],
      prompt: () => (_status.event.player.getStat('damage') ? '视为使用一张【白霜】' : '视为使用一张【刺骨寒霜】'),
      content: [({ player, targets }) => player.useCard({ name: lib.skill.shuangxi.$chooseWeather(player) }, targets.slice())],
      ai: {
        order: 1,
        result: {
          player: (player, target) =>
            target ? get.effect(target, { name: lib.skill.shuangxi.$chooseWeather(player) }, player, player) : 0,
        },
      },
    },
  },
  texts: {
    gw_nitelila: '尼斯里拉',
    shuangxi: '霜袭',
    shuangxi_info: '每两轮限一次，出牌阶段，你可以视为使用一张【刺骨寒霜】；若你本回合造成过伤害，改为【白霜】。',
  },
}
