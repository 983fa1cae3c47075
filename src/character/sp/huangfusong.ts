export const huangfusong: Character = {
  entry: ['male', 'qun', 4, ['fenyue']],
  intro: '字义真，安定朝那人，东汉名将。黄巾起事时受命出征，火攻长社，连破张梁、张宝，威震天下。手握重兵而恪守臣节，善抚士卒，官至太尉。',
  skills: {
    fenyue: {
      enable: 'phaseUse',
      filter: (_event, player) => {
        const uses = get.mode() === 'identity' ? game.countPlayer(({ identity }) => identity === 'zhong' || identity === 'mingzhong') : 1
        return player.countCards('h') > 0 && get.skillCount('fenyue', player) < uses
      },
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ event, player, target, result }) => {
          const name = get.translation(target)
          if (result.bool)
            return player
              .chooseControl(1)
              .set('choiceList', [`令${name}不能使用或打出手牌直到回合结束`, `视为对${name}使用一张杀（不计入次数限制）`])
          game.endPlayPhase()
          event.finish()
        },
        ({ player, target, result }) => (result.index ? player.useCard({ name: 'sha' }, target, false) : target.addTempSkill('fenyue2')),
      ],
      ai: {
        order: 2.8,
        result: {
          target: (player, target) => {
            const isWillingToCompare =
              get.attitude(player, target) < 0 && player.hasCard((card) => get.value(card) <= (get.number(card) >= 9 ? 5 : 3))
            return isWillingToCompare ? get.effect(target, { name: 'sha' }, player, target) : 0
          },
        },
      },
    },
    fenyue2: { inherit: 'nocards' },
  },
  texts: {
    huangfusong: '皇甫嵩',
    fenyue: '奋钺',
    fenyue_info:
      '出牌阶段限X次（身份模式中X为存活的忠臣数，否则为1），你可以与一名角色拼点：若你赢，你令其本回合不能使用或打出牌，或视为对其使用一张不计入次数的【杀】；若你没赢，你结束出牌阶段。',
    fenyue2: '奋钺',
    fenyue2_bg: '钺',
  },
}
