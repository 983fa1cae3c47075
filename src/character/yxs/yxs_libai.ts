export const yxs_libai: Character = {
  entry: ['male', 'qun', 3, ['miaobi', 'zhexian']],
  intro:
    '字太白，号青莲居士，盛唐诗人，贺知章一见便称他为“谪仙人”。他好酒任侠，漫游天下，曾供奉翰林，不久被赐金放还。其诗想象奇绝，豪放飘逸，《蜀道难》《将进酒》传诵千古，后世尊为诗仙，与杜甫并称“李杜”。',
  skills: {
    miaobi: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      content: [
        ({ player, target }) => player.discardPlayerCard(target, 'he', true).orEnd(),
        ({ player, result }) => {
          const [{ name, nature }] = result.links as Card[]
          const copy = { name, nature }
          if (!['basic', 'trick'].includes(get.type(copy)!)) return player.chooseToDiscard('he', true)
          if (!player.countCards('h') || !player.hasUseTarget(copy)) return
          player.chooseUseAs(copy, {
            ...lib.skill.miaobix,
            prompt: `妙笔：将一张手牌当${get.translation(copy)}使用`,
            logSkill: 'miaobi',
          } as ChoiceSettings)
        },
      ],
      ai: { order: 9, result: { target: -1 } },
    },
    /** Settings for choosing the hand card that the player uses as another card. */
    miaobix: { filterCard: true, selectCard: 1, ai1: (card) => 8 - get.value(card) },
    zhexian: {
      trigger: { player: 'loseEnd' },
      frequent: true,
      usable: 1,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    yxs_libai: '李白',
    miaobi: '妙笔',
    miaobi_info: '出牌阶段限一次，你可以弃置一名其他角色的一张牌：若为基本牌或普通锦囊牌，你可以将一张手牌当该牌使用；否则你弃置一张牌。',
    zhexian: '谪仙',
    zhexian_info: '每回合限一次，当你于回合外失去牌后，你可以摸一张牌。',
  },
}
