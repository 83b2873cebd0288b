/** During development, every page includes this script. It shows errors in the generation of files in the browser's console. */
if (import.meta.hot) {
  import.meta.hot.on('workshop:fault', (fault: string) => console.error(fault));
  import.meta.hot.send('workshop:pageOpened');
}
