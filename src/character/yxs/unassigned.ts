/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    cike: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ player, trigger, result }) => {
          if (result.bool) trigger.directHit = true
          else if (trigger.target.countCards('he')) player.discardPlayerCard(trigger.target, 'he')
        },
      ],
      ai: { threaten: 1.2 },
    },
    oldbolehuiyan: {
      trigger: { global: 'judgeBegin' },
      direct: true,
      priority: 11,
      filter: (event, player) => event.player !== player,
      content: [
        ({ player, trigger }) =>
          player
            .chooseControl('heart2', 'diamond2', 'club2', 'spade2', 'cancel2', [0, 1, 2, 3].randomGet())
            .set('prompt', `慧眼：预言${get.translation(trigger.player)}的${trigger.judgestr}判定`)
            .orEnd(),
        ({ player, result: { control } }) => {
          game.log(player, '预言判定结果为' + get.translation(control))
          player.storage.bolehuiyan = control.slice(0, -1)
          player.popup(control)
          game.delay()
        },
      ],
      group: 'oldbolehuiyan2',
    },
    oldbolehuiyan2: {
      trigger: { global: 'judgeEnd' },
      silent: true,
      filter: (_event, player) => lib.suit.includes(player.storage.bolehuiyan),
      content: [
        ({ player, trigger }) => {
          const suit = player.storage.bolehuiyan
          delete player.storage.bolehuiyan
          if (get.color({ suit }) !== trigger.result!.color) return
          const isExact = suit === trigger.result!.suit
          if (isExact) game.log(player, '预言成功')
          player.popup('洗具')
          player.draw(isExact ? 2 : 1)
        },
      ],
    },
    jieyong3: {
      trigger: { player: 'useCardBefore' },
      silent: true,
      filter: ({ skill }) => skill === 'jieyong2',
      content: [
        ({ player, trigger }) => {
          player.popup(trigger.card.name)
          player.getStat('skill').jieyong = player.countSkill('jieyong') + 1
        },
      ],
    },
    jieyong4: {},
    jieyong5: {},
    jieyong6: {},
    feiming: {
      trigger: { player: 'damageEnd' },
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source !== player,
      check: ({ source }, player) => get.attitude(player, source) <= 0,
      content: [
        ({ trigger }) =>
          trigger.source.chooseCard('交出一张红桃牌或流失一点体力', { suit: 'heart' }).set('ai', (card) => 6 - get.value(card)),
        ({ player, trigger: { source }, result }) => (result.bool ? source.give(result.cards, player) : source.loseHp()),
      ],
      ai: { maixie_defend: true, effect: { target: (card) => (get.tag(card, 'damage') ? [1, 0, 0, -1] : undefined) } },
    },
    fanpu_old: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.storage.tongling >= 3,
      prompt: '令自己不能成为杀的目标直到下个回合开始（选择自己），或对攻击范围内的一名其他角色造成一点伤害',
      filterTarget: (_card, player, target) => target === player || get.distance(player, target, 'attack') <= 1,
      content: [
        ({ player, target }) => {
          player.changeMarks('tongling', -3)
          if (target === player) player.addTempSkill('fanpu_old_disable', { player: 'phaseBegin' })
          else target.damage()
        },
      ],
      subSkill: {
        disable: {
          mod: { targetEnabled: (card) => (card.name === 'sha' ? false : undefined) },
          mark: true,
          marktext: '扑',
          intro: { name: '反扑', content: '不能成为杀的目标' },
        },
      },
      ai: {
        combo: 'tongling',
        order: 2,
        result: {
          target: (player, target) => {
            if (target !== player) return get.damageEffect(target, player, target)
            return player.hp <= 2 && !player.hasCard('shan') ? 2 : 0
          },
        },
      },
    },
  },
  characterIntro: {
    yxs_jinke:
      '战国末年卫国人，好读书击剑，游历到燕国，被太子丹尊为上卿。他带着樊於期的首级与督亢地图入秦行刺，在易水边唱出“风萧萧兮易水寒，壮士一去兮不复还”。图穷匕见，刺秦王不中，死于殿上。',
  },
  translate: {
    yxs_jinke: '荆轲',
    yxs_guanyu: '关羽',
    cike: '刺客',
    cike_info: '当你使用【杀】指定目标后，你可以进行判定：若结果为红色，此【杀】不能被闪避；否则你可以弃置其一张牌。',
    yjujian: '拒谏',
    baye: '霸业',
    budao: '补刀',
    shangtong: '尚同',
    yxsrenwang: '人望',
    shiwei: '施威',
    yxswushuang: '无双',
    xiaoyong: '骁勇',
    qinzheng: '亲征',
    juma: '拒马',
    feiming: '非命',
    feiming_info: '当你受到其他角色造成的伤害后，你可以令其选择一项：交给你一张红桃手牌，或失去1点体力。',
  },
} satisfies Partial<CharacterPack>
