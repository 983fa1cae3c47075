/** Data of the whole pack, and of characters with versions in several packs. */
export default {
  connect: true,
  connectBanned: ['qinmi'],
  perfectPair: { xushu: ['liubei'], liru: ['dongzhuo'] },
  characterIntro: {
    xushu:
      '字元直，颍川人。少好击剑任侠，后折节向学，与诸葛亮为友。在新野辅佐刘备，并向其举荐诸葛亮；因母亲被曹军所获，只得辞别北归，在魏官至御史中丞。',
    masu: '字幼常，襄阳宜城人，马良之弟。才器过人，好论军计，曾献“攻心为上”之策平定南中。北伐时违背节度，舍水上山，失守街亭，诸葛亮挥泪将其处死。',
    fazheng:
      '字孝直，扶风郿人。初事刘璋而不得志，后迎刘备入蜀，成为其谋主，定军山献计斩夏侯渊。为人恩怨分明，一餐之德、睚眦之怨，无不报复。',
    jushou: '广平人，袁绍的监军，少有大志，多权略。曾劝袁绍迎奉天子、缓进持久，皆不被采纳。官渡战败被俘，不肯降曹，因图谋北归而被杀。',
    yujin:
      '字文则，泰山钜平人，曹魏五子良将之一。治军严整，以毅重著称，得假节钺。救援樊城时遭遇汉水暴涨，七军皆没，降于关羽，归国后惭恨而死。',
    liru: '董卓的女婿与心腹谋士，为其策划废立、迁都等大事，并亲手鸩杀少帝。曾劝董卓把貂蝉让给吕布，未被采纳；董卓死后被擒处斩。',
  },
  translate: { xushu: '旧徐庶', yujin: '旧于禁', masu: '旧马谡', fazheng: '旧法正', old_zhonghui: '旧钟会', liru: '旧李儒' },
} satisfies Partial<CharacterPack>
