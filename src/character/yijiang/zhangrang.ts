import { createBasicRows, type NameRow, TRICK_ROWS } from './declarable.ts'

export const zhangrang: Character = {
  entry: ['male', 'qun', 3, ['taoluan']],
  intro:
    '颍川人，东汉末年“十常侍”之首，灵帝称他为“我父”。卖官敛财，祸乱朝纲。灵帝死后设计杀死大将军何进，招致袁绍尽诛宦官，他挟少帝出逃，投河而死。',
  skills: {
    taoluan: {
      enable: 'phaseUse',
      init: (player) => void (player.storage.taoluan ??= []),
      filter: (_event, player) => !player.hasSkill('taoluan3'),
      $offers: [...createBasicRows('sha', 'tao', 'jiu'), ...TRICK_ROWS],
      /** The AI's value of using a card with this name. Negative if the AI should not use the card. */
      $getUseValue: (player: Player, name: string) => {
        const getEffect = (seat: Player): number => get.effect(seat, { name }, player, player)
        const others = game.filterPlayer((seat) => seat !== player)
        if (player.countCards('h', name)) return -1
        // The skill can cost a hit point.
        if (player.hp <= 1 && name !== 'tao') return -1
        if (name === 'wuzhong') return player.countCards('h') < player.hp ? 3 : -1
        if (name === 'shunshou') return others.some((seat) => get.attitude(player, seat) < 0 && player.canUse(name, seat)) ? 2 : -1
        if (name === 'jiu') return getEffect(player) > 0 ? 1 : -1
        if (['nanman', 'wanjian', 'taoyuan', 'wugu'].includes(name))
          return others.reduce((sum, seat) => sum + getEffect(seat), 0) > 0 ? 1 : -1
        const wants: Record<string, number> = { tao: 3, sha: 2, juedou: 2, guohe: 2, tiesuo: 1 }
        return wants[name] ?? 0
      },
      chooseButton: {
        dialog: (_event, player) => {
          const rows = lib.skill.taoluan.$offers.filter(([, , name]: NameRow) => !player.storage.taoluan.includes(name))
          return rows.length ? ['滔乱', [rows, 'vcard']] : ['滔乱已无可用牌']
        },
        filter: ({ link }, player) => lib.filter.filterCard({ name: link[2] }, player, _status.event.getParent()),
        check: ({ link }) => lib.skill.taoluan.$getUseValue(_status.event.player, link[2]) + Math.random(),
        backup: ([row]) => ({
          filterCard: () => false,
          selectCard: -1,
          popname: true,
          viewAs: { name: row[2] },
          onuse: ({ card }, player) => void player.storage.taoluan.add(card.name),
        }),
        prompt: ([row]) => `选择${get.translation(row[2])}的目标`,
      },
      group: 'taoluan2',
      ai: {
        order: 4,
        threaten: 1.6,
        result: {
          player: (player) => {
            const isLikelyToPay = (seat: Player): boolean => seat !== player && seat.countCards('h') > 0 && get.attitude(seat, player) > 0
            return Number(game.hasPlayer(isLikelyToPay) || !game.hasPlayer((seat) => seat.ai.shown === 0))
          },
        },
      },
    },
    taoluan_backup: {},
    taoluan2: {
      trigger: { player: ['useCardAfter', 'respondAfter'] },
      silent: true,
      filter: ({ skill }) => skill === 'taoluan_backup' || skill === 'taoluan5',
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            forced: true,
            skill: false,
            prompt: '滔乱',
            prompt2: '令一名其他角色选择一项：1.交给你一张与你以此法使用的牌类别相同的牌；2.你失去1点体力',
            ai: (target, player) =>
              get.attitude(player, target) > 0 ? target.countCards('h') / (get.attitude(target, player) > 0 ? 1 : 2) : 0,
          }),
        ({ player, trigger, target }) => {
          const type = get.type2(trigger.card)
          player.line(target, 'green')
          target
            .chooseCard((card) => get.type2(card) === _status.event.$type, '滔乱')
            .set('$type', type)
            .set('prompt2', `交给${get.translation(player)}一张${get.translation(type)}牌，或令其失去一点体力且滔乱无效直到回合`)
            .set('$helps', get.attitude(target, player) > 0)
            .set('ai', (card) => (_status.event.$helps ? 11 - get.value(card) : 0))
        },
        ({ player, target, result }) => {
          if (result.bool) return target.give(result.cards, player, true)
          player.addTempSkill('taoluan3')
          player.loseHp()
        },
      ],
    },
    taoluan3: {},
  },
  texts: {
    zhangrang: '张让',
    taoluan: '滔乱',
    taoluan_info:
      '出牌阶段，你可以视为使用一张基本牌或普通锦囊牌（每种牌名每局限一次），然后令一名其他角色选择一项：交给你一张类别相同的手牌；或令你失去1点体力，且此技能本回合失效。',
    taoluan_backup: '滔乱',
  },
}
