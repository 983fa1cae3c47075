export const gz_zuoci: Character = {
  entry: ['male', 'qun', 3, ['gzhuashen', 'gzxinsheng']],
  skills: {
    gzhuashen: {
      unique: true,
      mark: true,
      ondisable: true,
      subfrequent: ['add'],
      group: ['gzhuashen_add', 'gzhuashen_swap', 'gzhuashen_remove', 'gzhuashen_disallow', 'gzhuashen_flash'],
      init: (player) => void Object.assign(player.storage, { gzhuashen: [], gzhuashen_map: {}, gzhuashen_removing: [] }),
      onremove: (player) => {
        if (_status.video) return
        for (const name of player.storage.gzhuashen?.slice() ?? []) lib.skill.gzhuashen.$removeCharacter(player, name)
      },
      intro: {
        content: (avatars: string[] = [], player: Player) => {
          if (!avatars.length) return '没有化身'
          if (!player.isUnderControl(true)) return `共有${get.cnNumber(avatars.length)}张“化身”`
          return `${get.translation(avatars)}；${lib.skill.gzhuashen.$listSkills(avatars)}`
        },
        mark: (dialog, avatars: string[] = [], player) => {
          if (!avatars.length || !player.isUnderControl(true)) return lib.skill.gzhuashen.intro!.content(avatars, player)
          dialog.addSmall([avatars, 'character'])
          return lib.skill.gzhuashen.$listSkills(avatars)
        },
      },
      $listSkills: (avatars: string[]): string => {
        const skills = new Set(avatars.flatMap(lib.skill.gzhuashen.$filterSkill))
        return '可用技能：' + (skills.size ? get.translation([...skills]) : '无')
      },
      /** Returns the skills that a character can lend. */
      $filterSkill: (name: string): string[] =>
        lib.character[name][3].filter((skill) => {
          const info = lib.skill[skill]
          return info && !info.unique && !info.limited && !info.mainSkill && !info.viceSkill && !get.is.locked(skill)
        }),
      /** Returns the avatars that lend a skill, or none if the seat's own characters have it. */
      $getSkillSources: (player: Player, used?: string): string[] => {
        const skill = lib.skill[used!]?.sourceSkill ?? used!
        const lent = Object.entries<string[]>(player.storage.gzhuashen_map ?? {})
        const sources = lent.filter(([, skills]) => game.expandSkills(skills.slice()).includes(skill)).map(([name]) => name)
        return sources.length && !player.checkMainSkill(skill, false) && !player.checkViceSkill(skill, false) ? sources : []
      },
      $addCharacter: (player: Player, name: string): void => {
        const ownSkills = [...player.skillsAt(0), ...player.skillsAt(1)]
        const skills = lib.skill.gzhuashen.$filterSkill(name).filter((skill: string) => !ownSkills.includes(skill))
        player.storage.gzhuashen_map[name] = skills
        player.storage.gzhuashen.push(name)
        player.addAdditionalSkill('hidden:gzhuashen', skills, true)
        player.markSkill('gzhuashen', true)
        _status.characterlist!.remove(name)
      },
      $removeCharacter: (player: Player, name: string): void => {
        const { gzhuashen: avatars, gzhuashen_map: lent } = player.storage
        const skills: string[] = lent[name] ?? []
        delete lent[name]
        const staying = Object.values(lent).flat()
        for (const skill of skills) if (!staying.includes(skill)) player.removeAdditionalSkill('hidden:gzhuashen', skill)
        avatars.remove(name)
        if (player.marks.gzhuashen) player.markSkill('gzhuashen', true)
        _status.characterlist!.add(name)
      },
      /** Adds avatars. Only their owner sees which ones. */
      $drawCharacter: (player: Player, names: string[]): void => {
        for (const name of names) lib.skill.gzhuashen.$addCharacter(player, name)
        const showAvatars = (player: Player, names: string[]): void => {
          if (!player.isUnderControl(true)) return
          const cards = names.map((name) => {
            const kind = 'huashen_card_' + name
            lib.card[kind] = { fullimage: true, image: 'character:' + name }
            lib.translate[kind] = lib.translate[name]
            return ui.create.card(null, 'noclick').init([null, null, kind])
          })
          player.$draw(cards, false)
        }
        game.broadcastAll(showAvatars, player, names)
        game.delayx()
      },
      /** Shows the avatar whose skill is used, and marks the skill as used. */
      $flash: (player: Player, skill: string): void => {
        const sources: string[] = lib.skill.gzhuashen.$getSkillSources(player, skill)
        if (!sources.length) return
        player.flashAvatar('gzhuashen', sources.randomGet())
        player.storage.gzhuashen_removing.addArray(game.expandSkills([skill]))
      },
      subSkill: {
        add: {
          trigger: { player: 'phaseBeginStart' },
          frequent: true,
          filter: (_event, player) => player.storage.gzhuashen.length < 2 && _status.characterlist!.length,
          content: [
            ({ player }) =>
              player
                .chooseButton(['选择至多两张武将牌作为“化身”', [_status.characterlist!.randomGets(5), 'character']], [1, 2], true)
                .set('ai', (button) => get.rank(button.link, true))
                .orEnd(),
            ({ player, result: { links } }) => {
              lib.skill.gzhuashen.$drawCharacter(player, links)
              player.addTempSkill('gzhuashen_triggered')
              game.log(player, `获得了${get.cnNumber(links.length)}张`, '#g化身')
            },
          ],
        },
        triggered: {},
        swap: {
          trigger: { player: 'phaseBeginStart' },
          direct: true,
          filter: (_event, player) => player.storage.gzhuashen.length >= 2 && !player.hasSkill('gzhuashen_triggered'),
          content: [
            ({ player }) =>
              player
                .chooseButton(['是否替换一张“化身”？', [player.storage.gzhuashen, 'character']])
                .set('ai', () => Math.random() - 0.3)
                .orEnd(),
            ({ player, result }) => {
              player.logSkill('gzhuashen')
              game.log(player, '替换了一张', '#g化身')
              lib.skill.gzhuashen.$removeCharacter(player, result.links[0])
              lib.skill.gzhuashen.$drawCharacter(player, _status.characterlist!.randomGets(1))
            },
          ],
        },
        flash: {
          hookTrigger: { log: (player, skill) => lib.skill.gzhuashen.$flash(player, skill) },
          // This event is for active skills, which do not call the `log` hook.
          trigger: { player: 'useSkillBegin' },
          silent: true,
          content: [({ player, trigger }) => lib.skill.gzhuashen.$flash(player, trigger.skill)],
        },
        /** When several borrowed skills have the same trigger, only one of them can be used. */
        disallow: {
          hookTrigger: {
            block: (event, player, name, skill) =>
              event.$avatarTimings?.includes(name) && lib.skill.gzhuashen.$getSkillSources(player, skill).length,
          },
        },
        remove: {
          hookTrigger: {
            after: ({ skill }, player) => {
              const { silent, direct } = lib.skill[skill!]
              if (silent || (direct && !player.storage.gzhuashen_removing.includes(skill))) return false
              return lib.skill.gzhuashen.$getSkillSources(player, skill).length
            },
          },
          trigger: { player: ['useSkillAfter', 'useCardAfter', 'respondAfter', 'triggerAfter'] },
          silent: true,
          filter: ({ skill }, player) => lib.skill.gzhuashen.$getSkillSources(player, skill).length,
          content: [
            ({ event, player, trigger }) => {
              if (event.triggername === 'triggerAfter') (trigger._trigger.$avatarTimings ??= []).push(trigger.triggername)
              const sources = (event.$sources = lib.skill.gzhuashen.$getSkillSources(player, trigger.skill))
              if (sources.length > 1) player.chooseButton(['移除一张“化身”牌', [sources, 'character']], true)
            },
            ({ event, player, result }) => {
              const [name] = event.$sources.length > 1 ? result.links : event.$sources
              const { gzhuashen_removing: used, gzhuashen_map: lent } = player.storage
              used.removeArray(game.expandSkills(lent[name].slice()))
              lib.skill.gzhuashen.$removeCharacter(player, name)
              game.log(player, '移除了化身牌', '#g' + get.translation(name))
            },
          ],
        },
      },
      ai: { nofrequent: true, skillTagFilter: (player, _tag, skill) => lib.skill.gzhuashen.$getSkillSources(player, skill).length > 0 },
    },
    gzxinsheng: {
      trigger: { player: 'damageEnd' },
      filter: (_event, player) => player.hasSkill('gzhuashen', true) && _status.characterlist!.length,
      content: [
        ({ player }) => {
          game.log(player, '获得了一张', '#g化身')
          lib.skill.gzhuashen.$drawCharacter(player, _status.characterlist!.randomGets(1))
        },
      ],
    },
  },
  texts: {
    gz_zuoci: '左慈',
    gzhuashen: '化身',
    gzhuashen_info:
      '回合开始时，若你的“化身”不足两张，你可以观看剩余武将牌中的五张，将其中至多两张作为“化身”；否则你可以替换一张“化身”。你可以发动“化身”上的技能（锁定技、限定技、主将技、副将技和专属技能除外，每个时机限一个），然后移除该“化身”。',
    gzxinsheng: '新生',
    gzxinsheng_info: '当你受到伤害后，你可以随机获得一张“化身”。',
  },
}
