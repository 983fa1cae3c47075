/** 蝴蝶舞 replaces the equipment and delayed tricks of all other seats with wing cards. */
import { createGoldSpell } from '../tiers.ts'

const WING_MARK_RULES = '任意角色的结束阶段，你移去所有蝶翼标记，并随机弃置等量的牌。'

export const gw_hudiewu: CardFile = {
  kind: createGoldSpell({
    enable: (_card, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('ej') > 0),
    content: [
      ({ player }) => {
        for (const seat of game.filterPlayer((seat) => seat !== player && seat.countCards('ej')).sortBySeat(player)) {
          player.line(seat)
          for (const card of seat.getCards('e')) seat.supplantCard(card, 'gw_dieyi_' + get.subtype(card))
          for (const card of seat.getCards('j')) seat.supplantCard(card, 'gw_dieyi_judge')
        }
      },
    ],
    ai: {
      value: 6,
      order: 0.7,
      result: {
        player: (player) =>
          game.countPlayer(
            (seat) => seat !== player && (seat.countCards('j') / 3 - seat.countCards('e')) * Math.sign(get.attitude(player, seat)),
          ),
      },
    },
  }),
  texts: {
    gw_hudiewu: '蝴蝶舞',
    gw_hudiewu_info:
      '将其他角色在场上的所有牌替换为蝶翼（每当其失去一张蝶翼，获得一个蝶翼标记；任意角色的结束阶段，其移去所有蝶翼标记并随机弃置等量的牌），然后结束出牌阶段。',
  },
}

/** This card only provides the picture of the wing mark. */
export const gw_dieyi: CardFile = {
  kind: { fullskin: true },
  skills: {
    gw_dieyi: {
      trigger: { global: 'phaseEnd' },
      forced: true,
      nopop: true,
      mark: true,
      intro: { content: '在当前回合的结束阶段，你随机弃置#张牌' },
      init: (player) => void (player.storage.gw_dieyi = 1),
      onremove: true,
      /** Adds a wing mark. */
      process: (player: Player) => {
        if (player.hasSkill('gw_dieyi')) player.storage.gw_dieyi++
        else player.addSkill('gw_dieyi')
        player.markSkill('gw_dieyi', true)
      },
      content: [
        ({ player }) => {
          player.randomDiscard(player.storage.gw_dieyi)
          player.removeSkill('gw_dieyi')
        },
      ],
    },
  },
  texts: { gw_dieyi: '蝶翼' },
}

const addWingMark: Steps = [({ player }) => lib.skill.gw_dieyi.process!(player)]
const wing: CardKind = { vanish: true, hidden: true, fullskin: true, cardimage: 'gw_dieyi' }

const createWingEquipment = (subtype: string, glyph: string): CardFile => ({
  kind: { ...wing, type: 'equip', subtype, loseDelay: false, onLose: addWingMark, ai: { equipValue: 0 } },
  texts: {
    ['gw_dieyi_' + subtype]: '蝶翼·' + glyph,
    [`gw_dieyi_${subtype}_info`]: '你失去装备区里的此牌后，获得一个蝶翼标记；' + WING_MARK_RULES,
  },
})

export const gw_dieyi_equip1 = createWingEquipment('equip1', '器')
export const gw_dieyi_equip2 = createWingEquipment('equip2', '衣')
export const gw_dieyi_equip3 = createWingEquipment('equip3', '攻')
export const gw_dieyi_equip4 = createWingEquipment('equip4', '防')
export const gw_dieyi_equip5 = createWingEquipment('equip5', '宝')

export const gw_dieyi_judge: CardFile = {
  kind: { ...wing, type: 'delay', enable: true, filterTarget: true, effect: addWingMark },
  texts: { gw_dieyi_judge: '蝶翼·判', gw_dieyi_judge_info: '判定阶段，你移去此牌并获得一个蝶翼标记；' + WING_MARK_RULES },
}
