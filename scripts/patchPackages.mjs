import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const SECURE_STORE = 'expo-secure-store/android/src/main/java/expo/modules/securestore';

/**
 * Patches for faults in packages that have no setting for them. `add` is inserted after the text `after`, which must
 * occur exactly once in the file.
 */
const changes = [
  {
    // On Android, every web page could use the camera and the microphone as soon as the app had the permissions. Now
    // only call pages can, and they are the only pages that may play media without a tap.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    after: '    public void onPermissionRequest(final PermissionRequest request) {\n',
    add: `        if (this.mWebView.getSettings().getMediaPlaybackRequiresUserGesture()) {
            request.deny();
            return;
        }
`,
  },
  // On Android, nothing cleared the web storage of pages, so stores recognised the phone's previous customer.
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
    // On Android, a failed write was reported as a success if the phone's storage was full, and the next login was then
    // refused permanently. The prebuilt version of this package lacks the patch, so package.json builds it from source.
    file: `${SECURE_STORE}/SecureStoreModule.kt`,
    after:
      'saveEncryptedItem(encryptedItem, prefs, keychainAwareKey, options.requireAuthentication, options.keychainService)\n',
    add: `        .let { isKept ->
          if (!isKept) throw WriteException("The phone could not write it", key, options.keychainService)
        }
`,
  },
  // The fingerprint dialog couldn't be closed by the app, and no second one could open meanwhile. So a purchase that
  // had timed out blocked the next one, and a dialog that was requested in the background blocked all others
  // permanently.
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
    // Android's web view waits 250 ms for the app's decision about a link. If the decision came later, the web view
    // loaded links to UPI apps, such as "phonepe://pay", as web pages, and the payment failed.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java',
    after: `defaulting to allow loading.");
                            RNCWebViewModuleImpl.shouldOverrideUrlLoadingLock.removeLock(lockIdentifier);
`,
    add: `                            if (!url.startsWith("http") && !url.startsWith("about:")) return true;
`,
  },
  {
    // On iPhones, no error was reported if the connection broke while a page was loading. The patch reports only
    // network errors, because the web view also calls this method when a video starts to play.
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

/**
 * Applies all patches. Runs after each installation of packages. Throws if a patch no longer fits a new package
 * version; check then if the patch is still needed.
 */
export function patchPackages() {
  for (const { file, after, add } of changes) {
    const path = new URL(`../node_modules/${file}`, import.meta.url);
    const source = readFileSync(path, 'utf8');
    if (source.includes(after + add)) continue;
    if (source.split(after).length !== 2) throw new Error(`scripts/patchPackages.mjs no longer fits ${file}`);
    // Deletes the file first, because it may be a hard link that other projects on this machine share.
    rmSync(path);
    writeFileSync(path, source.replace(after, after + add));
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) patchPackages();
