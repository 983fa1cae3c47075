import { treasure } from '../treasures.ts'

export const gz_jun_liubei: Character = {
  entry: ['male', 'shu', 4, ['zhangwu', 'jizhao', 'shouyue', 'wuhujiangdaqi']],
  skills: {
    zhangwu: {
      unique: true,
      forceunique: true,
      group: ['zhangwu_gain', 'zhangwu_clear', 'zhangwu_count1', 'zhangwu_count2', 'zhangwu_count3'],
      $listLostSwords: ({ stockcards }: GameEvent): Card[] => stockcards!.filter(({ name }) => name === 'feilongduofeng'),
      /** Whether another seat takes the lost cards. */
      $isTaken: (loss: GameEvent): boolean => {
        const { name, player } = loss.getParent()
        return (name === 'gain' || name === 'equip') && player !== loss.player
      },
      /** Returns the swords that others have equipped, those in the discard pile, and those that the ruler has lost in this turn. */
      $listClaimableSwords: (player: Player): Card[] => {
        const equippedByOthers = game.players.flatMap((seat) => (seat === player ? [] : seat.getCards('e', 'feilongduofeng')))
        const lost = player
          .stashed('zhangwu')
          .filter((card) => !player.getCards('hej').includes(card) && 'hejd'.includes(get.position(card)!))
        return [...new Set([...equippedByOthers, ...get.inDiscardPile('feilongduofeng'), ...lost])]
      },
      $putUnderPile: (player: Player, cards: Card[]): void => {
        player.storage.zhangwu?.removeArray(cards)
        player.showCards(cards, get.translation(player) + '发动了【章武】')
        game.putOnPile(cards, 'bottom')
        game.log(player, '将', cards, '置于牌堆底')
        player.draw(2)
      },
      subSkill: {
        gain: {
          trigger: {
            global: [
              'discardAfter',
              'respondAfter',
              'useCardAfter',
              'equipAfter',
              'judgeAfter',
              'useSkillAfter',
              'phaseDrawBegin',
              'phaseAfter',
            ],
          },
          forced: true,
          filter: (_event, player) => lib.skill.zhangwu.$listClaimableSwords(player).length,
          content: [
            ({ trigger }) => {
              if (trigger.name === 'equip' || trigger.name === 'respond' || trigger.delay === false) game.delay()
            },
            ({ event, player }) => {
              const claimable: Card[] = lib.skill.zhangwu.$listClaimableSwords(player)
              event.cards = claimable.filter((card) => player.storage.zhangwu?.includes(card))
              const gained = claimable.filter((card) => !event.cards.includes(card))
              const holder = game.players.find((seat) => seat.getCards('e').includes(gained[0]))
              if (holder) {
                player.line(holder, 'green')
                player.gain(gained, holder, 'give')
              } else if (gained.length) player.gain(gained, 'gain2')
              game.delay()
            },
            ({ player, cards }) => {
              if (cards.length) lib.skill.zhangwu.$putUnderPile(player, cards)
            },
          ],
        },
        clear: {
          trigger: { global: 'phaseAfter' },
          silent: true,
          filter: (_event, player) => player.storage.zhangwu,
          content: [({ player }) => void delete player.storage.zhangwu],
        },
        count1: {
          trigger: { player: 'loseAfter' },
          silent: true,
          filter: (event) => lib.skill.zhangwu.$listLostSwords(event).length && !lib.skill.zhangwu.$isTaken(event),
          content: [({ player, trigger }) => (player.storage.zhangwu ??= []).addArray(lib.skill.zhangwu.$listLostSwords(trigger))],
        },
        count2: {
          trigger: { player: 'loseAfter' },
          forced: true,
          filter: (event) => lib.skill.zhangwu.$listLostSwords(event).length && lib.skill.zhangwu.$isTaken(event),
          content: [
            ({ player, trigger }) => {
              const swords: Card[] = lib.skill.zhangwu.$listLostSwords(trigger)
              const taking = trigger.getParent()
              if (taking.name === 'gain') taking.cards = taking.cards.filter((card) => !swords.includes(card))
              else taking.cancel()
              lib.skill.zhangwu.$putUnderPile(player, swords)
            },
          ],
        },
        count3: {
          trigger: { global: 'equipBefore' },
          forced: true,
          filter: (event, player) => event.player !== player && player.storage.zhangwu?.includes(event.card),
          content: [
            ({ player, trigger }) => {
              trigger.cancel()
              lib.skill.zhangwu.$putUnderPile(player, [trigger.card])
            },
          ],
        },
      },
      ai: { threaten: 2 },
    },
    jizhao: {
      unique: true,
      mark: true,
      marktext: '诏',
      intro: { content: 'limited' },
      skillAnimation: true,
      animationColor: 'fire',
      derivation: 'gzrende',
      init: (player) => void (player.storage.jizhao = false),
      enable: 'chooseToUse',
      filter: ({ type, dying }, player) => !player.storage.jizhao && type === 'dying' && dying === player,
      content: [
        ({ player }) => {
          player.awakenSkill('jizhao')
          const missing = player.maxHp - player.countCards('h')
          if (missing > 0) player.draw(missing)
        },
        ({ player }) => {
          if (player.hp < 2) player.recover(2 - player.hp)
        },
        ({ player }) => {
          player.removeSkill(['shouyue', 'wuhujiangdaqi'])
          player.addSkill('gzrende')
        },
      ],
      ai: { order: 1, save: true, skillTagFilter: (player) => !player.storage.jizhao && player.hp <= 0, result: { player: 10 } },
    },
    // If a ruler has this skill, five skills of characters in the same kingdom are stronger.
    shouyue: { unique: true, forceunique: true, mark: true, group: 'wuhujiangdaqi', derivation: 'wuhujiangdaqi' },
    wuhujiangdaqi: { ...treasure, intro: { mark: (dialog, _cards, player) => get.treasureintro(dialog, 'wuhujiangdaqi', player) } },
  },
  texts: {
    gz_jun_liubei: '君刘备',
    zhangwu: '章武',
    zhangwu_info:
      '锁定技，当【飞龙夺凤】进入弃牌堆或其他角色的装备区后，你获得之；当你失去【飞龙夺凤】时，展示之并将其置于牌堆底，然后你摸两张牌。',
    jizhao: '激诏',
    jizhao_info: '每局游戏限一次，当你处于濒死状态时，你可以将手牌补至体力上限，将体力回复至2点，然后失去技能【授钺】并获得技能【仁德】。',
    shouyue: '授钺',
    shouyue_info: '君主技，只要此武将牌处于明置状态，你便拥有“五虎将大旗”。',
    wuhujiangdaqi: '五虎将大旗',
    wuhujiangdaqi_info:
      '蜀势力角色的下列技能改为：<ul><li>武圣：可以将任意一张牌当【杀】使用或打出<li>咆哮：使用的【杀】无视防具<li>龙胆：每发动一次，摸一张牌<li>烈弓：攻击范围+1<li>铁骑：判定结果不为黑桃即生效</ul>',
    wuhujiangdaqi_bg: '旗',
    wuhujiangdaqi_ab: '将旗',
  },
}
