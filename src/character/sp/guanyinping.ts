export const guanyinping: Character = {
  entry: ['female', 'shu', 3, ['huxiao', 'xueji', 'wuji']],
  pairs: ['guanyu'],
  intro: '关羽之女，银屏之名出自民间传说。孙权曾为儿子求婚，关羽以“虎女焉能嫁犬子”回绝。相传她师从赵云习武，后随诸葛亮平定南中。',
  skills: {
    huxiao: {
      trigger: { source: 'damageEnd' },
      silent: true,
      filter: ({ nature, player: hurt, _notrigger }) => nature === 'fire' && !_notrigger.includes(hurt),
      content: [({ player, trigger }) => (player.storage.huxiao ??= []).add(trigger.player)],
      group: ['huxiao_draw', 'huxiao_clear'],
      subSkill: {
        // Triggers after the damage has passed along the chain, so that all damaged seats draw together.
        draw: {
          trigger: { source: 'damageAfter' },
          forced: true,
          priority: -6,
          filter: (_event, player) => player.storage.huxiao?.some((seat: Player) => seat.isIn()),
          content: [
            ({ player }) => {
              const burntSeats = player.storage.huxiao.filter((seat: Player) => seat.isIn())
              game.asyncDraw(burntSeats)
              ;(player.storage.huxiao3 ??= []).addArray(burntSeats)
              player.addTempSkill('huxiao3')
              player.markSkill('huxiao3')
            },
          ],
        },
        clear: {
          trigger: { source: 'damageAfter' },
          silent: true,
          priority: -7,
          content: [({ player }) => void delete player.storage.huxiao],
        },
      },
    },
    huxiao3: {
      mark: true,
      intro: { content: 'players' },
      onremove: true,
      // Raises the limit for all cards, but allows the additional uses only on seats that the owner has damaged with fire.
      mod: {
        cardUsable: (_card, _player, uses) => (typeof uses === 'number' ? uses + 100 : undefined),
        playerEnabled: (card, player, target) =>
          !player.storage.huxiao3.includes(target) && player.getCardUsable(card) <= 100 ? false : undefined,
      },
    },
    xueji: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he', { color: 'red' }) > 0,
      filterCard: { color: 'red' },
      position: 'he',
      filterTarget: true,
      selectTarget: () => [1, Math.max(1, _status.event.player.maxHp - _status.event.player.hp)],
      multitarget: true,
      multiline: true,
      line: 'fire',
      check: (card) => 8 - get.value(card),
      content: [
        ({ event, targets }) => {
          const unlinkedSeats = targets.filter((seat) => !seat.isLinked())
          for (const seat of unlinkedSeats) seat.link(true)
          if (!unlinkedSeats.length) event.goto(2)
        },
        () => game.delay(),
        ({ targets }) => targets[0].damage('fire'),
      ],
      ai: {
        order: 7,
        damage: true,
        threaten: 1.5,
        result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') / (target.isLinked() ? 10 : 1) },
      },
    },
    wuji: {
      audio: 2,
      skillAnimation: true,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: (_event, player) => player.getStat('damage') >= 3,
      content: [
        ({ player }) => {
          player.awakenSkill('wuji')
          player.removeSkill('huxiao')
          player.gainMaxHp()
          player.recover()
        },
        ({ player }) => {
          const blade = get.cardPile('qinglong', 'field')
          if (blade) player.gain(blade, 'gain2')
        },
      ],
    },
  },
  texts: {
    guanyinping: '关银屏',
    huxiao: '虎啸',
    huxiao_info: '锁定技，当你对一名角色造成火焰伤害后，其摸一张牌，本回合你对其使用牌没有次数限制。',
    huxiao3: '虎啸',
    xueji: '血祭',
    xueji_info:
      '出牌阶段限一次，你可以弃置一张红色牌，横置至多X名角色（X为你已损失的体力值且至少为1），然后对其中第一名角色造成1点火焰伤害。',
    wuji: '武继',
    wuji_info:
      '觉醒技，结束阶段，若你本回合造成过至少3点伤害，你失去技能【虎啸】，加1点体力上限并回复1点体力，然后从牌堆、弃牌堆或场上获得【青龙偃月刀】。',
  },
}
