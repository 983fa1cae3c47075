export const ns_duangui: Character = {
  entry: ['male', 'qun', 3, ['nscuanquan', 'nsjianning', 'nschangshi', 'nsbaquan']],
  title: '#b玩家设计·十常侍',
  filter: (mode) => mode === 'identity' && _status.mode === 'normal',
  skills: {
    nscuanquan: {
      unique: true,
      forceunique: true,
      skillAnimation: true,
      animationColor: 'thunder',
      trigger: { player: 'damageAfter' },
      forced: true,
      logTarget: () => game.zhu,
      init: (player) => void (player.storage.nscuanquan = 0),
      filter: (_event, player) => player.identity === 'zhong' && player.storage.nscuanquan === 3 && game.zhu?.isZhu,
      content: [
        ({ player }) => {
          const lord = game.zhu!
          player.awakenSkill('nscuanquan')
          ;[player.identity, lord.identity] = ['zhu', 'zhong']
          ;[player.maxHp, lord.maxHp] = [lord.maxHp, player.maxHp]
          game.zhu = player
          for (const seat of [player, lord]) {
            seat.showIdentity?.()
            seat.update()
          }
        },
      ],
      group: 'nscuanquan_count',
      subSkill: { count: { trigger: { player: 'damageEnd' }, silent: true, content: [({ player }) => void player.storage.nscuanquan++] } },
    },
    nsjianning: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.identity === 'nei',
      filterTarget: (_card, player, target) => target.countCards('h') < player.countCards('h'),
      content: [({ player, target }) => player.swapHandcards(target), ({ target }) => target.damage()],
      ai: {
        order: 10,
        result: {
          target: (player, target) => {
            if (player.countCards('h', (card) => get.value(card) >= 8) || player.countCards('h') - target.countCards('h') > 1) return 0
            return target.hp === 1 || player.countCards('h', (card) => get.value(card) < 0) ? get.damageEffect(target, player, target) : 0
          },
        },
      },
    },
    nschangshi: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.identity === 'fan',
      filterTarget: (_card, player, target) =>
        target !== player && (ui.selected.targets[0] === target || ui.selected.targets[0]?.hp !== target.hp),
      selectTarget: 2,
      multitarget: true,
      complexTarget: true,
      content: [
        ({ player, targets: [one, other] }) => {
          const gap = Math.abs(one.hp - other.hp)
          ;[one.hp, other.hp] = [other.hp, one.hp]
          one.update()
          other.update()
          if (gap === 1) player.loseHp()
          else player.die()
        },
      ],
      ai: {
        order: 10,
        result: {
          target: (player, target) => {
            if (target === game.zhu) return -1
            if (!game.zhu || get.attitude(player, target) <= 3) return 0
            const gap = game.zhu.hp - target.hp
            return gap === 1 || gap >= 3 || (gap === 2 && (player.hp === 1 || target.hp === 1)) ? gap : 0
          },
        },
      },
    },
    nsbaquan: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => player.countCards('h') > 0,
      check: (_event, player) =>
        !player.hasShan() &&
        !player.hujia &&
        player.hp <= 2 &&
        player.countCards('h') <= (player.hp === 1 ? 3 : 1) &&
        player.countCards('h', 'du') < player.hp,
      content: [
        ({ player }) => {
          const hand = player.getCards('h')
          player.discard(hand)
          player.changeHujia(hand.length)
          player.addSkill('nsbaquan_clear')
        },
      ],
      subSkill: {
        // A separate skill, because the armour must also end if the owner loses 霸权.
        clear: {
          temp: true,
          trigger: { player: 'phaseBegin' },
          forced: true,
          filter: (_event, player) => player.hujia > 0,
          content: [
            ({ player }) => {
              player.changeHujia(-player.hujia)
              game.log(player, '失去了所有护甲')
              player.removeSkill('nsbaquan_clear')
            },
          ],
        },
      },
    },
  },
  texts: {
    ns_duangui: '段珪',
    nscuanquan: '篡权',
    nscuanquan_info: '锁定技，当你第三次受到伤害后，若你是忠臣，你与主公交换身份和体力上限。',
    nsjianning: '奸佞',
    nsjianning_info: '出牌阶段限一次，若你是内奸，你可以与一名手牌比你少的角色交换手牌，然后对其造成1点伤害。',
    nschangshi: '常仕',
    nschangshi_info: '出牌阶段限一次，若你是反贼，你可以交换两名体力值不同的其他角色的体力值：若相差1点，你失去1点体力，否则你死亡。',
    nsbaquan: '霸权',
    nsbaquan_info: '结束阶段，你可以弃置所有手牌并获得等量的护甲；你的下个准备阶段，你失去所有护甲。',
  },
}
