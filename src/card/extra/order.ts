export default {
  order: { card: ['jiu', 'huogong', 'tiesuo', 'bingliang', 'hualiu', 'zhuque', 'guding', 'tengjia', 'baiyin'] },
} satisfies Order
