/*
 * This script is part of the page itself. If the app does not start, it mends the page, or tells the parents why, in one sentence. It uses only old
 * syntax, so that it runs in every browser.
 *
 * One rule decides when the page reloads itself: when the server's answer has changed, and never twice for the same answer. The answer is the page that
 * the server has now, with the scripts that have not run. This script asks for it while the app has not begun, and the app does so when it lacks a file
 * (`renew`).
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

  /** Number of seconds without a new file after which the page says that the games have not loaded yet. */
  var PATIENCE_SECONDS = 20;
  /** Time without new data after which a request is given up. */
  var SILENCE_MS = 10000;
  /** If the page has taken longer than this, the line is slow, and the app's scripts can need more than 20 seconds. */
  var SLOW_MS = 1000;
  var FIRST_PAUSE_MS = 5000;
  var LONGEST_PAUSE_MS = 60000;
  /** Pause before the server is asked again. It only grows while the server sends the page and scripts, but they do not help. */
  var pauseMs = FIRST_PAUSE_MS;
  /** Under this key, the browser keeps the server's answers while the page reloads. */
  var ANSWERS = 'firstAid.answers';

  var ownBuild = document.documentElement.getAttribute('data-build');
  /** @type {HTMLElement | undefined} */
  var note;
  /** @type {Promise<boolean> | undefined} */
  var renewal;
  /** @type {ReturnType<typeof setTimeout> | undefined} */
  var nextQuestion;

  function tell(/** @type {number} */ reason) {
    // Traditional Chinese is written in Taiwan, Hong Kong and Macau. The language tag may contain the region, the script "hant" or both.
    var language = navigator.language.toLowerCase().replace(/^zh-(?!hans).*(hant|tw|hk|mo).*/, 'zh-tw');
    var sentences = SENTENCES[language] || SENTENCES[language.slice(0, 2)] || SENTENCES.en || [];
    note = note || document.createElement('p');
    note.setAttribute('role', 'alert');
    // The style is set here, because the server may forbid styles inside the page.
    note.style.cssText =
      'position: absolute; z-index: 1; left: 10%; right: 10%; top: 35%; margin: 0; padding: 1em; border-radius: 1em; background: #fff; color: #4a2a14; font: 22px/1.4 sans-serif; text-align: center; overflow-wrap: anywhere';
    var missing = reason === NOT_LOADED && filesWith(/^[45]/)[0];
    note.textContent = sentences[reason] + (missing ? ' (' + missing + ')' : '');
    document.documentElement.appendChild(note);
  }

  /** Returns the addresses of the app's files for which the server's answer had this status. Older browsers do not know the status. */
  function filesWith(/** @type {RegExp} */ status) {
    var files = /** @type {PerformanceResourceTiming[]} */ (performance.getEntriesByType('resource'));
    return files.flatMap(function (file) {
      return /\/(assets|static)\//.test(file.name) && status.test(String(file.responseStatus)) ? file.name : [];
    });
  }

  /**
   * Shows a sentence if the map does not appear and no more files arrive, whatever the reason. Only seconds in which the page is drawn count, because the
   * app waits in the background, and in a frame to which nobody has scrolled yet.
   */
  function watchStart(/** @type {number} */ known, /** @type {number} */ silentSeconds) {
    if ('game' in window && !document.getElementById('splash')) return note && note.remove();
    var arrived = filesWith(/^([23]|undefined)/).length;
    if (arrived > known) silentSeconds = 0;
    if (silentSeconds === PATIENCE_SECONDS && !note) tell(NOT_LOADED);
    // If the server does not answer, the browser waits for the scripts for ever. On a slow line, at least the small ones arrive soon.
    var isSilent = arrived < 2;
    // On a slow line, loading the scripts a second time would only delay them.
    var isSlow = performance.timing.responseEnd - performance.timing.responseStart > SLOW_MS;
    if (!firstAid.hasBegun && silentSeconds === (isSilent ? 10 : isSlow ? 60 : PATIENCE_SECONDS)) {
      if (isSilent) {
        // Frees the connections, of which the browser has only six for each server.
        stop();
        isNew('');
      }
      askAgain();
    }
    setTimeout(requestAnimationFrame, 1000, watchStart.bind(null, arrived, silentSeconds + 1));
  }

  /** Loads a file, and replaces the browser's copy, which may be wrong. Resolves to '' if the server sends no file of this type. */
  function load(/** @type {string} */ type, /** @type {string} */ address) {
    var control = new AbortController();
    var decoder = new TextDecoder();
    var text = '';
    /** @type {ReturnType<typeof setTimeout> | undefined} */
    var timer;
    function hear() {
      clearTimeout(timer);
      timer = setTimeout(control.abort.bind(control), SILENCE_MS);
    }
    /** @returns {Promise<string>} */
    function read(/** @type {ReadableStreamDefaultReader<Uint8Array>} */ reader) {
      hear();
      return reader.read().then(function (part) {
        text += decoder.decode(part.value, { stream: true });
        return part.done ? text : read(reader);
      });
    }
    hear();
    return fetch(address, { cache: 'reload', signal: control.signal })
      .then(function (answer) {
        var fits = answer.ok && String(answer.headers.get('Content-Type')).indexOf(type) >= 0;
        return fits && answer.body ? read(answer.body.getReader()) : '';
      })
      .catch(function () {
        return '';
      })
      .finally(function () {
        clearTimeout(timer);
      });
  }

  /**
   * Compares the server's answer with all for which the page was reloaded. After a lost connection, when there is no answer, they are forgotten. If the
   * browser stores nothing, the page is reloaded only once.
   */
  function isNew(/** @type {string} */ answer) {
    var wasReloaded = performance.navigation.type === 1;
    try {
      var known = (wasReloaded && sessionStorage.getItem(ANSWERS)) || '';
      if (answer && known.indexOf(answer) >= 0) return false;
      sessionStorage.setItem(ANSWERS, answer && known + answer);
      return true;
    } catch (_) {
      return !wasReloaded;
    }
  }

  /**
   * Reloads the page if the rule above says so, unless `mayReload` forbids it when the server has answered. Resolves to whether it reloads. The server is
   * asked only once at a time.
   */
  function renew(/** @type {() => boolean} */ mayReload) {
    renewal =
      renewal ||
      compare(mayReload).finally(function () {
        renewal = undefined;
      });
    return renewal;
  }

  function compare(/** @type {() => boolean} */ mayReload) {
    return load('html', location.href).then(function (page) {
      pauseMs = page ? Math.min(2 * pauseMs, LONGEST_PAUSE_MS) : FIRST_PAUSE_MS;
      var build = (/data-build="?([^"\s>]+)/.exec(page) || [])[1] || '';
      var scripts = build === ownBuild && firstAid.hasBegun ? firstAid.lostScripts : page.match(/\.\/assets\/[\w-]+\.js/g) || [];
      return Promise.all(scripts.map(load.bind(null, 'javascript'))).then(function (texts) {
        var isNews = mayReload() && isNew(build && build + ' ' + texts.join('').length + ';');
        var reloads = isNews && scripts.length > 0 && texts.every(Boolean);
        if (!texts.some(Boolean)) pauseMs = FIRST_PAUSE_MS;
        if (reloads) reload();
        return reloads;
      });
    });
  }

  /** Reloads the page, and tries again if it is still there because the server has not answered. */
  function reload() {
    location.reload();
    setTimeout(reload, SILENCE_MS);
  }

  /** Asks the server until the app begins or the page reloads. */
  function askAgain() {
    function isNeeded() {
      return !firstAid.hasBegun;
    }
    renew(isNeeded).then(function (reloads) {
      if (reloads || !isNeeded()) return;
      tell(NOT_LOADED);
      clearTimeout(nextQuestion);
      nextQuestion = setTimeout(askAgain, pauseMs);
    });
  }

  /**
   * Called when the browser has run the app's script, or could not load it. The address of a folder may lack its last slash, so that the browser looks one
   * folder higher. If the script is found with the slash, it is run from there. The page is not loaded again, because some servers remove the slash.
   */
  function mendStart() {
    if (firstAid.hasBegun) return;
    if (location.protocol === 'file:') return tell(OPENED_AS_FILE);
    var script = /\/$/.test(location.pathname) ? null : document.querySelector('script[src^="./assets/"]');
    if (!script) return setTimeout(askAgain, pauseMs);
    var folder = location.pathname + '/';
    var src = folder + script.getAttribute('src');
    load('javascript', src).then(function (text) {
      if (!text) return setTimeout(askAgain, pauseMs);
      history.replaceState(history.state, '', folder + location.search + location.hash);
      document.head.appendChild(Object.assign(document.createElement('script'), { type: 'module', src: src }));
    });
  }

  var fits = 'findLast' in Array.prototype && 'at' in Array.prototype && typeof createImageBitmap === 'function';
  window.firstAid = { browserFits: fits, hasBegun: false, lostScripts: [], tellParents: tell.bind(null, TOO_OLD), renew: renew };
  if (!fits) return tell(TOO_OLD);
  // A page cannot load files if its address contains a name and a password. The browser remembers both, and does not show them in `location`.
  if (/^\w+:\/\/[^/]*@/.test(document.URL)) location.replace(location.href);
  // During development, the first map can take longer, because its pictures are made first.
  if (!ownBuild) return;
  watchStart(0, 0);
  document.addEventListener('DOMContentLoaded', function () {
    // In Safari, the app's script has not ended yet.
    setTimeout(mendStart);
  });
})();
