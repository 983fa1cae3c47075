/** A skill that no character holds, and names without a character or a skill. */
export default {
  skill: {
    cike: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      check: ({ target }, player) => get.attitude(player, target) <= 0,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ player, trigger, result }) => {
          if (result.bool) trigger.directHit = true
          else if (trigger.target.countCards('he')) player.discardPlayerCard(trigger.target, 'he')
        },
      ],
      ai: { threaten: 1.2 },
    },
  },
  characterIntro: {
    yxs_jinke:
      '战国末年卫国人，好读书击剑，游历到燕国，被太子丹尊为上卿。他带着樊於期的首级与督亢地图入秦行刺，在易水边唱出“风萧萧兮易水寒，壮士一去兮不复还”。图穷匕见，刺秦王不中，死于殿上。',
  },
  translate: {
    yxs_jinke: '荆轲',
    yxs_guanyu: '关羽',
    cike: '刺客',
    cike_info: '当你使用【杀】指定目标后，你可以进行判定：若结果为红色，此【杀】不能被闪避；否则你可以弃置其一张牌。',
    yjujian: '拒谏',
    baye: '霸业',
    budao: '补刀',
    shangtong: '尚同',
    yxsrenwang: '人望',
    shiwei: '施威',
    yxswushuang: '无双',
    xiaoyong: '骁勇',
    qinzheng: '亲征',
    juma: '拒马',
  },
} satisfies Partial<CharacterPack>
