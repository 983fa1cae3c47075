export const ns_huamulan: Character = {
  entry: ['female', 'qun', 3, ['nscongjun', 'xiaoji', 'gongji']],
  title: '#p玩家设计·代父从军',
  skills: {
    nscongjun: {
      unique: true,
      forceunique: true,
      locked: true,
      forbid: ['guozhan'],
      // Chooses the disguise later, when the seat has all its characters and skills.
      init: (player) => {
        if (player.storage.nscongjun_show) return
        const disguiseAsMan = (): void => {
          player._inits!.remove(disguiseAsMan)
          const own = [player.name, player.name2]
          if (!own.includes('ns_huamulan')) return
          const pool = _status.connectMode ? get.charactersOL() : get.gainableCharacters()
          const disguise = pool.filter((id) => lib.character[id][0] === 'male' && !own.includes(id)).randomGet()
          if (!disguise) return
          player.reinit('ns_huamulan', disguise, 'nosmooth')
          player.storage.nscongjun_show = disguise
          player.addSkill('nscongjun_show')
          player.hp = player.maxHp
        }
        ;(player._inits ??= []).push(disguiseAsMan)
      },
      subSkill: {
        show: {
          trigger: { global: 'useCard' },
          direct: true,
          skillAnimation: true,
          animationColor: 'thunder',
          filter: (event, player) =>
            event.card.name === 'wuxie' &&
            [player.name, player.name2].includes(player.storage.nscongjun_show) &&
            player.getEnemies().includes(event.player) &&
            event.getRand() < 0.1,
          content: [
            () => game.delay(0.5),
            ({ player, trigger }) => {
              player.reinit(player.storage.nscongjun_show, 'ns_huamulan', 'nosmooth')
              player.logSkill('nscongjun_show')
              player.removeSkill('nscongjun_show')
              player.line(trigger.player, 'green')
              trigger.player.damage(2)
            },
          ],
        },
      },
    },
  },
  texts: {
    ns_huamulan: 'sp花木兰',
    nscongjun: '从军',
    nscongjun_info:
      '锁定技，游戏开始时，你变身为一名随机的男性武将；当敌方角色使用【无懈可击】时，你有10%的几率亮出真身，变回花木兰并对其造成2点伤害。',
  },
}
