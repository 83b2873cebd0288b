/** Ends this process when the one that has started it ends, or no longer needs it. Import this module first, because that can happen at any time. */
process.on('disconnect', () => process.exit());
// This happens if a message is sent before the process has noticed that it is disconnected.
process.on('error', () => process.exit());
if (process.connected === false) process.exit();
