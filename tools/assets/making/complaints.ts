/** During development, every page includes this script. If a file cannot be generated, the script shows the error in the browser's console. */
if (import.meta.hot) {
  import.meta.hot.on('workshop:fault', (fault: string) => console.error(fault));
  import.meta.hot.send('workshop:pageOpened');
}
