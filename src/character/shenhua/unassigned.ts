import { redirectDamage } from './xiaoqiao.ts'

/** Skills and names that no character of this pack uses. */
export default {
  characterIntro: {
    yuji: '琅琊人，东汉末年道士，往来吴会之间，烧香读道书，制符水治病，吴人多信奉之。孙策恶其惑众，将他斩首示众。相传此后孙策常见其形影，对镜则见于镜中，终至金疮迸裂而死。',
  },
  skill: {
    guhuo: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      chooseButton: {
        dialog: () => {
          const tricks = ['taoyuan', 'wugu', 'juedou', 'huogong', 'jiedao', 'tiesuo', 'guohe', 'shunshou', 'wuzhong', 'wanjian', 'nanman']
          const rows = [...['sha', 'tao', 'jiu'].map((name) => ['基本', '', name]), ...tricks.map((name) => ['锦囊', '', name])]
          return ui.create.dialog('蛊惑', [rows, 'vcard'])
        },
        filter: ({ link: [, , name] }, player) => lib.filter.filterCard({ name }, player, _status.event.getParent()),
        check: ({ link: [, , name] }) => {
          const { player } = _status.event
          const heals = player.countCards('h', 'tao') > 0 && (player.countCards('h', 'wuzhong') ? player.hp === 1 : player.isDamaged())
          const wanted = heals ? 'tao' : player.countCards('h', 'wuzhong') ? 'wuzhong' : undefined
          return name === wanted ? 2 : 1
        },
        backup: ([[, , name]]) => ({
          filterCard: true,
          selectCard: -1,
          viewAs: { name },
          popname: true,
          audio: 'guhuo',
          ai1: () => 1,
        }),
        prompt: ([[, , name]]) => `将全部手牌当${get.translation(name)}使用`,
      },
      ai: {
        order: 1,
        threaten: 1.6,
        result: {
          player: (player) => {
            const cards = player.getCards('h')
            if (cards.length >= 3 && player.hp >= 3) return 0
            const worth = cards.reduce((sum, card) => sum + Math.max(0, get.value(card, player, 'raw')), 0) / cards.length
            return 12 - worth * Math.min(cards.length, player.hp)
          },
        },
      },
    },
    jiewei: {
      audio: 2,
      trigger: { player: 'turnOverEnd' },
      direct: true,
      content: [
        ({ player }) =>
          player
            .chooseToUse(
              (card: CardLike, player: Player) => ['trick', 'equip'].includes(get.type2(card)!) && lib.filter.filterCard(card, player),
              '是否使用一张锦囊牌或装备牌？',
            )
            .set('logSkill', 'jiewei'),
        ({ event, player, result }) => {
          if (!result.bool) return event.finish()
          const type = get.type(result.used)!
          event.position = type === 'equip' ? 'e' : 'j'
          if (!game.hasPlayer((seat) => seat.countCards(event.position) > 0)) return event.finish()
          player
            .chooseTarget(
              `是否弃置场上的一张${get.translation(type)}牌？`,
              (_card: unknown, _player: Player, target: Player) => target.countCards(_status.event.$zone) > 0,
            )
            .set('$zone', event.position)
            .set('ai', (target: Player) => {
              const attitude = get.attitude(_status.event.player, target)
              return _status.event.$zone === 'e' ? -attitude : attitude
            })
        },
        ({ event, player, result }) => {
          if (!result.bool) return
          const [target] = result.targets
          player.line(target, 'green')
          player.discardPlayerCard(target, event.position, true)
        },
      ],
    },
    xintianxiang: {
      inherit: 'retianxiang',
      $companion: 'xintianxiang2',
      position: 'he',
      filter: ({ num }, player) => num > 0 && player.countCards('he', { suit: 'heart' }) > 0 && !player.hasSkill('xintianxiang3'),
      content: [...redirectDamage, ({ player, target }) => void (target.storage.xintianxiang = player)],
    },
    xintianxiang2: {
      vanish: true,
      trigger: { player: ['damageAfter', 'damageCancelled', 'damageZero'] },
      silent: true,
      filter: (_event, player) => player.storage.xintianxiang.isAlive(),
      content: [
        ({ event, player }) => {
          const owner: Player = player.storage.xintianxiang
          event.source = owner
          event.num = player.maxHp - player.hp
          const name = get.translation(player)
          const attitude = get.attitude(owner, player)
          const protects = event.num < 2 ? attitude > 0 && !player.hasSkillTag('maixie') : attitude < 0
          owner.chooseControlList(
            [`令${name}摸${get.cnNumber(event.num)}张牌`, `令${name}防止造成和受到的所有伤害且天香失效直到你下一回合开始`],
            true,
          ).choice = protects ? 1 : 0
        },
        ({ player, source, num, result }) => {
          if (result.index === 0) player.draw(num)
          else {
            source.addSkill('xintianxiang3')
            source.storage.xintianxiang3 = player
            player.addSkill('xintianxiang4')
          }
          player.removeSkill('xintianxiang2')
          delete player.storage.xintianxiang
        },
      ],
    },
    xintianxiang3: {
      trigger: { player: ['phaseBegin', 'dieBegin'] },
      silent: true,
      onremove: true,
      content: [
        ({ player }) => {
          player.storage.xintianxiang3.removeSkill('xintianxiang4')
          player.removeSkill('xintianxiang3')
        },
      ],
    },
    xintianxiang4: {
      trigger: { source: 'damageBefore', player: 'damageBefore' },
      forced: true,
      priority: 15,
      mark: true,
      intro: { content: '防止造成和受到的一切伤害' },
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        nofire: true,
        nothunder: true,
        nodamage: true,
        notrick: true,
        notricksource: true,
        effect: {
          target: (card) => {
            if (get.tag(card, 'damage')) return 'zeroplayertarget'
          },
          player: (card) => {
            if (get.tag(card, 'damage')) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  translate: {
    yuji: '于吉',
    guhuo: '蛊惑',
    guhuo_info: '出牌阶段限一次，你可以将所有手牌当任意一张基本牌或普通锦囊牌使用。',
    jiewei: '解围',
    jiewei_info: '当你翻面后，你可以使用一张锦囊牌或装备牌，然后你可以弃置场上的一张同类别的牌。',
    xintianxiang: '天香',
    xintianxiang_info:
      '当你受到伤害时，你可以弃置一张红桃牌，将此伤害转移给一名其他角色，然后你选择一项：1.令其摸X张牌（X为其已损失的体力值）；2.直到你的下回合开始，防止其造成和受到的所有伤害，且【天香】失效。',
    xintianxiang3: '天香',
    xintianxiang4: '天香',
  },
} satisfies Partial<CharacterPack>
