export const gw_kanbi: Character = {
  entry: ['male', 'qun', 1, ['gwfutian']],
  skills: {
    gwfutian: {
      unique: true,
      trigger: { player: 'damageBefore' },
      forced: true,
      group: 'gwfutian_discard',
      derivation: 'gwzhongmo',
      onremove: true,
      init: (player) => void (player.storage.gwfutian = 0),
      intro: { content: '弃置的牌总点数：#' },
      content: [({ trigger }) => trigger.cancel()],
      subSkill: {
        discard: {
          trigger: { player: 'phaseBegin' },
          forced: true,
          filter: (_event, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h') > 0),
          content: [
            ({ player }) =>
              player.askTarget({
                prompt: '覆天：弃置一名角色的一张手牌',
                skill: false,
                filter: (_card, player, target) => target !== player && target.countCards('h') > 0,
                ai: (target, player) => (target.hasSkillTag('noh') ? 0 : -get.attitude(player, target) / Math.sqrt(target.countCards('h'))),
              }),
            ({ player, target }) => {
              player.line(target, 'green')
              player.discardPlayerCard(target, 'h', true).orEnd()
            },
            ({ player, result }) => {
              player.changeMarks('gwfutian', result.links[0].number)
              if (player.storage.gwfutian < 24) return
              player.$skill('覆天', 'legend', 'metal')
              player.removeSkill('gwfutian')
              player.addSkill('gwzhongmo')
              player.setAvatar('gw_kanbi', 'gw_hanmuduoer')
              player.hp = player.maxHp += 4
              player.update()
            },
          ],
        },
      },
      ai: { nofire: true, nothunder: true, nodamage: true, effect: { target: (card) => (get.tag(card, 'damage') ? [0, 0] : undefined) } },
    },
    gwzhongmo: {
      trigger: { player: 'phaseDrawBefore' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.gainNew(['spell_bronze', 'spell_silver', 'spell_gold'].randomGets(2).map((tier) => get.typeCard(tier).randomGet()))
        },
      ],
    },
  },
  texts: {
    gw_kanbi: '坎毕',
    gw_hanmuduoer: '汉姆多尔',
    gwfutian: '覆天',
    gwfutian_info:
      '锁定技，防止你受到的伤害。准备阶段，你可以弃置一名其他角色的一张手牌；以此法弃置的牌点数累计达到24时，你变身为汉姆多尔：加4点体力上限，回满体力，失去【覆天】并获得【终末】。',
    gwzhongmo: '终末',
    gwzhongmo_info: '锁定技，你跳过摸牌阶段，改为获得两张品级不同的随机法术牌。',
  },
}
