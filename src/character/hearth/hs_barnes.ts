import { createDerivedKind } from './derived.ts'

export const hs_barnes: Character = {
  entry: ['male', 'shu', 4, ['hsnitai']],
  skills: {
    hsnitai: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      onremove: (player) => player.removeSkill('hsnitai_card'),
      video: (_player, [skills, name]) => lib.skill.hsnitai.process!(skills, name),
      /** Defines a card that shows this character and offers these skills. An existing card keeps its skills. */
      process: (skills: string[], name: string) => {
        const id = 'hsnitai_' + name
        if (lib.card[id]) return
        lib.card[id] = { ...get.copy(lib.skill.hsnitai.$card), image: 'character:' + name, skills }
        lib.translate[id] = get.translation(name)
        lib.translate[id + '_info'] =
          `出牌阶段对自己使用，获得${get.translation(name)}的一个技能（替换前一个以此法获得的技能，效果持续两回合）。`
        lib.translate[id + '_append'] = skills
          .map((skill) => `<div class="skill">【${get.translation(skill)}】</div><div>${get.skillInfoTranslation(skill)}</div>`)
          .join('<br>')
      },
      content: [
        ({ player }) => {
          const roster = lib.characterPack.hearth
          const held = game.expandSkills(player.getSkills())
          const candidates = get.gainableSkills((_info, skill, name) => name in roster && !held.includes(skill))
          if (!candidates.length) return
          const picked = candidates.randomGet()
          const name = Object.keys(roster)
            .filter((id) => roster[id][3].includes(picked))
            .randomGet()
          const skills = [picked, ...roster[name][3].filter((skill) => skill !== picked && candidates.includes(skill))]
          game.addVideo('skill', player, ['hsnitai', [skills, name]])
          lib.skill.hsnitai.process!(skills, name)
          player.gainNew('hsnitai_' + name)
        },
      ],
      $card: {
        ...createDerivedKind('hs_barnes', 'character'),
        selectTarget: -1,
        filterTarget: (_card, player, target) => target === player,
        content: [
          ({ event, target, card }) => {
            const offered = lib.card[card.name].skills!.filter((skill) => !target.hasSkill(skill))
            if (!offered.length) event.finish()
            else if (offered.length === 1) event.$skill = offered[0]
            else target.chooseSkill(offered)
          },
          ({ event, player, target, card, result }) => {
            const skill = event.$skill ?? result.control
            const shown = get.itemtype(card) === 'card' ? (card as Card) : game.createCard(card)
            player.popup(skill)
            target.$gain2(shown)
            target.removeSkill('hsnitai_card')
            Object.assign(target.storage, { hsnitai_card: shown, hsnitai_card_count: 1, hsnitai_card_skill: skill })
            target.syncStorage('hsnitai_card')
            target.syncStorage('hsnitai_card_skill')
            target.addAdditionalSkill('hsnitai_card', skill)
            target.addSkill('hsnitai_card')
            game.log(target, '获得技能', `【${get.translation(skill)}】`)
          },
        ],
        ai: {
          order: () => (_status.event.player.hasSkill('hsnitai_card') ? 1 : 9),
          result: { target: (player) => (!player.hasSkill('hsnitai_card') || player.needsToDiscard() ? 1 : 0) },
        },
      } satisfies CardKind,
      subSkill: {
        card: {
          mark: 'card',
          onremove: ['hsnitai_card', 'hsnitai_card_count', 'hsnitai_card_skill'],
          intro: {
            content: (_card: Card, { storage }: Player) =>
              `【${get.translation(storage.hsnitai_card_skill)}】<br>${get.skillInfoTranslation(storage.hsnitai_card_skill)}`,
          },
          trigger: { player: 'phaseUseBegin' },
          priority: -10,
          silent: true,
          content: [
            ({ player }) => {
              if (player.storage.hsnitai_card_count-- <= 0) player.removeSkill('hsnitai_card')
            },
          ],
        },
      },
    },
  },
  texts: {
    hs_barnes: '巴内斯',
    hsnitai: '拟态',
    hsnitai_info: '锁定技，出牌阶段开始时，你获得一张随机角色的技能牌。',
  },
}
