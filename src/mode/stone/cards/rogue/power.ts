import { power } from '../../power.ts'

const skill: Record<string, Skill> = {
  _rogue_skill: {
    ...power,
    filter: (_event, player) => player.affordsPower('rogue'),
    content: [
      ({ player }) => {
        const nonWeapon = get.cardPile((each) => get.type(each) === 'equip' && get.subtype(each) !== 'equip1') ?? game.createCard('chitu')
        const gear = [get.weapon(), nonWeapon]
        ui.special.append(nonWeapon.fix())
        player.$gain(gear)
        game.delay()
        for (const piece of gear) player.equip(piece)
      },
    ],
    ai: {
      order: (_item, player) => {
        if (player.getEquip(1) || player.countCards('e') >= 2) return 0
        return player.countCards('h', 'sha') && player.getAct() >= 3 ? 4 : 0.1
      },
      result: { player: (player) => (player.countCards('e') <= 2 ? 1 : 0) },
    },
  },
}

export default {
  skill,
  translate: { _rogue_skill: '出鞘', _rogue_skill_info: '装备一把随机武器和一件随机的其他装备' },
} satisfies Partial<ModeModule>
