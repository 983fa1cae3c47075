export default {
  order: {
    character: ['xk_guyuexuan', 'xk_jinji', 'xk_fujianhan'],
  },
} satisfies Order
