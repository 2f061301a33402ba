/*
 * Switches the language in two steps: it loads the dictionary of the wanted locale, then asks the
 * server to accept the change. Once both have succeeded it installs the texts, saves the choice
 * and relabels everything under the GUI root. The handle of the waiting window is also the lock
 * against a second change, so success and failure alike go through WaitingWindowClose. The
 * drop-down subclass starts the same path when the player picks another name.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Changes the language of the running screen: texts first, then the server's consent. Until both are there the old one stays in force.</summary>
public class GUIMainSettingsLanguageChanger : SceneComponent
{
    private const int ChangeFailedText = 1876, ErrorText = 1902, ReplacedPageText = 2264;

    private IGUIManagedWindowHandle? m_waitingWindowHandle;

    private static MainScreen Screen => ClientMainContext.Screen;

    /// <summary>Ignored while another change runs.</summary>
    public void DoLanguageChange(VyrLocale locale)
    {
        if (m_waitingWindowHandle != null)
            return;
        m_waitingWindowHandle = Screen.WaitingWindow.Show(null, GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Normal, 0);
        ClientContext.ResourceManager!.LoadSerializableResourceAsync<LocalizationDictionary>(
            locale.Resource, locale, ResourceCategory.LocalizationDictionary, (result, loaded) =>
            {
                // Loading ends later, when this component may already be destroyed; the change
                // then stops before the server is asked.
                if (this == null)
                    return;
                if (result.Status == LoadResourceStatus.Success)
                    AskServer(locale, (LocalizationDictionary)loaded!, result.Source);
                else
                    OnLoadFailed(result.Status);
            });
    }

    private void AskServer(VyrLocale locale, LocalizationDictionary texts, LoadResourceSource source)
    {
        // The loaded texts only travel along with the callback. Nothing is installed yet, so a
        // refusal or a missing answer leaves the old language as it was.
        var waiter = Screen.MessageWaiter.AddWaiter(
            new ChangeLocaleRequest { Locale = locale }, MessageTypes.CHANGE_LOCALE_ANSWER, MessageWaiterOptions.NotMandatoryMessage,
            answer => OnMessageChangeLocaleAnswer((ChangeLocaleAnswer)answer, locale, texts, source), () => Fail("AnswerDoesNotReceived"));
        // A waiter id of 0 is treated as a failed request, so the lock is released here and the
        // player can try again.
        if (waiter == 0)
            Fail("AnswerDoesNotReceived");
    }

    private void OnLoadFailed(LoadResourceStatus status)
    {
        // Only a dictionary that can't be deserialized leads to a new login. Any other status
        // shows a message and ends the attempt, with a text of its own when the provider has
        // replaced the resource.
        if (status != LoadResourceStatus.DeserializationException)
        {
            Fail(status.ToString(), status == LoadResourceStatus.InternetProviderReplaceWebResource ? ReplacedPageText : ChangeFailedText);
            return;
        }
        WaitingWindowClose();
        ClientMainContext.NetworkConnector.ShowInformationWindowAndRelogin(Texts.Get(ErrorText),
            ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, ConnectorStateErrors.SerializationError), GUIDialogWindowType.Error, LogoutReason.Exception);
    }

    private void OnMessageChangeLocaleAnswer(ChangeLocaleAnswer answer, VyrLocale asked, LocalizationDictionary texts, LoadResourceSource source)
    {
        if (!answer.Confirm)
        {
            SCDebug.Error($"The server has not confirmed locale change (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
            Fail("ServerDoesNotConfirmRequest");
        }
        else if (answer.Locale.Language != asked.Language)
        {
            // The loaded texts belong to the language asked for. If French was asked and the
            // answer says German, installing them would put French texts under a German locale, so
            // the change fails.
            SCDebug.Error($"OnMessageChangeLocaleAnswer::locale != answer.Locale (locale={asked}, answer.Locale={answer.Locale})");
            Fail("UnexpectedLocaleInAnswer");
        }
        else
        {
            WaitingWindowClose();
            // The new texts must be in force before the labels are redone at the end, or these
            // would get the old ones again.
            ClientContext.Localization.SetCurrentLocale(answer.Locale, texts.Text, source);
            ClientContext.Localization.SavePrefs();
            ClientMainContext.LocalizationContext.Initialize();
            LocalizationContext.LocalizeAllChildren(Screen.GUIDispatcher.GUIRoot.Transform);
        }
    }

    private void Fail(string code, int textId = ChangeFailedText)
    {
        WaitingWindowClose();
        MainUI.Fail(DebugUtils.FormatDebugInfo(textId, ExplanatoryDebugInfo.Error(EDIPInputStyle.ErrorOnly, code)));
    }

    private void WaitingWindowClose()
    {
        if (m_waitingWindowHandle != null)
            Screen.WaitingWindow.Close(m_waitingWindowHandle);
        // Clearing the handle is what lets the next DoLanguageChange in.
        m_waitingWindowHandle = null;
    }
}

/// <summary>The same, beside a drop-down list of the languages.</summary>
public sealed class GUIMainSettingsActionChangeLanguage : GUIMainSettingsLanguageChanger
{
    [FromTemplate] private UIDropDown m_localeList = null!;

    protected override void OnCreated()
    {
        m_localeList.Items = (ClientContext.Localization.AvailableLocales ?? []).ConvertAll(locale => locale.Name);
        m_localeList.Value = ClientContext.Localization.CurrentLocale?.Name ?? "";
        // Attached last, so that setting the starting value above can't be taken for a choice of
        // the player.
        m_localeList.Changed += OnLanguageChange;
    }

    private void OnLanguageChange()
    {
        // The name is the only way back from the list to a locale; if two locales shared one, the
        // earlier would be taken. Picking the current name starts nothing.
        if (m_localeList.Value != ClientContext.Localization.CurrentLocale!.Name)
            DoLanguageChange(ClientContext.Localization.AvailableLocales!.First(locale => locale.Name == m_localeList.Value));
    }
}
