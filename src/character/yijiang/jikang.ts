/** The target loses a hit point and equips a random card, `event.$card`. */
const loseHpAndEquip: Steps = [({ target }) => target.loseHp(), ({ event, target }) => void (event.$card = target.equipFromPiles())]

/** The target recovers and discards equipment. If `$gift` is set, discarding a club heals the owner. */
const recoverAndUnequip: Steps = [
  ({ target }) => target.recover(),
  ({ event, player, target }) => {
    if (!target.isIn() || !target.countCards('he', { type: 'equip' })) return event.finish()
    target
      .chooseToDiscard('he', true, { type: 'equip' }, '弃置一张装备牌')
      .set('$club', event.$gift ? 10 * Math.sign(get.attitude(target, player)) : 0)
      .set('ai', (card) => (get.suit(card) === 'club' ? _status.event.$club : 0) - get.value(card))
      .orEnd()
  },
  ({ event, result }) => void (event.$card = result.cards[0]),
]

/** The owner chooses between the effects `$harsh` and `$gentle`. */
const chooseEffect: Steps = [
  ({ event, player, target }) => {
    const name = get.translation(target)
    const heals = get.attitude(player, target) > 0 ? target.isDamaged() : target.isHealthy() && target.countCards('e') > 0
    event.$gift = true
    player
      .chooseControlList([`令${name}失去1点体力，随机使用一张装备牌`, `令${name}回复1点体力，弃置一张装备牌`], true)
      .set('choice', Number(heals))
  },
  ({ event, player, target, result }) => {
    const { $harsh, $gentle } = lib.skill.qingxian
    event.$tune = event.insert(result.index === 0 ? $harsh : $gentle, { player, target, $gift: true })
  },
  ({ event, player }) => {
    const card: Card | undefined = event.$tune.$card
    if (card && get.suit(card) === 'club') player.recover()
  },
]

const aimAtDamageSource: Steps = [({ event, trigger }) => void (event.target = trigger.source)]

const whenHurt: Skill = {
  trigger: { player: 'damageEnd' },
  logTarget: 'source',
  filter: ({ source }, player) => source !== player && source?.isIn(),
}
const whenHealed: Skill = { trigger: { player: 'recoverEnd' }, direct: true }
const givenSkill: Skill = { mark: true, nopop: true, intro: { content: 'info' } }

export const jikang: Character = {
  entry: ['male', 'wei', 3, ['qingxian', 'juexiang']],
  skills: {
    qingxian: {
      $harsh: loseHpAndEquip,
      $gentle: recoverAndUnequip,
      group: ['qingxian_jilie', 'qingxian_rouhe'],
      subSkill: {
        jilie: {
          ...whenHurt,
          prompt2:
            '当你受到伤害后，你可以令伤害来源执行一项：失去1点体力，随机使用一张装备牌；回复1点体力，弃置一张装备牌。若其以此法使用或弃置的牌为梅花，你回复1点体力',
          check: ({ source }: GameEvent, player) => get.attitude(player, source) <= 0 || source.isDamaged(),
          content: [...aimAtDamageSource, ...chooseEffect],
        },
        rouhe: {
          ...whenHealed,
          content: [
            ({ player }) =>
              player.askTarget({
                filter: lib.filter.notMe,
                skill: 'qingxian',
                prompt2:
                  '当你回复体力后，你可以令一名其他角色执行一项：失去1点体力，随机使用一张装备牌；回复1点体力，弃置一张装备牌。若其以此法使用或弃置的牌为梅花，你回复1点体力',
                ai: (target, player) => {
                  const attitude = get.attitude(player, target)
                  if (attitude > 0 && target.isHealthy()) return 0
                  return target.hp === 1 && attitude ? (attitude > 0 ? 9 : 10) : Math.sqrt(Math.abs(attitude))
                },
              }),
            ...chooseEffect,
          ],
        },
      },
      ai: {
        threaten: 0.8,
        maixie: true,
        maixie_hp: true,
        maixie_defend: true,
        effect: { target: (card, _player, target) => (get.tag(card, 'damage') && target.hp > 1 && target.hasFriend() ? 0.8 : undefined) },
      },
    },
    juexiang: {
      trigger: { player: 'dieBegin' },
      direct: true,
      skillAnimation: true,
      animationColor: 'thunder',
      derivation: ['juexiang_ji', 'juexiang_lie', 'juexiang_rou', 'juexiang_he'],
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => get.attitude(player, target) / Math.sqrt(Math.max(0, target.hp) + 1),
          }),
        ({ target }) => {
          target.addSkill((lib.skill.juexiang.derivation as string[]).randomGet())
          target.addTempSkill('juexiang_club', { player: 'phaseBegin' })
        },
      ],
      subSkill: {
        ji: {
          ...givenSkill,
          ...whenHurt,
          check: ({ source }, player) => get.attitude(player, source) < 0,
          content: [...aimAtDamageSource, ...loseHpAndEquip],
          ai: { maixie_defend: true },
        },
        lie: {
          ...givenSkill,
          ...whenHealed,
          content: [
            ({ player }) =>
              player.askTarget({
                filter: lib.filter.notMe,
                ai: (target, player) => -get.attitude(player, target) / (1 + Math.max(0, target.hp)),
              }),
            ...loseHpAndEquip,
          ],
        },
        rou: {
          ...givenSkill,
          ...whenHurt,
          check: ({ source }: GameEvent, player) => get.attitude(player, source) * (source.isHealthy() ? -1 : 1) > 0,
          content: [...aimAtDamageSource, ...recoverAndUnequip],
          ai: { maixie_defend: true },
        },
        he: {
          ...givenSkill,
          ...whenHealed,
          content: [
            ({ player }) =>
              player.askTarget({
                filter: lib.filter.notMe,
                ai: (target, player) =>
                  get.attitude(player, target) * (target.isHealthy() && target.countCards('he') ? -1 : 10 / (1 + Math.max(0, target.hp))),
              }),
            ...recoverAndUnequip,
          ],
        },
        club: {
          ...givenSkill,
          mod: { targetEnabled: (card, player, target) => (player !== target && get.suit(card) === 'club' ? false : undefined) },
        },
      },
    },
  },
  texts: {
    jikang: '嵇康',
    qingxian: '清弦',
    qingxian_info:
      '当你受到伤害后，你可以令伤害来源执行一项；当你回复体力后，你可以令一名其他角色执行一项：失去1点体力，随机使用一张装备牌；或回复1点体力，弃置一张装备牌。若其以此法使用或弃置的牌为梅花，你回复1点体力。',
    juexiang: '绝响',
    juexiang_info:
      '当你死亡时，你可以令一名其他角色随机获得【激弦】【烈弦】【柔弦】【和弦】之一；直到其下个回合开始，其不能成为其他角色使用的梅花牌的目标。',
    juexiang_ji: '激弦',
    juexiang_ji_info: '当你受到其他角色造成的伤害后，你可以令其失去1点体力，随机使用一张装备牌。',
    juexiang_lie: '烈弦',
    juexiang_lie_info: '当你回复体力后，你可以令一名其他角色失去1点体力，随机使用一张装备牌。',
    juexiang_rou: '柔弦',
    juexiang_rou_info: '当你受到其他角色造成的伤害后，你可以令其回复1点体力，弃置一张装备牌。',
    juexiang_he: '和弦',
    juexiang_he_info: '当你回复体力后，你可以令一名其他角色回复1点体力，弃置一张装备牌。',
    juexiang_club: '绝响',
    juexiang_club_info: '直到你的下个回合开始，你不能成为其他角色使用的梅花牌的目标。',
    juexiang_club_bg: '响',
  },
}
