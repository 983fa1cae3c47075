export const hs_liadrin: Character = {
  entry: ['female', 'shu', 4, ['xueren']],
  intro: '血骑士的领袖。故国沦陷后她一度背弃圣光，强夺它的力量，最终又在圣光中得到了宽恕。',
  skills: {
    xueren: {
      trigger: { source: 'damageEnd' },
      logTarget: 'player',
      filter: (event) => event.card?.name === 'sha' && event.victimRemains(),
      check: ({ player: victim }, player) => get.attitude(player, victim) < 0 && (player.hp > 2 || (player.hp === 2 && victim.hp <= 2)),
      content: [({ trigger }) => trigger.player.loseHp(), ({ player }) => player.loseHp(), ({ player }) => player.draw(2)],
    },
  },
  texts: {
    hs_liadrin: '莉亚德琳',
    xueren: '血刃',
    xueren_info: '当你使用【杀】造成伤害后，你可以令受伤角色与你各失去1点体力，然后你摸两张牌。',
  },
}
