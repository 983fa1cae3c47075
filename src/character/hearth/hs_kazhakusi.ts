import { createDerivedKind } from './derived.ts'

export const hs_kazhakusi: Character = {
  entry: ['male', 'shu', 3, ['lianjin']],
  intro: '暗巷里的炼金大师，什么都敢往坩埚里扔。没有两瓶药水是一样的，连他自己也说不准喝下去会怎样。',
  skills: {
    lianjin: {
      enable: 'phaseUse',
      usable: 1,
      group: 'lianjin_discard',
      /** Returns the cards that a potion can contain: equipment, and cards that target one seat or all seats. */
      $listComponents: () => {
        const usable = get.inpile((name) => {
          const { enable, filterTarget, selectTarget } = lib.card[name]
          return name !== 'chuansongmen' && !name.includes('_') && enable && filterTarget && typeof selectTarget !== 'function'
        })
        const targetsOneOrAll = (name: string) => ['1,1', '-1,-1'].includes(String(get.select(lib.card[name].selectTarget)))
        return [
          usable.filter((name) => get.type(name) !== 'equip' && targetsOneOrAll(name)),
          usable.filter((name) => get.type(name) === 'equip'),
        ]
      },
      /** Returns whether the component affects all possible targets at once. */
      $isArea: (name: string) => {
        const { type, selectTarget, modTarget } = lib.card[name]
        return type !== 'equip' && get.select(selectTarget)[1] === -1 && !modTarget
      },
      filter: (_event, player) => {
        const [spells, equipment] = lib.skill.lianjin.$listComponents()
        return spells.length >= (equipment.length ? 2 : 3) && player.hasCard((card) => get.type(card) !== 'hsyaoshui')
      },
      filterCard: (card) => get.type(card) !== 'hsyaoshui',
      check: (card) => 8 - get.value(card),
      video: (_player, names) => lib.skill.lianjin.process!(names),
      /** Defines the potion made of these components and returns its id. */
      process: (names: string[]) => {
        const { template, $isArea } = lib.skill.lianjin
        const id = 'hsyaoshui_' + names.join('_')
        const isAimed = names.some((name) => get.type(name) !== 'equip' && !$isArea(name))
        lib.card[id] ??= { ...get.copy(template), names, selectTarget: isAimed ? 1 : -1 }
        lib.translate[id] = '药水'
        lib.translate[id + '_info'] = names.map((name) => get.translation(name)).join('、')
        return id
      },
      content: [
        ({ player, cards: [{ suit, number }] }) => {
          const [spells, equipment]: string[][] = lib.skill.lianjin.$listComponents()
          const worn = spells.length < 3 || Math.random() < 0.5 ? equipment.randomGets(1) : []
          const names = [...worn, ...spells.randomGets(3 - worn.length)].sort()
          game.addVideo('skill', player, ['lianjin', names])
          player.gainNew({ name: lib.skill.lianjin.process!(names), suit, number })
        },
      ],
      template: {
        ...createDerivedKind('hs_kazhakusi', 'hsyaoshui'),
        image: 'card/hsyaoshui',
        multitarget: true,
        multiline: true,
        filterTarget: (card, player, target) =>
          lib.card[card.name].names!.every(
            (name) =>
              lib.skill.lianjin.$isArea(name) ||
              ((get.type(name) !== 'equip' || target === player) && lib.filter.targetEnabled2({ name }, player, target)),
          ),
        content: [
          ({ event, card }) => void (event.$names = lib.card[card.name].names!.slice()),
          ({ event, player, target, card }) => {
            const name: string = event.$names.shift()
            const isArea = lib.skill.lianjin.$isArea(name)
            if (!isArea && !target.isAlive()) return
            if (event.$names.length) event.redo()
            const targets = isArea ? game.filterPlayer((seat) => player.canUse(name, seat)).sortBySeat(player) : [target]
            if (targets.length) player.useCard(game.createCard(name, card.suit, card.number), targets, 'noai')
            player.addExpose(0.2)
          },
        ],
        ai: {
          order: 9.1,
          result: {
            target: (player, target, card) => {
              const names = lib.card[card?.name]?.names ?? []
              if (names.includes('xingjiegoutong') && target.countCards('h') >= 3) return -1
              const effects = names
                .filter((name) => !lib.skill.lianjin.$isArea(name))
                .map((name) => get.effect(target, { name }, player, target))
              return effects.reduce((sum, effect) => sum + (effect > 0 ? 1 : effect < 0 ? -0.9 : 0), 0)
            },
          },
        },
      },
      subSkill: {
        discard: {
          trigger: { player: 'discardAfter' },
          forced: true,
          filter: ({ cards }) => cards.some(({ name }) => lib.card[name].names),
          content: [
            ({ player, trigger }) =>
              player.gain(
                trigger.cards.flatMap(({ name }) => lib.card[name].names?.randomGet() ?? []).map((name) => game.createCard(name)),
                'draw2',
                'log',
              ),
          ],
        },
      },
      ai: { order: 9, result: { player: 1 }, threaten: 1.4 },
    },
  },
  texts: {
    hs_kazhakusi: '卡扎库斯',
    lianjin: '炼金',
    lianjin_info:
      '出牌阶段限一次，你可以弃置一张不是药水的手牌，获得一张由三张随机牌组成的药水（使用时依次使用这三张牌）；当你弃置药水后，你随机获得其中的一张牌。',
  },
}

declare global {
  interface Skill {
    /** The shared properties of all cards that this skill creates. */
    template?: CardKind
  }
  interface CardKind {
    /** The components of a potion. */
    names?: string[]
  }
}
