export const hs_yelinlonghou: Character = {
  entry: ['female', 'qun', 4, ['ylyuchu']],
  skills: {
    ylyuchu: {
      trigger: { player: 'recoverAfter' },
      forced: true,
      group: ['ylyuchu_swap', 'ylyuchu_phase'],
      init: (player) => void (player.storage.ylyuchu ??= []),
      filter: (_event, player) => !player.hasSkill('subplayer') && player.storage.ylyuchu.length < 3,
      content: [
        ({ player, trigger }) => {
          for (let left = trigger.num; left > 0 && player.storage.ylyuchu.length < 3; left--) {
            const id = player.addSubPlayer({
              name: 'hs_yelinchulong',
              skills: ['ylyuchu_draw', 'ylyuchu_exit', 'ylyuchu_enter'],
              hp: 2,
              maxHp: 2,
              hs: get.cards(2),
              skill: 'ylyuchu',
              intro2: '当前回合结束后进行一个额外回合并切换回本体',
              onremove: () => {
                player.storage.ylyuchu.remove(id)
                delete lib.skill[id]
              },
            })
            player.storage.ylyuchu.push(id)
          }
        },
      ],
      subSkill: {
        swap: {
          trigger: { player: 'phaseEnd' },
          silent: true,
          filter: (_event, player) => player.storage.ylyuchu.length > 0,
          content: [
            ({ player }) => {
              const { storage } = player
              storage.ylyuchu2 = game.filterPlayer((seat) => seat !== player).randomGets(storage.ylyuchu.length)
              storage.ylyuchu3 = storage.ylyuchu.slice().randomSort()
            },
          ],
        },
        phase: {
          trigger: { global: 'phaseBefore' },
          forced: true,
          popup: false,
          filter: (event, player) => {
            const { ylyuchu, ylyuchu2, ylyuchu3 } = player.storage
            return (
              !event.finished && !player.hasSkill('subplayer') && !!ylyuchu2 && ylyuchu.includes(ylyuchu3[ylyuchu2.indexOf(event.player)])
            )
          },
          content: [
            ({ player, trigger }) => {
              const place = player.storage.ylyuchu2.indexOf(trigger.player)
              player.storage.ylyuchu2[place] = null
              player.callSubPlayer(player.storage.ylyuchu3[place])
            },
          ],
        },
        enter: {
          trigger: { global: 'phaseAfter' },
          forced: true,
          popup: false,
          priority: -60,
          filter: (event, player) => event.player !== player,
          content: [({ player }) => player.insertPhase(undefined, true)],
        },
        draw: {
          trigger: { player: 'phaseDrawBegin' },
          silent: true,
          filter: ({ num }) => num > 0,
          content: [({ trigger }) => void trigger.num--],
        },
        exit: {
          trigger: { player: 'phaseAfter' },
          forced: true,
          popup: false,
          priority: -60,
          content: [({ player }) => player.exitSubPlayer()],
        },
      },
      ai: { threaten: 0.7 },
    },
  },
  texts: {
    hs_yelinlonghou: '夜鳞龙后',
    ylyuchu: '育雏',
    ylyuchu_info:
      '锁定技，每当你回复1点体力，你获得一只雏龙随从（至多三只；体力为2，起始手牌为2，摸牌阶段少摸一张牌）。结束阶段，每只雏龙随机选择一名其他角色，在其下个回合开始前出场，于该回合结束后进行一个额外回合，然后切换回本体。',
  },
}
