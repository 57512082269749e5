import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const SECURE_STORE = 'expo-secure-store/android/src/main/java/expo/modules/securestore';
const HEADLESS_LOADER =
  'expo-modules-core/android/src/main/java/expo/modules/adapters/react/apploader/RNHeadlessAppLoader.kt';

/**
 * Patches for faults in npm packages that no setting of the package can fix. `add` is inserted after the text `after`,
 * which must occur exactly once in the file.
 */
const changes = [
  {
    // Without this patch, every web page on Android could use the camera and the microphone as soon as the app has the
    // permissions. Only the web views for video calls keep access. The patch recognizes them by their setting to play
    // media without a tap.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    after: '    public void onPermissionRequest(final PermissionRequest request) {\n',
    add: `        if (this.mWebView.getSettings().getMediaPlaybackRequiresUserGesture()) {
            request.deny();
            return;
        }
`,
  },
  // Adds a function that clears the web storage on Android. Without this function, online stores would recognize the
  // phone's previous customer after a logout.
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
    // If the storage of an Android phone was full, the package reported a failed write as a success. The app then lost
    // its new login token, and all later logins were refused. The prebuilt version of the package doesn't contain this
    // patch, so package.json builds the package from source.
    file: `${SECURE_STORE}/SecureStoreModule.kt`,
    after:
      'saveEncryptedItem(encryptedItem, prefs, keychainAwareKey, options.requireAuthentication, options.keychainService)\n',
    add: `        .let { isKept ->
          if (!isKept) throw WriteException("The phone could not write it", key, options.keychainService)
        }
`,
  },
  // Lets the app close the fingerprint dialog on Android, where only one fingerprint dialog can be open at a time.
  // Without this patch, an old dialog would block the next one, for example the dialog of an expired purchase or a
  // dialog that was requested in the background.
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
  // Lets push messages about purchases to approve arrive on Android while the JavaScript of a closed app ends, which is
  // about two seconds after the last message. Without these two patches, the package handed the message to the ending
  // JavaScript, where it was lost. The first patch makes the package forget the JavaScript at the moment when it ends.
  {
    file: HEADLESS_LOADER,
    after: '        if (reactHost.lifecycleState == LifecycleState.BEFORE_CREATE) {\n',
    add: `          appRecords.remove(appScopeKey)
          expo.modules.interfaces.taskManager.TaskServiceProviderHelper
            .getTaskServiceImpl(reactContext.applicationContext)?.setTaskManager(null, appScopeKey, null)
`,
  },
  {
    // Starts the JavaScript a second time after a second, because React Native ignores a start while it ends. If the
    // first start has worked, the second one does nothing.
    file: HEADLESS_LOADER,
    after: '        reactHost.start()\n      }\n',
    add: '      android.os.Handler(context.mainLooper).postDelayed({ reactHost.start() }, 1000L)\n',
  },
  {
    // Some Samsung and Motorola phones crash when an app sends settings for picture-in-picture. The package sent them
    // for each video, although this app's videos never play in picture-in-picture.
    file: 'expo-video/android/src/main/java/expo/modules/video/utils/PictureInPictureUtils.kt',
    after:
      'internal fun applyPiPParams(activity: Activity, autoEnterPiP: Boolean, aspectRatio: Rational? = null) {\n',
    add: '  if (!autoEnterPiP) return\n',
  },
  {
    // On Android, the keyboard stayed open after its text field was unmounted, because React Native had already
    // unregistered the field and can't blur an unregistered field. The patch blurs the field first.
    file: 'react-native/Libraries/Components/TextInput/TextInput.js',
    after: '      TextInputState.registerInput(inputRefValue);\n\n      return () => {\n',
    add: '        if (TextInputState.currentlyFocusedInput() === inputRefValue) inputRefValue.blur();\n',
  },
  {
    // On Android, the web view waited only 250 ms for the app to decide about a link, and then loaded the link as a web
    // page. Links to UPI apps, such as "phonepe://pay", failed because of this. The patch never loads these links as
    // web pages.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java',
    after: `defaulting to allow loading.");
                            RNCWebViewModuleImpl.shouldOverrideUrlLoadingLock.removeLock(lockIdentifier);
`,
    add: `                            if (!url.startsWith("http") && !url.startsWith("about:")) return true;
`,
  },
  {
    // On iPhones, the web view reported no error if the connection broke while a web page was loading. The patch
    // reports only network errors, because the web view also calls this method when a video starts to play.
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
    // On Android, the button of the fingerprint dialog was named "Cancel", although it leads to the app PIN.
    file: `${SECURE_STORE}/AuthenticationPrompt.kt`,
    after: '    .setNegativeButtonText(context.getString(android.R.string.cancel))\n',
    add: '    .setNegativeButtonText("Use app PIN")\n',
  },
  {
    // Xcode 27 could stop the archive with this message as an error, although nothing had failed.
    file: 'expo-modules-jsi/apple/scripts/build-xcframework.sh',
    after: '_SYMBOLS_LIST}\\"" \\\n  )',
    add: " 2>&1 | sed '/exit code 0 but produced no further output/d'",
  },
];

/**
 * Applies all patches. Runs after each installation of packages. Throws if a patch doesn't fit the installed version of
 * its package, because the patch may no longer be needed.
 */
export function patchPackages() {
  for (const { file, after, add } of changes) {
    const path = new URL(`../node_modules/${file}`, import.meta.url);
    const source = readFileSync(path, 'utf8');
    if (source.includes(after + add)) continue;
    if (source.split(after).length !== 2) throw new Error(`scripts/patchPackages.mjs no longer fits ${file}`);
    // Keeps the file's mode, because Xcode can only run a script that is executable.
    const { mode } = statSync(path);
    // Deletes the file instead of overwriting it. The file may be a hard link, and overwriting it would also change the
    // packages of other projects on this machine.
    rmSync(path);
    writeFileSync(path, source.replace(after, after + add), { mode });
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) patchPackages();
