export default {
  order: {
    character: ['nianshou', 'mamian', 'niutou', 'baiwuchang', 'heiwuchang'],
  },
} satisfies Order
