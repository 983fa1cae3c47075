/** Gives `target` a card, a hit point and equipment, but each only if no other seat has fewer. */
const giveScarceThings: Steps = [
  ({ event, target }) => {
    // These steps run for the target, then for the owner. The owner only gets what the target did not get.
    const given: string[] = (event.$given ??= [])
    const needs: string[] = (event.$needs = lib.skill.xinanguo.$listShortages(target).filter((need: string) => !given.includes(need)))
    given.push(...needs)
    if (needs.includes('hand')) target.draw()
    if (needs.includes('hp')) target.recover()
  },
  ({ event, player, target }) => {
    event.target = player
    if (!event.$needs.includes('equip') || target.equipFromPiles()) return
    const row = get.inpilefull('equip').randomGet()
    if (row) target.equip(game.createCard(row), true)
  },
]

export const zhuzhi: Character = {
  entry: ['male', 'wu', 4, ['xinanguo']],
  intro: '字君理，丹阳故鄣人，早年随孙坚征伐，后劝孙策还定江东，并保护孙氏家眷。曾举孙权为孝廉，任吴郡太守三十一年，生活俭约，拜安国将军。',
  skills: {
    xinanguo: {
      audio: 'anguo',
      enable: 'phaseUse',
      usable: 1,
      $listShortages: (seat: Player) =>
        [seat.isMinHandcard() && 'hand', seat.isMinHp() && seat.isDamaged() && 'hp', seat.isMinEquip() && 'equip'].filter(Boolean),
      filterTarget: (_card, player, target) =>
        target !== player && [player, target].some((seat) => lib.skill.xinanguo.$listShortages(seat).length),
      content: [...giveScarceThings, ...giveScarceThings],
      ai: {
        order: 9,
        threaten: 1.6,
        result: {
          player: (player, target) => {
            if (get.attitude(player, target) <= 0 && (target.isMinHandcard() || target.isMinEquip() || target.isMinHp())) return -1
            const needs = new Set([player, target].flatMap(lib.skill.xinanguo.$listShortages))
            return needs.size + (needs.has('hp') ? 1.1 : 0)
          },
        },
      },
    },
    anguo: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('e') > 0,
      $countInRange: (from: Player) => game.countPlayer((seat) => get.distance(from, seat, 'attack') <= 1),
      content: [
        ({ player, target }) => player.choosePlayerCard(target, 'e', true).orEnd(),
        ({ event, target, result }) => {
          event.num = lib.skill.anguo.$countInRange(target)
          target.gain(result.cards, 'gain2')
        },
        ({ player, target, num }) => {
          if (lib.skill.anguo.$countInRange(target) < num) player.draw()
        },
      ],
      ai: {
        order: 7,
        result: {
          target: (_player, target) => {
            if (target.hasSkillTag('noe')) return 1
            return target.getEquip(1) || target.getEquip(4) ? -1 : target.getEquip(2) ? -0.7 : -0.5
          },
        },
      },
    },
  },
  texts: {
    zhuzhi: '朱治',
    xinanguo: '安国',
    xinanguo_info:
      '出牌阶段限一次，你可以选择一名其他角色：若其手牌数为全场最少，其摸一张牌；体力值为全场最少，回复1点体力；装备区里的牌数为全场最少，随机装备一张装备牌。然后若有其未执行的效果而你满足条件，你执行之。',
    anguo: '安国',
    anguo_info: '出牌阶段限一次，你可以令一名其他角色将其装备区里由你选择的一张牌收回手牌；若其攻击范围内的角色因此减少，你摸一张牌。',
  },
}
