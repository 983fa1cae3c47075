const MECHS = ['guangmingquan', 'nengliangqiu', 'jiguanren', 'weixingxianjing', 'mutong', 'gongchengche']

export default { order: { character: MECHS.map((id) => 'tafang_mech_' + id) } } satisfies Order
