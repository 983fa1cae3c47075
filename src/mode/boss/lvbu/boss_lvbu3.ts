export const boss_lvbu3: Character = {
  entry: ['male', 'shen', 4, ['wushuang', 'shenqu', 'jiwu'], ['qun', 'hiddenboss', 'bossallowed'], 'qun'],
  skills: {
    shenqu: {
      group: 'shenqu2',
      trigger: { global: 'phaseBegin' },
      frequent: true,
      filter: (_event, player) => player.countCards('h') <= player.maxHp,
      content: [({ player }) => player.draw(2)],
    },
    shenqu2: {
      trigger: { player: 'damageAfter' },
      direct: true,
      filter: (_event, player) => player.countCards('h', 'tao') > 0 || player.hasSkillTag('respondTao'),
      content: [({ player }) => player.chooseToUse({ name: 'tao' }, '神躯：是否使用一张桃？').set('logSkill', 'shenqu')],
    },
    jiwu: {
      derivation: ['qiangxi', 'lieren', 'xuanfeng', 'wansha'],
      $missing: (player: Player) => (lib.skill.jiwu.derivation as string[]).filter((id) => lib.skill[id] && !player.hasSkill(id)),
      /** Returns what the AI could do with 强袭: discard a weapon to trigger 旋风, or kill an enemy. */
      $assessStrike: (player: Player) => {
        const mayStrike = !player.getStat('skill').qiangxi
        const discards = mayStrike && player.hasSkill('qiangxi') && !!player.getEquip(1) && !player.hasSkill('xuanfeng')
        return { discards, kills: mayStrike && game.hasPlayer((seat) => seat.hp === 1 && get.attitude(player, seat) < 0) }
      },
      enable: 'phaseUse',
      filterCard: true,
      filter: (_event, player) => player.countCards('h') > 0 && lib.skill.jiwu.$missing(player).length > 0,
      check: (card) => 7 - get.value(card),
      content: [
        ({ event, player }) => {
          const missing: string[] = (event.$missing = lib.skill.jiwu.$missing(player))
          if (missing.length < 2) return
          const { discards, kills } = lib.skill.jiwu.$assessStrike(player)
          event.$liked = [...(kills && !discards ? ['wansha', 'qiangxi'] : []), 'xuanfeng', 'qiangxi', 'wansha', 'lieren']
          player.chooseSkill(missing, { prompt: '选择获得一项技能直到回合结束', ai: (id) => -_status.event.$liked.indexOf(id) })
        },
        ({ event, player, result }) => {
          const skill = event.$missing.length < 2 ? event.$missing[0] : result.control
          player.addTempSkill(skill)
          player.popup(skill)
        },
      ],
      ai: {
        order: () => {
          const { player } = _status.event
          const { discards, kills } = lib.skill.jiwu.$assessStrike(player)
          return discards || (kills && !player.hasSkill('wansha')) ? 10 : 1
        },
        result: {
          player: (player) => {
            const { discards, kills } = lib.skill.jiwu.$assessStrike(player)
            if (discards || (kills && !(player.hasSkill('wansha') && player.hasSkill('qiangxi')))) return 1
            return !player.hasSkill('xuanfeng') && player.needsToDiscard() >= 3 ? 1 : 0
          },
        },
      },
    },
  },
  texts: {
    boss_lvbu3: '神鬼无前',
    shenqu: '神躯',
    shenqu_info: '每名角色的回合开始时，若你的手牌数不大于体力上限，你可以摸两张牌；你受到伤害后，可以使用一张【桃】。',
    jiwu: '极武',
    jiwu_info: '出牌阶段，你可以弃置一张手牌，获得【强袭】、【烈刃】、【旋风】、【完杀】中的一项直到回合结束。',
  },
}
