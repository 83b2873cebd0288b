/** During development every page has this script: what the workshop finds wrong is told where the developer looks first. */
if (import.meta.hot) {
  import.meta.hot.on('workshop:fault', (fault: string) => console.error(fault));
  import.meta.hot.send('workshop:pageOpened');
}
