export const zhangren: Character = {
  entry: ['male', 'qun', 4, ['chuanxin', 'zfengshi']],
  intro: '蜀郡人，益州牧刘璋的从事，少有胆勇。刘备攻蜀时他坚守雒城，演义中于落凤坡射杀庞统。兵败被擒后声言不事二主，从容就死。',
  skills: {
    chuanxin: {
      trigger: { source: 'damageBefore' },
      /** Returns the skills of the main character that the seat can still lose. */
      $listLosableSkills: (seat: Player): string[] =>
        (lib.character[seat.name]?.[3] ?? []).filter((id) => !lib.skill[id]?.fixed && seat.getSkills().includes(id)),
      filter: (event, player) => {
        const { card, player: hurt } = event
        if (_status.currentPhase !== player || !event.getParent('phaseUse', true) || !['sha', 'juedou'].includes(card?.name)) return false
        if (get.mode() !== 'guozhan') return lib.skill.chuanxin.$listLosableSkills(hurt).length > 0
        return (hurt.identity !== 'qun' || player.identity === 'ye') && !hurt.isUnseen() && hurt.hasViceCharacter!()
      },
      check: ({ player: hurt }, player) => !hurt.hasSkill('subplayer') && get.attitude(player, hurt) < 0 && hurt.hp !== 1,
      logTarget: 'player',
      content: [
        ({ event, trigger }) => {
          const hurt = (event.target = trigger.player)
          const worn = hurt.countCards('e')
          trigger.cancel()
          if (!worn) return void (event._result = { index: 1 } as Result)
          const options = ['弃置装备区内的所有牌并失去一点体力', get.mode() === 'guozhan' ? '移除副将牌' : '随机移除武将牌上的一个技能']
          hurt
            .chooseControl(Number(hurt.hp === 1 || (hurt.hp === 2 && worn >= 2)))
            .set('prompt', '穿心')
            .set('choiceList', options)
        },
        ({ player, target, result }) => {
          if (result.index === 0) {
            target.discard(target.getDiscardableCards(player, 'e'))
            return target.loseHp()
          }
          if (get.mode() === 'guozhan') return target.removeCharacter!(1)
          const skill = lib.skill.chuanxin.$listLosableSkills(target).randomGet()
          if (!skill) return
          target.popup(skill)
          game.log(target, '失去了技能', `【${get.translation(skill)}】`)
          target.disableSkill('chuanxin_disable', skill)
        },
      ],
    },
    zfengshi: {
      audio: 'fengshi',
      trigger: { player: 'shaBegin' },
      filter: ({ target }) => target.countCards('e') > 0,
      check: ({ target }, player) => !target.hasSkillTag('noe') && get.attitude(player, target) < 0,
      logTarget: 'target',
      content: [({ trigger }) => trigger.target.chooseToDiscard('e', true)],
    },
  },
  texts: {
    zhangren: '张任',
    chuanxin: '穿心',
    chuanxin_info:
      '当你于出牌阶段内使用【杀】或【决斗】造成伤害时，你可以防止此伤害，令该角色选择一项：弃置装备区里的所有牌（至少一张）并失去1点体力；或随机失去主武将牌上的一个技能。',
    chuanxin_info_guozhan:
      '当你于出牌阶段内使用【杀】或【决斗】对与你势力不同且有副将的角色造成伤害时，你可以防止此伤害，令其选择一项：弃置装备区里的所有牌（至少一张）并失去1点体力；或移除副将。',
    zfengshi: '锋矢',
    zfengshi_info: '当你使用【杀】指定一名角色为目标后，你可以令其弃置装备区里的一张牌。',
  },
}
