/*
 * This script is part of the page itself. If the app does not start, it tells the parents why, in one sentence. It reloads the page if a
 * script could not be loaded. It uses only old syntax, so that it runs in every browser.
 */
(function () {
  var TOO_OLD = 0;
  var OPENED_AS_FILE = 1;
  var NOT_LOADED = 2;
  /** @type {Record<string, string[]>} */
  var SENTENCES = {
    en: [
      'This browser cannot run the games: please update it, or open them in another one.',
      'Opened as a file, this page cannot run the games: please copy its whole folder to a web server, and open it there.',
      'The games have not loaded yet: please check the connection, or tell the people who run this website that files may be missing.'
    ],
    ru: [
      'В этом браузере игры не работают: обновите его или откройте игры в другом.',
      'Из файла игры не запускаются: скопируйте всю папку на веб-сервер и откройте страницу там.',
      'Игры ещё не загрузились: проверьте подключение или сообщите владельцам сайта, что, возможно, не хватает файлов.'
    ],
    zh: [
      '此浏览器无法运行这些游戏，请更新浏览器或换一个浏览器打开。',
      '直接打开文件无法运行这些游戏，请把整个文件夹复制到网页服务器上，再从那里打开。',
      '游戏尚未加载：请检查网络连接，或告诉网站管理员可能缺少文件。'
    ],
    'zh-tw': [
      '此瀏覽器無法執行這些遊戲，請更新瀏覽器或改用其他瀏覽器開啟。',
      '直接開啟檔案無法執行這些遊戲，請將整個資料夾複製到網頁伺服器，再從那裡開啟。',
      '遊戲尚未載入：請檢查網路連線，或告訴網站管理員可能缺少檔案。'
    ],
    de: [
      'In diesem Browser laufen die Spiele nicht: Bitte aktualisieren Sie ihn oder nehmen Sie einen anderen.',
      'Als Datei geöffnet zeigt diese Seite keine Spiele: Bitte kopieren Sie den ganzen Ordner auf einen Webserver und öffnen Sie sie dort.',
      'Die Spiele sind noch nicht geladen: Bitte prüfen Sie die Verbindung, oder sagen Sie dem Betreiber der Website, dass vielleicht Dateien fehlen.'
    ],
    hi: [
      'इस ब्राउज़र में खेल नहीं चल सकते: कृपया इसे अपडेट करें या कोई दूसरा ब्राउज़र खोलें।',
      'फ़ाइल के रूप में खोलने पर खेल नहीं चलते: कृपया पूरा फ़ोल्डर किसी वेब सर्वर पर कॉपी करें और पेज वहाँ से खोलें।',
      'खेल अभी तक लोड नहीं हुए: कृपया इंटरनेट कनेक्शन जाँचें, या वेबसाइट चलाने वालों को बताएँ कि शायद कुछ फ़ाइलें नहीं हैं।'
    ],
    ms: [
      'Pelayar ini tidak dapat menjalankan permainan: sila kemas kini atau gunakan pelayar lain.',
      'Permainan tidak dapat dijalankan terus daripada fail: sila salin seluruh folder ke pelayan web dan buka halaman ini di sana.',
      'Permainan belum dimuatkan: sila periksa sambungan, atau beritahu pengendali laman web bahawa mungkin ada fail yang hilang.'
    ],
    uk: [
      'У цьому браузері ігри не працюють: оновіть його або відкрийте ігри в іншому.',
      'З файлу ігри не запускаються: скопіюйте всю папку на вебсервер і відкрийте сторінку там.',
      'Ігри ще не завантажилися: перевірте з’єднання або повідомте власникам сайту, що, можливо, бракує файлів.'
    ],
    ja: [
      'このブラウザではゲームが動きません。更新するか、別のブラウザで開いてください。',
      'ファイルを直接開いてもゲームは動きません。フォルダ全体をウェブサーバーにコピーして、そこから開いてください。',
      'ゲームがまだ読み込まれていません。接続を確認するか、ファイルが足りない可能性があるとサイトの管理者に伝えてください。'
    ],
    es: [
      'Este navegador no puede abrir los juegos: actualízalo o usa otro.',
      'Los juegos no funcionan si la página se abre como archivo: copia toda la carpeta a un servidor web y ábrela allí.',
      'Los juegos aún no se han cargado: comprueba la conexión o avisa a los responsables del sitio de que quizá falten archivos.'
    ],
    fr: [
      'Ce navigateur ne peut pas lancer les jeux : mettez-le à jour ou utilisez-en un autre.',
      'Ouverte comme fichier, cette page ne peut pas lancer les jeux : copiez tout son dossier sur un serveur web et ouvrez-la depuis ce serveur.',
      'Les jeux ne sont pas encore chargés : vérifiez la connexion, ou signalez au responsable du site que des fichiers manquent peut-être.'
    ],
    pt: [
      'Este navegador não consegue abrir os jogos: atualize-o ou use outro.',
      'Aberta como arquivo, esta página não consegue abrir os jogos: copie a pasta inteira para um servidor web e abra-a lá.',
      'Os jogos ainda não carregaram: verifique a conexão ou avise os responsáveis pelo site de que talvez faltem arquivos.'
    ],
    tr: [
      'Bu tarayıcı oyunları çalıştıramıyor: lütfen güncelleyin veya başka bir tarayıcı kullanın.',
      'Dosya olarak açılan bu sayfa oyunları çalıştıramaz: lütfen tüm klasörü bir web sunucusuna kopyalayın ve sayfayı oradan açın.',
      'Oyunlar henüz yüklenmedi: lütfen bağlantıyı kontrol edin veya site yöneticisine bazı dosyaların eksik olabileceğini söyleyin.'
    ],
    it: [
      'Questo browser non può avviare i giochi: aggiornalo o usane un altro.',
      'Aperta come file, questa pagina non può avviare i giochi: copia tutta la cartella su un server web e aprila da lì.',
      'I giochi non si sono ancora caricati: controlla la connessione o avvisa chi gestisce il sito che forse mancano dei file.'
    ],
    ko: [
      '이 브라우저에서는 게임을 실행할 수 없습니다. 업데이트하거나 다른 브라우저에서 열어 주세요.',
      '파일을 직접 열면 게임을 실행할 수 없습니다. 폴더 전체를 웹 서버에 복사한 다음 그곳에서 열어 주세요.',
      '게임이 아직 로드되지 않았습니다. 연결을 확인하거나, 빠진 파일이 있을 수 있다고 사이트 관리자에게 알려 주세요.'
    ],
    id: [
      'Peramban ini tidak dapat menjalankan permainan: silakan perbarui atau gunakan peramban lain.',
      'Permainan tidak dapat dijalankan langsung dari berkas: silakan salin seluruh folder ke server web dan buka halaman ini di sana.',
      'Permainan belum dimuat: silakan periksa koneksi, atau beri tahu pengelola situs bahwa mungkin ada berkas yang hilang.'
    ]
  };
  var RETRY_MS = 5000;
  /** Number of seconds after which the page says that the games have not loaded yet. */
  var PATIENCE_SECONDS = 20;

  /** @type {HTMLElement | undefined} */
  var note;

  function tell(/** @type {number} */ reason) {
    // Traditional Chinese is written in Taiwan, Hong Kong and Macau. The language tag may contain the region, the script "hant" or both.
    var language = navigator.language.toLowerCase().replace(/^zh-(?!hans).*(hant|tw|hk|mo).*/, 'zh-tw');
    var sentences = SENTENCES[language] || SENTENCES[language.slice(0, 2)] || SENTENCES.en || [];
    note = note || document.createElement('p');
    note.setAttribute('role', 'alert');
    // The style is set here, because the server may forbid styles inside the page.
    note.style.cssText =
      'position: absolute; z-index: 1; left: 10%; right: 10%; top: 35%; margin: 0; padding: 1em; border-radius: 1em; background: #fff; color: #4a2a14; font: 22px/1.4 sans-serif; text-align: center; overflow-wrap: anywhere';
    note.textContent = sentences[reason] + (reason === NOT_LOADED ? missingFile() : '');
    document.documentElement.appendChild(note);
  }

  /** The address of the first file for which the server has answered with an error. Only newer browsers know it. */
  function missingFile() {
    var files = /** @type {PerformanceResourceTiming[]} */ (performance.getEntriesByType('resource'));
    var missing = files.filter(function (file) {
      return file.responseStatus >= 400;
    })[0];
    return missing ? ' (' + missing.name + ')' : '';
  }

  /** Shows a sentence while the map does not appear. It also covers failures that nobody has thought of. */
  function watchStart() {
    var seconds = 0;
    var timer = setInterval(function () {
      var hasStarted = 'game' in window && !document.getElementById('splash');
      if (hasStarted) {
        clearInterval(timer);
        if (note) note.remove();
      } else if (!document.hidden && ++seconds >= PATIENCE_SECONDS && !note) tell(NOT_LOADED);
    }, 1000);
  }

  /** Calls `done` with the status of the server's answer, or with 0 if there is none. */
  function ask(/** @type {string} */ address, /** @type {(status: number, type: string) => void} */ done) {
    var request = new XMLHttpRequest();
    request.open('GET', address);
    request.timeout = 6 * RETRY_MS;
    request.onloadend = function () {
      done(request.status, request.getResponseHeader('Content-Type') || '');
    };
    request.send();
  }

  /** Loads all scripts of the page past the browser's cache, which may contain a web page or half of a script, and reloads the page. */
  function reload() {
    var again = location.reload.bind(location);
    var scripts = Array.from(document.querySelectorAll('script[src], link[rel=modulepreload]'));
    var loading = scripts.map(function (script) {
      return fetch(script.getAttribute('src') || script.getAttribute('href') || '', { cache: 'reload' }).then(function (answer) {
        return answer.blob();
      });
    });
    Promise.all(loading).then(again, again);
  }

  /**
   * Reloads the page when the server answers. An earlier reload would replace the page by the browser's own error page. If the server answers that
   * the script does not exist, this page is an old copy from the browser's cache, and reloading replaces it. If reloading has not helped, files are
   * missing on the server, and the page is reloaded less often.
   */
  function askAgain(/** @type {string} */ address) {
    var wasReloaded = performance.navigation.type === 1;
    if (wasReloaded) tell(NOT_LOADED);
    setTimeout(
      function () {
        ask(address, function (status) {
          if (status === 404 || status === 200) reload();
          else askAgain(address);
        });
      },
      wasReloaded ? 6 * RETRY_MS : RETRY_MS
    );
  }

  /**
   * The address of a folder may lack its last slash. The browser then looks for all files one folder higher. If the script is found with the slash,
   * the page is opened again with it.
   */
  function askWithSlash(/** @type {HTMLScriptElement} */ script) {
    var page = location.pathname + '/';
    ask(page + script.getAttribute('src'), function (status, type) {
      if (status === 200 && !/html/.test(type)) location.replace(page + location.search + location.hash);
      else askAgain(script.src);
    });
  }

  function replaceScript() {
    var script = document.querySelector('script[src]');
    if (!(script instanceof HTMLScriptElement)) return;
    if (location.protocol === 'file:') tell(OPENED_AS_FILE);
    else if (/\/$/.test(location.pathname)) askAgain(script.src);
    else askWithSlash(script);
  }

  var fits = 'findLast' in Array.prototype && 'at' in Array.prototype && typeof createImageBitmap === 'function';
  window.firstAid = { browserFits: fits, tellParents: tell.bind(null, TOO_OLD) };
  if (!fits) return tell(TOO_OLD);
  // A page cannot load files if its address contains a name and a password. The browser remembers both, and does not show them in `location`.
  if (/^\w+:\/\/[^/]*@/.test(document.URL)) location.replace(location.href);
  // During development, the first map can take longer, because its pictures are made first.
  if (document.documentElement.hasAttribute('data-build')) watchStart();
  window.addEventListener(
    'error',
    function (event) {
      // If only half of the script has arrived, the browser reports a syntax error.
      var isHalf = event.error instanceof SyntaxError && !('game' in window);
      if (isHalf || event.target instanceof HTMLScriptElement) replaceScript();
    },
    true
  );
})();
