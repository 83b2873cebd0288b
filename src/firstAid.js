/*
 * This script is part of the page itself. It tells the parents if the browser cannot run the app, and reloads the page if a script could
 * not be loaded. It uses only old syntax, so that it runs in every browser.
 */
(function () {
  /** @type {Record<string, string>} */
  var SENTENCES = {
    en: 'This browser cannot run the games: please update it, or open them in another one.',
    ru: 'В этом браузере игры не работают: обновите его или откройте игры в другом.',
    zh: '此浏览器无法运行这些游戏，请更新浏览器或换一个浏览器打开。',
    'zh-tw': '此瀏覽器無法執行這些遊戲，請更新瀏覽器或改用其他瀏覽器開啟。',
    de: 'In diesem Browser laufen die Spiele nicht: Bitte aktualisieren Sie ihn oder nehmen Sie einen anderen.',
    hi: 'इस ब्राउज़र में खेल नहीं चल सकते: कृपया इसे अपडेट करें या कोई दूसरा ब्राउज़र खोलें।',
    ms: 'Pelayar ini tidak dapat menjalankan permainan: sila kemas kini atau gunakan pelayar lain.',
    uk: 'У цьому браузері ігри не працюють: оновіть його або відкрийте ігри в іншому.',
    ja: 'このブラウザではゲームが動きません。更新するか、別のブラウザで開いてください。',
    es: 'Este navegador no puede abrir los juegos: actualízalo o usa otro.',
    fr: 'Ce navigateur ne peut pas lancer les jeux : mettez-le à jour ou utilisez-en un autre.',
    pt: 'Este navegador não consegue abrir os jogos: atualize-o ou use outro.',
    tr: 'Bu tarayıcı oyunları çalıştıramıyor: lütfen güncelleyin veya başka bir tarayıcı kullanın.',
    it: 'Questo browser non può avviare i giochi: aggiornalo o usane un altro.',
    ko: '이 브라우저에서는 게임을 실행할 수 없습니다. 업데이트하거나 다른 브라우저에서 열어 주세요.',
    id: 'Peramban ini tidak dapat menjalankan permainan: silakan perbarui atau gunakan peramban lain.'
  };
  var RETRY_MS = 5000;

  function tellParents() {
    // Traditional Chinese is written in Taiwan, Hong Kong and Macau. The language tag may contain the region, the script "hant" or both.
    var language = navigator.language.toLowerCase().replace(/^zh-(?!hans).*(hant|tw|hk|mo).*/, 'zh-tw');
    var note = document.createElement('p');
    note.id = 'cannot-run';
    note.setAttribute('role', 'alert');
    note.textContent = SENTENCES[language] || SENTENCES[language.slice(0, 2)] || SENTENCES.en || '';
    document.documentElement.appendChild(note);
  }

  /**
   * Reloads the page when the server answers. An earlier reload would replace the page by the browser's own error page. If the server answers that
   * the script does not exist, this page is an old copy from the browser's cache, and reloading replaces it.
   */
  function askAgain(/** @type {string} */ address) {
    setTimeout(function () {
      var request = new XMLHttpRequest();
      request.open('GET', address);
      request.timeout = 6 * RETRY_MS;
      request.onloadend = function () {
        var reload = location.reload.bind(location);
        // The browser may have cached a web page at the address of the script, so this request bypasses the cache.
        if (request.status === 404 || request.status === 200) fetch(address, { cache: 'reload' }).then(reload, reload);
        else askAgain(address);
      };
      request.send();
    }, RETRY_MS);
  }

  var fits = 'findLast' in Array.prototype && 'at' in Array.prototype && typeof createImageBitmap === 'function';
  window.firstAid = { browserFits: fits, tellParents: tellParents };
  if (!fits) tellParents();
  window.addEventListener(
    'error',
    function (event) {
      if (event.target instanceof HTMLScriptElement) askAgain(event.target.src);
    },
    true
  );
})();
