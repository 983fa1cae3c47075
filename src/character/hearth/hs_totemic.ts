export const hs_totemic: Character = {
  entry: ['male', 'wu', 3, ['peiyu']],
  intro: '来自北地的海象人萨满。他随身背着一捆图腾，走到哪里便插到哪里，只是从不记得哪根是哪根。',
  skills: {
    peiyu: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, _player, target) => !lib.skill.tuteng.$all.some((totem: string) => target.hasSkill(totem)),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return target === player && attitude > 0 ? attitude + 10 : attitude
            },
          }),
        ({ target }) => target.addAdditionalSkill('peiyu', ['peiyu2', lib.skill.tuteng.$all.randomGet()]),
      ],
    },
    peiyu2: { trigger: { player: 'damageAfter' }, silent: true, content: [({ player }) => player.removeAdditionalSkill('peiyu')] },
    peiyu_old: {
      enable: 'phaseUse',
      group: 'peiyu_old2',
      position: 'he',
      filterCard: true,
      filterTarget: true,
      check: (card) => 6 - get.value(card),
      content: [
        ({ event, player, target }) => {
          const held: string[] = lib.skill.tuteng.$held(target)
          const missing: string[] = lib.skill.tuteng.$all.filter((totem: string) => !held.includes(totem))
          if (!missing.length) return event.finish()
          const givers = (target.storage.peiyu ??= {})
          for (const totem in givers) if (givers[totem] === player) delete givers[totem]
          if (!held.length) return void (event.$picks = [missing.randomGet()])
          const healing = target.isDamaged() && ['tuteng1', 'tuteng3'].find((totem) => missing.includes(totem))
          const gained = healing || (missing.filter((totem) => totem !== 'tuteng1').randomGet() ?? 'tuteng1')
          const dropped = target.isHealthy() && held.includes('tuteng1') ? 'tuteng1' : held.randomGet()
          const faces = (totems: string[]) => [totems.map((totem) => ['', '', totem]), 'vcard']
          target
            .chooseButton(['选择一个图腾', faces(missing), '替换一个已有图腾', faces(held)], 2, true)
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
      ai: { expose: 0.2, order: 5, result: { target: (_player, target) => (lib.skill.tuteng.$held(target).length ? 0 : 1) } },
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
  texts: {
    hs_totemic: '图腾师',
    peiyu: '培育',
    peiyu_info: '准备阶段，你可以令一名没有图腾的角色获得一个随机图腾，直到其受到伤害。',
    peiyu_old_info:
      '出牌阶段，你可以弃置一张牌，令一名没有图腾的角色获得一个随机图腾，或令一名有图腾的角色替换一个图腾；你死亡时，其失去以此法获得的图腾。',
  },
}
