// Answers for the files that the app has stored in the browser, so that an update's page can be opened like any other.
self.addEventListener('fetch', (event) => {
  // The rest, such as the next update, comes several times slower by way of this script.
  if (!event.request.url.startsWith(self.registration.scope)) return;
  const stored = caches.match(event.request, { cacheName: self.registration.scope, ignoreSearch: true });
  event.respondWith(stored.then((response) => response ?? fetch(event.request)));
});
