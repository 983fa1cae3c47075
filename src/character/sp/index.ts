/** Data of the whole pack, and of characters defined in other packs. */
export default {
  connect: true,
  connectBanned: ['miheng'],
  perfectPair: { sunshangxiang: ['liubei'], chengpu: ['zhouyu'] },
  characterIntro: {
    gongsunzan:
      '字伯圭，辽西令支人，与刘备同出卢植门下。久镇北疆，率“白马义从”屡破乌桓，后杀刘虞而据幽州。与袁绍相争连年失利，困守易京，城破自焚。',
  },
  translate: { gz_sp_dongzhuo: '董卓', gz_zhangjiao: '张角' },
} satisfies Partial<CharacterPack>
