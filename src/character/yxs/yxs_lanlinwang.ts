export const yxs_lanlinwang: Character = {
  entry: ['male', 'shu', 4, ['guimian', 'lyuxue']],
  intro:
    '高长恭，又名孝瓘，北齐的宗室名将。因容貌柔美，相传上阵时总戴着狰狞的面具。邙山之战中，他率五百骑兵冲入重围，解了金墉城之困，将士为此作《兰陵王入阵曲》。后因功高遭后主猜忌，被赐毒酒而死。',
  skills: {
    guimian: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: ({ card }, player) => card?.name === 'sha' && _status.currentPhase === player,
      // The number of uses can become negative, because some attacks do not count towards the limit.
      content: [
        ({ player }) => {
          const uses = player.getStat('card')
          uses.sha = (uses.sha ?? 0) - 1
        },
      ],
    },
    lyuxue: {
      trigger: { source: 'damageEnd' },
      forced: true,
      logTarget: 'player',
      filter: ({ player: hurt, _notrigger }) => hurt.isIn() && !_notrigger.includes(hurt) && !hurt.hasSkill('lyuxue2'),
      content: [({ trigger }) => trigger.player.addSkill('lyuxue2')],
      group: 'lyuxue_clear',
      subSkill: {
        clear: {
          trigger: { player: ['phaseBegin', 'dieBegin'] },
          forced: true,
          filter: ({ name }) => {
            const marked = game.countPlayer((seat) => seat.hasSkill('lyuxue2'))
            return marked > 0 && (name === 'die' || marked >= Math.floor(game.players.length / 2))
          },
          content: [
            ({ player, trigger }) => {
              // Removing the mark costs a hit point, so a dying owner keeps it.
              const marked = game.filterPlayer((seat) => seat.hasSkill('lyuxue2') && (trigger.name !== 'die' || seat !== player))
              player.line(marked, 'green')
              player.oneByOne(marked, (seat) => seat.removeSkill('lyuxue2'))
            },
          ],
        },
      },
    },
    lyuxue2: { onremove: (player) => player.loseHp(), mark: true, intro: { content: '已获得浴血标记' } },
  },
  texts: {
    yxs_lanlinwang: '兰陵王',
    guimian: '鬼面',
    guimian_info: '锁定技，当你于回合内使用【杀】造成伤害后，你本回合可以多使用一张【杀】。',
    lyuxue: '浴血',
    lyuxue_info:
      '锁定技，受到你伤害的角色获得“浴血”标记。准备阶段若有标记的角色不少于存活角色的一半（向下取整），或当你死亡时，这些角色依次移去标记并失去1点体力。',
    lyuxue2: '浴血',
  },
}
