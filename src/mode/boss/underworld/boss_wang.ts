export const boss_wang: Character = {
  entry: ['male', 'shen', 5, ['boss_guimei', 'boss_luolei', 'huilei', 'boss_bianshen2'], ['shu', 'hiddenboss', 'bossallowed']],
  skills: {
    /** Damages another seat at the start of the owner's turn. Other skills inherit from `boss_luolei` and change the details. */
    boss_luolei: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      $nature: 'thunder',
      $damage: 1,
      $reaches: () => true,
      content: [
        ({ event, player }) => {
          const { $nature, $reaches } = lib.skill[event.name]
          player
            .askTarget({
              among: game.filterPlayer((seat) => seat !== player && $reaches(seat, player)),
              line: $nature,
              ai: (target, player) => get.damageEffect(target, player, player, _status.event.$nature),
            })
            .set('$nature', $nature)
        },
        ({ event, player, target }) => {
          const { $nature, $damage, $heals } = lib.skill[event.name]
          target.damage($damage, $nature)
          if ($heals) player.recover()
        },
      ],
    },
  },
  texts: { boss_wang: '魍', boss_luolei: '落雷', boss_luolei_info: '回合开始时，你可以对一名其他角色造成1点雷电伤害。' },
}
