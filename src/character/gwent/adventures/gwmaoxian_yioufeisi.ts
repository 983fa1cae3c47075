import { useCardsOnEachOther } from '../exchange.ts'
import { createAdventure } from './adventure.ts'

export const gwmaoxian_yioufeisi: CardFile = {
  kind: createAdventure('gw_yioufeisisp', {
    enable: () => game.countPlayer() > 2,
    filterTarget: (_card, player, target) => target !== player,
    selectTarget: 2,
    multitarget: true,
    multiline: true,
    content: [({ event }) => void (event.$name = 'sha'), ...useCardsOnEachOther],
    ai: { result: { target: (_player, target) => get.effect(target, { name: 'sha' }, target, target) } },
  }),
  texts: { gwmaoxian_yioufeisi: '伊欧菲斯', gwmaoxian_yioufeisi_info: '令两名其他角色先后视为对对方使用一张【杀】，然后结束出牌阶段' },
}
