export const swd_septem: Character = {
  entry: ['male', 'qun', 4, ['jiying', 'liaoyuan', 'yishan']],
  pairs: ['swd_nicole', 'swd_kama', 'swd_weida', 'swd_wangsiyue', 'swd_huiyan'],
  intro: '法兰克王国的骑士，奉命东行寻访战无不胜之法。他越过地中海与大漠，直抵大唐，终于明白真正的不败在于止息干戈。',
  skills: {
    jiying: {
      mod: {
        targetInRange: ({ name }) => {
          if (name === 'sha') return true
        },
      },
    },
    liaoyuan: {
      alter: true,
      trigger: { player: 'shaBegin' },
      direct: true,
      group: ['liaoyuan2', 'liaoyuan3'],
      filter: ({ cards }, player) => get.itemtype(cards) === 'cards' && player.hasCard((card) => get.suit(card) === get.suit(cards), 'he'),
      content: [
        ({ event, player }) => {
          player.storage.liaoyuan = 0
          event.num = 0
        },
        ({ player, trigger, num }) => {
          const { target, cards } = trigger
          const hurts = get.attitude(player, target) < 0 && get.effect(target, { name: 'sha' }, player, player) > 0
          player
            .chooseToDiscard('he', { suit: get.suit(cards) }, get.prompt('liaoyuan'))
            .set('logSkill', num ? undefined : 'liaoyuan')
            .set('$hurts', hurts)
            .set('ai', (card) => (_status.event.$hurts ? 7 - get.value(card) : 0))
        },
        ({ event, player, trigger, result }) => {
          if (result.bool) event.num++
          if (result.bool && !get.is.altered('liaoyuan') && player.countCards('he', { suit: get.suit(trigger.cards) })) event.goto(1)
          else if (!event.num) event.finish()
        },
        ({ trigger, num }) => {
          const choice = trigger.target.chooseToRespond({ name: 'shan' }, '请打出一张闪响应燎原')
          if (num > 1) choice.set('prompt2', `共需额外打出${num}张闪`)
        },
        ({ event, player, trigger, result, num }) => {
          if (!result.bool) {
            trigger.dropReactions()
            trigger.directHit = true
            player.storage.liaoyuan = num
          } else if (--event.num) event.goto(3)
        },
      ],
    },
    liaoyuan2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      popup: false,
      filter: (event, player) => event.card?.name === 'sha' && player.storage.liaoyuan > 0 && event.notLink(),
      content: [
        ({ player, trigger }) => {
          trigger.num += player.storage.liaoyuan
          player.storage.liaoyuan = 0
        },
      ],
    },
    liaoyuan3: { trigger: { player: 'shaEnd' }, silent: true, content: [({ player }) => void (player.storage.liaoyuan = 0)] },
    yishan: {
      trigger: { player: 'damageEnd' },
      notemp: true,
      group: 'yishan2',
      mark: true,
      init: (player) => {
        player.storage.yishan = []
        player.syncStorage('yishan')
      },
      /** Returns the lost cards that can be taken back, the last one first. */
      $listRecoverableCards: (player: Player): Card[] =>
        (player.storage.yishan ?? []).filter(
          // In replays, cards have no position.
          (card: Card) => _status.video || (get.owner(card) !== player && (get.position(card) ?? 's') !== 's'),
        ),
      filter: (_event, player) => lib.skill.yishan.$listRecoverableCards(player).length > 0,
      content: [
        ({ player }) => {
          const lost: Card[] = lib.skill.yishan.$listRecoverableCards(player)
          player.gain(lost.splice(0, 2), 'gain2')
          player.storage.yishan = lost
          player.syncStorage('yishan')
        },
      ],
      intro: {
        nocount: true,
        onunmark: (lost) => void lost.splice(0),
        mark: (dialog, _lost, player) => {
          const cards = lib.skill.yishan.$listRecoverableCards(player).slice(0, 4)
          dialog.addText('最近失去的牌')
          if (cards.length) dialog.addAuto(cards)
          else dialog.addText('（无）')
        },
        content: (_lost: Card[], player: Player) =>
          '最近失去的牌：' + (get.translation(lib.skill.yishan.$listRecoverableCards(player).slice(0, 4)) || '无'),
      },
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            const latest: Card[] = target.storage.yishan?.slice(0, 2) ?? []
            if (!latest.length) return 1.5
            return latest.some(({ name }) => name === 'tao') ? [0, 2] : [1, 1]
          },
        },
      },
    },
    yishan2: {
      trigger: { player: 'loseEnd' },
      silent: true,
      content: [
        ({ player, trigger }) => {
          player.storage.yishan = [...new Set([...trigger.cards.toReversed(), ...player.storage.yishan])]
          player.syncStorage('yishan')
        },
      ],
    },
  },
  texts: {
    swd_septem: '赛特',
    jiying: '疾鹰',
    jiying_info: '锁定技，你使用【杀】无距离限制。',
    liaoyuan: '燎原',
    liaoyuan_info:
      '每当你使用【杀】指定目标后，你可以弃置任意张与此【杀】花色相同的牌，令目标额外打出等量的【闪】；每少打出一张，此【杀】的伤害+1，且不能再被闪避。',
    liaoyuan_info_alter:
      '每当你使用【杀】指定目标后，你可以弃置一张与此【杀】花色相同的牌，令目标额外打出一张【闪】，否则此【杀】不可闪避且伤害+1。',
    yishan: '异闪',
    yishan_info: '每当你受到伤害后，你可以重新获得你最近失去的两张牌。',
    yishan2: '异闪',
  },
}
