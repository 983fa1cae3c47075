export const jiling: Character = {
  entry: ['male', 'qun', 4, ['shuangren']],
  intro: '袁术麾下大将，演义中使一口五十斤的三尖刀，曾与关羽战三十合不分胜负。率军三万进攻小沛的刘备，因吕布辕门射戟而罢兵。',
  skills: {
    shuangren: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
      priority: 15,
      filter: (_event, player) => player.countCards('h') > 0,
      content: [
        ({ player }) => {
          const isStrong = (card: Card): boolean => {
            const [number, value] = [get.number(card), get.value(card)]
            return player.needsToDiscard() > 1 ? number > 10 && value <= 5 : (number >= 9 && value <= 5) || value <= 3
          }
          player
            .askTarget({
              ai: (target, player) =>
                _status.event.$dares && get.attitude(player, target) < 0 ? get.effect(target, { name: 'sha' }, player, player) : 0,
            })
            .set('$dares', player.hasCard(isStrong))
        },
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, target, trigger, result }) => {
          if (!result.bool) return trigger.cancel()
          const { identity } = target
          const byKingdom = get.mode() === 'guozhan'
          const among = game.filterPlayer((seat) => player.canUse('sha', seat, false) && (!byKingdom || seat.identity === identity))
          const prompt = `对一名${byKingdom ? get.translation(identity) + '势力的' : ''}角色使用一张杀`
          if (identity === 'ye' || identity === 'unknown' || among.every((seat) => seat === target))
            player.useCard({ name: 'sha' }, target, false)
          else player.askUse({ name: 'sha' }, { among, prompt, forced: true, skill: false })
        },
      ],
    },
  },
  texts: {
    jiling: '纪灵',
    shuangren: '双刃',
    shuangren_info:
      '出牌阶段开始时，你可以与一名角色拼点：若你赢，你视为对任意一名角色使用一张不计入次数的【杀】；若你没赢，你结束出牌阶段。',
    shuangren_info_guozhan:
      '出牌阶段开始时，你可以与一名角色拼点：若你赢，你视为对其或与其势力相同的另一名角色使用一张不计入次数的【杀】；若你没赢，你结束出牌阶段。',
  },
}
