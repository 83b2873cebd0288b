declare module 'virtual:lent' {
  const lent: import('#engine/network/gameModule').Lent;
  export default lent;
}
