/** Unused skills that give other skills. */
export default {
  skill: {
    qianghua2: {},
    maoxian_old: {
      unique: true,
      enable: 'phaseUse',
      usable: 2,
      direct: true,
      delay: 0,
      onremove: (player) => {
        player.removeAdditionalSkill('maoxian')
        player.unmarkSkill('maoxian')
      },
      content: [
        ({ event, player }) => {
          const lenders: Record<string, [Player, string]> = (event.$lenders = {})
          for (const seat of game.filterPlayer((other) => other !== player))
            for (const name of [seat.name, seat.name1, seat.name2])
              for (const skill of lib.character[name!]?.[3] ?? [])
                if (
                  lib.skill[skill] &&
                  !lib.skill[skill].unique &&
                  lib.translate[skill + '_info'] &&
                  !player.additionalSkills.maoxian?.includes(skill)
                )
                  lenders[skill] = [seat, name!]
          player.chooseSkill(Object.keys(lenders).randomGets(3), { prompt: '选择一项作为你的技能' }).orEnd()
        },
        ({ event, player, result: { control: skill } }) => {
          const [lender, name]: [Player, string] = event.$lenders[skill]
          player.addAdditionalSkill('maoxian', skill)
          player.announceSkill(skill)
          if (lender.name !== name && (lender.name2 !== name || lender.isUnseen(1))) return
          player.line(lender, 'green')
          player.markSkillCharacter('maoxian', name, get.translation(skill), get.skillInfoTranslation(skill))
        },
      ],
      ai: { order: 11, result: { player: (player) => (player.countSkill('maoxian_old') ? 0 : 1) } },
    },
    peiyu_old: {
      enable: 'phaseUse',
      group: 'peiyu_old2',
      position: 'he',
      filterCard: true,
      filterTarget: true,
      check: (card) => 6 - get.value(card),
      content: [
        ({ event, player, target }) => {
          const held: string[] = lib.skill.tuteng.$listOwnTotems(target)
          const missing: string[] = lib.skill.tuteng.$allTotems.filter((totem: string) => !held.includes(totem))
          if (!missing.length) return event.finish()
          const givers = (target.storage.peiyu ??= {})
          for (const totem in givers) if (givers[totem] === player) delete givers[totem]
          if (!held.length) return void (event.$picks = [missing.randomGet()])
          const healing = target.isDamaged() && ['tuteng1', 'tuteng3'].find((totem) => missing.includes(totem))
          const gained = healing || (missing.filter((totem) => totem !== 'tuteng1').randomGet() ?? 'tuteng1')
          const dropped = target.isHealthy() && held.includes('tuteng1') ? 'tuteng1' : held.randomGet()
          const createRows = (totems: string[]) => [totems.map((totem) => ['', '', totem]), 'vcard']
          target
            .chooseButton(['选择一个图腾', createRows(missing), '替换一个已有图腾', createRows(held)], 2, true)
            .set('$held', held)
            .set('$best', [gained, dropped])
            .set('filterButton', ({ link }) =>
              ui.selected.buttons.every((other) => _status.event.$held.includes(other.link[2]) !== _status.event.$held.includes(link[2])),
            )
            .set('ai', ({ link }) => Number(_status.event.$best.includes(link[2])))
        },
        ({ event, player, target, result }) => {
          for (const totem of event.$picks ?? result.links.map((link) => link[2]))
            if (target.skills.includes(totem)) target.removeSkill(totem)
            else {
              target.addSkill(totem)
              target.storage.peiyu[totem] = player
            }
        },
      ],
      ai: { expose: 0.2, order: 5, result: { target: (_player, target) => (lib.skill.tuteng.$listOwnTotems(target).length ? 0 : 1) } },
    },
    peiyu_old2: {
      trigger: { player: 'dieBegin' },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          for (const seat of game.players)
            for (const [totem, giver] of Object.entries(seat.storage.peiyu ?? {})) if (giver === player) seat.removeSkill(totem)
        },
      ],
    },
  },
  translate: {
    peiyu_old_info:
      '出牌阶段，你可以弃置一张牌，令一名没有图腾的角色获得一个随机图腾，或令一名有图腾的角色替换一个图腾；你死亡时，其失去以此法获得的图腾。',
  },
} satisfies Partial<CharacterPack>
