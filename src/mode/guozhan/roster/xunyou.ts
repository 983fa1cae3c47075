export const gz_xunyou: Character = {
  entry: ['male', 'wei', 3, ['gzqice', 'zhiyu']],
  skills: {
    gzqice: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      $tricks:
        'taoyuan wugu juedou huogong jiedao tiesuo guohe shunshou wuzhong wanjian nanman xietianzi shuiyanqijunx lulitongxin lianjunshengyan chiling diaohulishan yuanjiao huoshaolianying'.split(
          ' ',
        ),
      /** Whether the owner has a hand card for each target, including the targets that the trick adds by itself. */
      $hasCardForEachTarget: (name: string, player: Player, target: Player): boolean => {
        const targets = [target]
        lib.card[name].changeTarget?.(player, targets)
        return targets.length <= player.countCards('h')
      },
      chooseButton: {
        dialog: () => [
          '奇策',
          [lib.skill.gzqice.$tricks.filter((name: string) => lib.card[name]).map((name: string) => ['锦囊', '', name]), 'vcard'],
        ],
        filter: ({ link: [, , name] }, player) => {
          const card = { name }
          const { selectTarget, changeTarget } = lib.card[name]
          if (!lib.filter.cardEnabled(card, player)) return false
          const targets = game.filterPlayer((seat) => player.canUse(card, seat))
          if (selectTarget === -1 && get.tag(card, 'multitarget')) return targets.length <= player.countCards('h')
          return !changeTarget || targets.some((seat) => lib.skill.gzqice.$hasCardForEachTarget(name, player, seat))
        },
        check: ({ link: [, , name] }) => {
          const { player } = _status.event
          const oneIfAny = (test: (seat: Player) => unknown): number => Number(game.hasPlayer(test))
          if (name === 'juedou')
            return 3 * oneIfAny((seat) => seat.hp === 1 && get.damageEffect(seat, player, player) > 0 && !seat.hasSha())
          if (name === 'guohe') return 2 * oneIfAny((seat) => seat !== player && get.attitude(player, seat) > 2 && seat.countCards('j'))
          if (name === 'shunshou') return 1.5 * oneIfAny((seat) => get.attitude(player, seat) < -1 && player.canUse(name, seat))
          return name === 'wuzhong' ? 1 : 0
        },
        backup: ([[, , name]]) => ({
          filterCard: true,
          selectCard: -1,
          viewAs: { name },
          filterTarget: (card, player, target) =>
            lib.filter.filterTarget(card, player, target) && lib.skill.gzqice.$hasCardForEachTarget(card.name, player, target),
          selectTarget: () => {
            const [fewest, most] = lib.filter.selectTarget() ?? [1, 1]
            return [fewest, Math.max(fewest, Math.min(most, _status.event.player.countCards('h')))]
          },
          onuse: (result, player) => {
            player.logSkill('gzqice', result.targets)
            player.addTempSkill('gzqice_change')
          },
        }),
        prompt: ([[, , name]]) => `将全部手牌当作${get.translation(name)}使用`,
      },
      subSkill: {
        change: {
          trigger: { player: 'useCardAfter' },
          silent: true,
          filter: ({ skill }) => skill === 'gzqice_backup',
          content: [({ player }) => player.mayChangeVice()],
        },
      },
      ai: {
        order: 1,
        threaten: 1.6,
        result: {
          player: (player) => {
            const hand = player.getCards('h')
            if (hand.length >= 3 && player.hp >= 3) return 0
            return hand.reduce((sum, card) => sum + Math.max(0, get.value(card, player, 'raw')), 0) < 12 ? 1 : 0
          },
        },
      },
    },
  },
  texts: {
    gz_xunyou: '荀攸',
    gzqice: '奇策',
    gzqice_info: '出牌阶段限一次，你可以将所有手牌当一张目标数不大于这些牌数量的普通锦囊牌使用，然后你可以变更副将。',
  },
}
