/** 侦察, which disables equipment and gives a skill for each piece. */

const disarm: Skill = {
  trigger: { player: 'phaseBegin' },
  direct: true,
  thundertext: true,
  content: [
    ({ player }) =>
      player
        .askTarget({
          skill: 'cyzhencha_shuiyun',
          prompt: '水云：你可以弃置一名角色的一张牌',
          among: game.filterPlayer((seat) => seat !== player && seat.countCards('he')),
          ai: (target, player) => -get.attitude(player, target),
        })
        .set('autodelay', 0.5),
    ({ player, target }) => player.discardPlayerCard(target, 'he', true),
  ],
  onremove: (player) => void _status.event.insert(lib.skill.cyzhencha_shuiyun.content!, { player }),
}

const skill: Record<string, Skill> = {
  cyzhencha: {
    enable: 'phaseUse',
    usable: 1,
    filterCard: { type: 'basic' },
    check: (card) => 7 - get.value(card),
    $listPlainEquipment: (player: Player): Card[] =>
      player.getCards('e', ({ classList }) => !['epic', 'legend', 'gold'].some((rarity) => classList.contains(rarity))),
    $gifts: ['cyzhencha_shuiyun', 'cyzhencha_liuzi', 'cyzhencha_yijin', 'cyzhencha_qingling', 'cyzhencha_qiandian'],
    filter: (_event, player) =>
      player.countCards('h', { type: 'basic' }) > 0 &&
      lib.skill.cyzhencha.$listPlainEquipment(player).length > 0 &&
      game.hasPlayer((seat) => seat !== player && seat.countCards('h')),
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ player, target }) => player.viewHandcards(target),
      ({ player, target, cards }) => {
        if (!target.countCards('h', { color: get.color(cards[0]) })) return player.draw()
        const { $listPlainEquipment, $gifts } = lib.skill.cyzhencha
        const piece: Card | undefined = $listPlainEquipment(player).randomGet()
        if (piece) {
          piece.classList.add('gold')
          piece.nopower = piece.storage.cyzhencha = true
        }
        player.addSkill(
          $gifts.slice(
            0,
            player.countCards('e', ({ storage }) => storage.cyzhencha),
          ),
        )
      },
    ],
    ai: { order: 2, result: { player: (_player, target) => target.countCards('h') } },
  },
  cyzhencha_shuiyun: disarm,
  cyzhencha_liuzi: {
    trigger: { player: 'phaseDrawBegin' },
    frequent: true,
    thundertext: true,
    content: [({ trigger }) => void trigger.num++],
    onremove: (player) => void player.draw(),
  },
  cyzhencha_yijin: { inherit: 'cyzhencha_shuiyun' },
  cyzhencha_qingling: { inherit: 'cyzhencha_shuiyun' },
  cyzhencha_qiandian: { inherit: 'cyzhencha_shuiyun' },
}

const translate = {
  cyzhencha: '侦察',
  cyzhencha_info:
    '出牌阶段限一次，若你装备区里有可强化的牌，你可以弃置一张基本牌并观看一名其他角色的手牌：若其中有同颜色的牌，你随机强化一件装备，并按已强化的装备数获得技能；否则你摸一张牌。',
  cyzhencha_shuiyun: '水云',
  cyzhencha_liuzi: '流紫',
  cyzhencha_yijin: '异金',
  cyzhencha_qingling: '青凌',
  cyzhencha_qiandian: '千靛',
}

export default { skill, translate }
