export const sp_xiahoudun: Character = {
  entry: ['male', 'wei', 4, ['fenyong', 'xuehen']],
  skills: {
    fenyong: { trigger: { player: 'damageEnd' }, content: [({ player }) => player.addTempSkill('fenyong2')] },
    fenyong2: {
      trigger: { player: 'damageBefore' },
      forced: true,
      mark: true,
      intro: { content: '防止你受到的所有伤害' },
      content: [({ trigger }) => trigger.cancel()],
      ai: { nofire: true, nothunder: true, nodamage: true, effect: { target: (card) => (get.tag(card, 'damage') ? [0, 0] : undefined) } },
    },
    xuehen: {
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (event, player) => player.hasSkill('fenyong2') && event.player.isAlive(),
      content: [
        ({ event, player, trigger: { player: foe } }) => {
          player.removeSkill('fenyong2')
          const lost = (event.num = player.maxHp - player.hp)
          const held = foe.countCards('he')
          const strips = get.attitude(player, foe) < 0 && held >= 2 && (lost > 3 || held <= 2 * lost - 1)
          player
            .chooseControl('弃牌', '出杀')
            .set('prompt', `弃置${get.translation(foe)}${get.cnNumber(lost)}张牌，或对任意一名角色使用一张杀`)
            .set('choice', strips ? 0 : 1)
        },
        ({ player, num, result, trigger: { player: foe } }) => {
          if (result.control === '出杀') return player.askUse({ name: 'sha' }, { prompt: '选择一个出杀目标', forced: true, skill: false })
          player.line(foe, 'green')
          if (num > 0) player.discardPlayerCard(foe, 'he', num, true)
        },
      ],
    },
  },
  texts: {
    sp_xiahoudun: 'sp夏侯惇',
    fenyong: '愤勇',
    fenyong_info: '当你受到伤害后，你可以获得“愤勇”标记直到回合结束；你有此标记时，防止你受到的所有伤害。',
    fenyong2: '愤勇',
    fenyong2_bg: '勇',
    xuehen: '雪恨',
    xuehen_info:
      '锁定技，一名角色的结束阶段，若你有“愤勇”标记，你移去之并选择一项：1.弃置该角色X张牌（X为你已损失的体力值）；2.视为对任意一名其他角色使用一张【杀】。',
  },
}
