import { createAdventure } from './adventure.ts'

export const gwmaoxian_dagong: CardFile = {
  kind: createAdventure('gw_dagong', {
    $weathers: ['gw_ciguhanshuang', 'gw_birinongwu', 'gw_qinpendayu'],
    enable: () => !!lib.card.gw_ciguhanshuang,
    filterTarget: (_card, _player, target) => lib.card.gwmaoxian_dagong.$weathers.some((weather: string) => !target.hasSkill(weather)),
    changeTarget: (_player, targets) => targets.addArray(targets[0]?.getNeighbours() ?? []),
    content: [
      ({ target }) => {
        for (const weather of lib.card.gwmaoxian_dagong.$weathers) target.addSkill(weather)
      },
    ],
    ai: {
      result: {
        player: (player, target) =>
          target && lib.card.gw_ciguhanshuang ? get.effect(target, { name: 'gw_ciguhanshuang' }, player, player) : 0,
      },
    },
  }),
  texts: {
    gwmaoxian_dagong: '达贡',
    gwmaoxian_dagong_info: '对一名角色及其相邻角色施加刺骨寒霜、蔽日浓雾和倾盆大雨的效果，然后结束出牌阶段',
  },
}
