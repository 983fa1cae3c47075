export const gw_dagong: Character = {
  entry: ['male', 'qun', 4, ['gwtianbian']],
  skills: {
    gwtianbian: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      /** Returns the AI's choice: 0 for a card that helps all seats, 1 for a harmful one, 2 for neither. */
      $chooseEffect: (player: Player): number => {
        if (['identity', 'guozhan'].includes(get.mode()) && player.hasUnknown(2)) return game.dead.length ? 2 : 1
        return game.players.reduce((sum, seat) => sum + Math.sign(get.attitude(player, seat)), 0) > 0 ? 0 : 1
      },
      content: [
        ({ player }) =>
          player
            .chooseControlList(get.prompt('gwtianbian'), ['随机使用一张对全场有正面效果的牌', '随机使用一张对全场有负面效果的牌'])
            .set('choice', lib.skill.gwtianbian.$chooseEffect(player))
            .orEnd(),
        ({ player, result }) => {
          player.logSkill('gwtianbian')
          const findTargets = (name: string): Player[] => game.filterPlayer((seat) => player.canUse(name, seat)).sortBySeat(player)
          const name = lib.inpile
            .filter((name) => {
              const { selectTarget, type, ai: values } = lib.card[name]
              return (
                selectTarget === -1 &&
                type !== 'equip' &&
                values?.tag?.multitarget &&
                !!values.tag.multineg === (result.index === 1) &&
                findTargets(name).length > 0
              )
            })
            .randomGet()
          if (name) player.useCard({ name }, findTargets(name))
        },
      ],
    },
  },
  texts: {
    gw_dagong: '达贡',
    gwtianbian: '天变',
    gwtianbian_info: '出牌阶段开始时，你可以选择一项：随机使用一张对全场有正面效果的牌；或随机使用一张对全场有负面效果的牌。',
  },
}
