export const gw_shasixiwusi: Character = {
  entry: ['male', 'qun', 4, ['gwjingtian']],
  skills: {
    gwjingtian: {
      trigger: { player: 'phaseDrawBefore' },
      forced: true,
      group: 'gwjingtian_ai',
      mark: true,
      init: (player) => void (player.storage.gwjingtian = 0),
      $listTopCards: (): Card[] => Array.from(ui.cardPile.children).slice(0, 9) as unknown as Card[],
      intro: {
        content: (charges: number, player: Player) =>
          player.isUnderControl(true) ? get.translation(lib.skill.gwjingtian.$listTopCards()) : `剩余${charges}次`,
        mark: (dialog, charges: number, player) => {
          const { $listTopCards, clickableFilter } = lib.skill.gwjingtian
          if (!player.isUnderControl(true) || _status.video) return `剩余${charges}次`
          if (_status.gameStarted && clickableFilter!(player))
            ui.create.skillButton(ui.create.div('.text.center', dialog.content), player, 'gwjingtian')
          if ($listTopCards().length) dialog.addSmall($listTopCards())
        },
      },
      content: [
        ({ player, trigger }) => {
          trigger.cancel()
          player.changeMarks('gwjingtian', 3)
        },
      ],
      clickableFilter: (player) => !_status.over && player.storage.gwjingtian > 0 && !player.hasSkill('gwjingtian2'),
      clickable: (player) => {
        player.addTempSkill('gwjingtian2')
        player.directgain(get.cards())
        player.$draw(1)
        player.changeMarks('gwjingtian', -1)
        player.logSkill('gwjingtian')
        if (!_status.imchoosing) return
        // Makes the new card selectable in the choice that is already open.
        _status.event.resume()
        game.check()
      },
      subSkill: {
        ai: {
          trigger: { global: 'drawAfter' },
          silent: true,
          filter: (_event, player) => {
            const [next]: Card[] = lib.skill.gwjingtian.$listTopCards()
            if (!next || (!_status.auto && player.isUnderControl(true)) || !lib.skill.gwjingtian.clickableFilter!(player)) return false
            const [value, charges] = [get.value(next, player), player.storage.gwjingtian]
            return value >= 6 || (value >= 5 && get.type(next) !== 'equip' && charges >= 3) || (value > 3 && charges > 3)
          },
          content: [({ player }) => lib.skill.gwjingtian.clickable!(player)],
        },
      },
    },
    gwjingtian2: {},
  },
  texts: {
    gw_shasixiwusi: '沙斯西乌斯',
    gwjingtian: '经天',
    gwjingtian_info:
      '锁定技，你跳过摸牌阶段，改为获得三枚“经天”标记。你可以随时点开标记观看牌堆顶的九张牌；每名角色的回合限一次，你可以随时移去一枚标记，获得牌堆顶的一张牌。',
  },
}
