// Answers for the files that the app has stored in the browser, so that an update's page can be opened like any other.
self.addEventListener('fetch', (event) => {
  const stored = caches.match(event.request, { cacheName: self.registration.scope, ignoreSearch: true });
  event.respondWith(stored.then((response) => response ?? fetch(event.request)));
});
