export const yanbaihu: Character = {
  entry: ['male', 'qun', 4, ['zhidao', 'jili']],
  intro: '吴郡乌程的豪帅，聚众万余，屯据山中，演义中自号“东吴德王”。孙策平定江东，杀其弟严舆，他闻之丧胆，兵败后投奔余杭许昭。',
  skills: {
    zhidao: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ player: victim, _notrigger }, player) =>
        _status.currentPhase === player &&
        victim !== player &&
        victim.isAlive() &&
        !_notrigger?.includes(victim) &&
        victim.countCards('hej') > 0 &&
        !player.hasSkill('zhidao2'),
      content: [
        ({ player, trigger: { player: victim } }) => {
          const zoneCount = ['h', 'e', 'j'].filter((zone) => victim.getGainableCards(player, zone).length).length
          player
            .gainPlayerCard(victim, 'hej', zoneCount, true)
            .set('complexSelect', true)
            .set('filterButton', ({ link }) => ui.selected.buttons.every((taken) => get.position(taken.link) !== get.position(link)))
          player.addTempSkill('zhidao2')
        },
      ],
    },
    zhidao2: { mod: { playerEnabled: (_card, player, target) => (target === player ? undefined : false) } },
    jili: {
      trigger: { global: 'useCard' },
      forced: true,
      autodelay: true,
      filter: ({ card, player: user, targets, finished }, player) =>
        !finished &&
        user !== player &&
        get.color(card) === 'red' &&
        ['basic', 'trick'].includes(get.type(card)!) &&
        !get.info(card).multitarget &&
        !targets.includes(player) &&
        targets.some((target) => get.distance(target, player) <= 1) &&
        lib.filter.targetEnabled2(card, user, player),
      content: [
        ({ player, trigger }) => {
          trigger.addTargets(player)
          trigger.player.line(player, 'green')
        },
      ],
    },
  },
  texts: {
    yanbaihu: '严白虎',
    zhidao: '雉盗',
    zhidao_info:
      '锁定技，当你于回合内首次对区域里有牌的其他角色造成伤害后，你获得其手牌区、装备区和判定区里的各一张牌，然后本回合你使用牌不能指定其他角色为目标。',
    jili: '寄篱',
    jili_info: '锁定技，当其他角色使用红色基本牌或红色普通锦囊牌时，若有目标到你的距离为1且你不是目标，你也成为此牌的目标。',
  },
}
