export const mtg_lilianna: Character = {
  entry: ['female', 'qun', 3, ['lingyong', 'mduohun']],
  intro: '多明纳里亚的死灵术士，本想学医救回兄长，却把他变成了亡者。她以灵魂向四个恶魔换来青春与力量，此后一直盘算着怎样赖掉这笔账。',
  skills: {
    lingyong: {
      enable: 'phaseUse',
      direct: true,
      delay: 0,
      nosub: true,
      group: 'lingyong_get',
      filter: (_event, player) => !player.hasSkill('subplayer') && player.getSubPlayers('lingyong_get').length > 0,
      content: [({ player }) => player.callSubPlayer()?.set('tag', 'lingyong_get')],
      subSkill: {
        get: {
          trigger: { global: 'dieAfter' },
          forced: true,
          filter: ({ player: dead }, { name, name1, name2 }) =>
            !dead.isMin() && dead.name in lib.character && ![name, name1, name2].includes(dead.name),
          content: [
            ({
              player,
              trigger: {
                player: { name },
              },
            }) =>
              player.addSubPlayer({
                name,
                skills: lib.character[name][3].filter((skill) => !lib.skill[skill]?.nosub),
                hs: get.cards(2),
                intro: '出牌阶段，你可以调遣此随从（直到随从死亡不可再次切换）',
              }),
          ],
        },
      },
      ai: { order: 1, result: { player: 1 } },
    },
    mduohun: {
      trigger: { player: 'dyingAfter' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }) => source?.isIn() && source.hp > 0,
      content: [({ trigger }) => trigger.source.loseHp()],
      ai: {
        threaten: (_player, target) => (target.hp === 1 ? 0.6 : 1),
        effect: {
          target: (card, _player, target) => (get.tag(card, 'damage') && target.hp <= 1 && target.hasFriend() ? [1, 0, 0, -1] : undefined),
        },
      },
    },
  },
  texts: {
    mtg_lilianna: '莉莲娜',
    lingyong: '灵俑',
    lingyong_info:
      '当一名其他角色死亡后，你获得一个与其技能相同、体力上限为1且有两张手牌的随从；出牌阶段，你可以调遣一个这样的随从，直到其死亡。',
    lingyong2: '灵俑',
    lingyong3: '灵俑',
    lingyong3_bg: '俑',
    mduohun: '夺魂',
    mduohun_info: '锁定技，当你脱离濒死状态后，令你进入濒死状态的角色失去1点体力。',
  },
}
