export const yxs_chengyaojin: Character = {
  entry: ['male', 'shu', 4, ['sanbanfu']],
  intro:
    '后改名知节，济州东阿人，唐朝开国名将，凌烟阁二十四功臣之一。早年投瓦岗军，后随李世民征战，常举旗先登，受封卢国公。在民间故事里，他是只会三板斧的“混世魔王”，粗中有细，总能逢凶化吉。',
  skills: {
    sanbanfu: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      filter: ({ directHit }, { storage }) => !directHit && !storage.sanbanfu && !storage.sanbanfu2,
      check: ({ target }, player) =>
        get.attitude(player, target) < 0 &&
        !target.getEquip('bagua') &&
        !(target.hasSkillTag('respondShan') && target.countCards('h') >= 3),
      content: [
        ({ trigger }) =>
          trigger.target
            .chooseToRespond({ name: 'shan' })
            .set('prompt2', '三板斧：不打出则受到的伤害+1；打出后仍需一张闪')
            .set('autochoose', lib.filter.autoRespondShan)
            .set('ai', () => 1),
        ({ player, trigger, result }) => {
          Object.assign(player.storage, { sanbanfu: !!result.bool, sanbanfu2: !result.bool })
          if (result.bool) return
          trigger.untrigger()
          trigger.directHit = true
        },
      ],
      group: ['sanbanfu2', 'sanbanfu3'],
    },
    /** Also runs after a cancelled attack, so that the target's response does not affect the next attack. */
    sanbanfu2: {
      trigger: { player: ['shaAfter', 'shaCancelled'] },
      silent: true,
      content: [
        ({ player, trigger }) => {
          if (player.storage.sanbanfu) player.damage(trigger.target)
          delete player.storage.sanbanfu
          delete player.storage.sanbanfu2
        },
      ],
    },
    sanbanfu3: {
      trigger: { source: 'damageBegin' },
      silent: true,
      filter: ({ card }, player) => card?.name === 'sha' && player.storage.sanbanfu2,
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    yxs_chengyaojin: '程咬金',
    sanbanfu: '三板斧',
    sanbanfu_info:
      '当你使用【杀】指定目标后，你可以令其需打出两张【闪】：若其一张也未打出，此【杀】伤害+1；若其打出了至少一张，结算后其对你造成1点伤害。',
  },
}
