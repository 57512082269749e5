import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const SECURE_STORE = 'expo-secure-store/android/src/main/java/expo/modules/securestore';

/** What packages do wrong and offer no setting for. Each change says what it is for, and fits one place. */
const changes = [
  {
    // On Android every web page got camera and microphone unasked once the app had them. Only calls may, and only
    // their pages play without a press.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    after: '    public void onPermissionRequest(final PermissionRequest request) {\n',
    add: `        if (this.mWebView.getSettings().getMediaPlaybackRequiresUserGesture()) {
            request.deny();
            return;
        }
`,
  },
  // On Android nothing cleared what pages keep beside their cookies: shops knew the phone's last customer.
  {
    file: 'react-native-webview/src/NativeRNCWebViewModule.ts',
    after: 'lockIdentifier: Double): void;\n',
    add: '  clearStorage(): void;\n',
  },
  {
    file: 'react-native-webview/android/src/newarch/com/reactnativecommunity/webview/RNCWebViewModule.java',
    after: `        mRNCWebViewModuleImpl.shouldStartLoadWithLockIdentifier(shouldStart, lockIdentifier);
    }
`,
    add: `
    @Override
    public void clearStorage() {
        com.facebook.react.bridge.UiThreadUtil.runOnUiThread(() -> {
            try {
                android.webkit.WebStorage.getInstance().deleteAllData();
            } catch (RuntimeException error) {
                // A phone whose system can show no web pages just now.
            }
        });
    }
`,
  },
  {
    // On Android a phone without space wrote nothing and said that it had: the next sign-in was refused for good. What is
    // built for it ready-made lacks this, so package.json has it built here.
    file: `${SECURE_STORE}/SecureStoreModule.kt`,
    after:
      'saveEncryptedItem(encryptedItem, prefs, keychainAwareKey, options.requireAuthentication, options.keychainService)\n',
    add: `        .let { isKept ->
          if (!isKept) throw WriteException("The phone could not write it", key, options.keychainService)
        }
`,
  },
  // Its question for a finger could not be taken away, and refused every other one: a purchase that had timed out stood in
  // the way of the next, and one that came while the app was behind never let go.
  {
    file: `${SECURE_STORE}/AuthenticationPrompt.kt`,
    after:
      'class AuthenticationPrompt(private val currentActivity: FragmentActivity, context: Context, title: String) {\n',
    add: `  private var prompt: BiometricPrompt? = null

  fun cancel() {
    prompt?.cancelAuthentication()
  }

`,
  },
  {
    file: `${SECURE_STORE}/AuthenticationPrompt.kt`,
    after: '            continuation.resume(result)\n          }\n        }\n      )',
    add: '.also { prompt = it }',
  },
  {
    file: `${SECURE_STORE}/AuthenticationHelper.kt`,
    after: '  private var isAuthenticating = false\n',
    add: `  private var prompt: AuthenticationPrompt? = null

  /** Waits until the system has taken it away. One that it never showed never ends. */
  suspend fun cancelAuthentication() {
    withContext(Dispatchers.Main.immediate) { prompt?.cancel() }
    kotlinx.coroutines.withTimeoutOrNull(1000L) {
      while (isAuthenticating) kotlinx.coroutines.delay(20L)
    }
    isAuthenticating = false
  }
`,
  },
  {
    file: `${SECURE_STORE}/AuthenticationHelper.kt`,
    after: '      throw AuthenticationException("Biometric authentication requires Android API 23")\n    }\n',
    add: '    if (isAuthenticating) cancelAuthentication()\n',
  },
  {
    file: `${SECURE_STORE}/AuthenticationHelper.kt`,
    after: '      val authenticationPrompt = AuthenticationPrompt(fragmentActivity, context, title)\n',
    add: '      prompt = authenticationPrompt\n',
  },
  {
    file: `${SECURE_STORE}/SecureStoreModule.kt`,
    after: `        authenticationHelper.assertBiometricsSupport()
        true
      } catch (e: AuthenticationException) {
        false
      }
    }
`,
    add: `
    AsyncFunction("cancelAuthentication") Coroutine { ->
      authenticationHelper.cancelAuthentication()
    }
`,
  },
  {
    // A push message can start Android's app in the background. If the customer opened the app within two seconds, the
    // package dropped its reference to the running JavaScript, and later purchases to approve never arrived.
    file: 'expo-task-manager/android/src/main/java/expo/modules/taskManager/TaskService.java',
    after: '      if (getAppLoader().invalidateApp(appScopeKey)) {\n',
    add: `        WeakReference<TaskManagerInterface> running = sHeadlessTaskManagers.get(appScopeKey);
        if (running != null) sTaskManagers.put(appScopeKey, running);
`,
  },
  {
    // Some Samsung and Motorola phones crash when Android gets settings for picture-in-picture, which the package sends
    // for each video. This app's videos never play in picture-in-picture.
    file: 'expo-video/android/src/main/java/expo/modules/video/utils/PictureInPictureUtils.kt',
    after:
      'internal fun applyPiPParams(activity: Activity, autoEnterPiP: Boolean, aspectRatio: Rational? = null) {\n',
    add: '  if (!autoEnterPiP) return\n',
  },
  {
    // If Android had ended the app while the calendar was open, the saved data of the calendar entry crashed the next
    // start, because without a class loader Android finds only its own classes.
    file: 'expo-modules-core/android/src/main/java/expo/modules/kotlin/activityresult/DataPersistor.kt',
    after: '    val bundle = readBundle(null)',
    add: '?.apply { classLoader = DataPersistor::class.java.classLoader }',
  },
  {
    // Android's keyboard stayed open if its field was unmounted, because React Native blurs only registered fields and
    // unregistered the field first.
    file: 'react-native/Libraries/Components/TextInput/TextInput.js',
    after: '      TextInputState.registerInput(inputRefValue);\n\n      return () => {\n',
    add: '        if (TextInputState.currentlyFocusedInput() === inputRefValue) inputRefValue.blur();\n',
  },
  {
    // Android's web view waits 250 ms until the app decides about a link. Later it loaded links to UPI apps, such as
    // "phonepe://pay", as a page, which failed and ended the payment.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java',
    after: `defaulting to allow loading.");
                            RNCWebViewModuleImpl.shouldOverrideUrlLoadingLock.removeLock(lockIdentifier);
`,
    add: `                            if (!url.startsWith("http") && !url.startsWith("about:")) return true;
`,
  },
  {
    // On iPhones, a page whose connection broke while the page was loading reported no error. Errors of other domains
    // are ignored, because a video that starts to play reports one.
    file: 'react-native-webview/apple/RNCWebViewImpl.m',
    after: '#pragma mark - WKNavigationDelegate methods\n',
    add: `
- (void)webView:(WKWebView *)webView didFailNavigation:(WKNavigation *)navigation withError:(NSError *)error
{
  if ([error.domain isEqualToString:NSURLErrorDomain]) {
    [self webView:webView didFailProvisionalNavigation:navigation withError:error];
  }
}
`,
  },
  {
    // Android's fingerprint dialog said "Cancel", although its button leads to the app PIN.
    file: `${SECURE_STORE}/AuthenticationPrompt.kt`,
    after: '    .setNegativeButtonText(context.getString(android.R.string.cancel))\n',
    add: '    .setNegativeButtonText("Use app PIN")\n',
  },
];

/** Runs whenever packages are installed. An installation fails whose packages no longer fit: look at the change anew. */
export function patchPackages() {
  for (const { file, after, add } of changes) {
    const path = new URL(`../node_modules/${file}`, import.meta.url);
    const source = readFileSync(path, 'utf8');
    if (source.includes(after + add)) continue;
    if (source.split(after).length !== 2) throw new Error(`scripts/patchPackages.mjs no longer fits ${file}`);
    // Other projects on this machine may share the file: this one gets its own.
    rmSync(path);
    writeFileSync(path, source.replace(after, after + add));
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) patchPackages();
