/*
 * Fills the account part of the settings page and handles its buttons: logout, phone, exchange
 * page, language and country, and the frame rate test. OnEnabled reads the platform's account
 * data, decides which buttons show and listens for a finished binding; OnDisabled ends the
 * listening. Refresh serves as that listener and as the last step of OnEnabled. The static members
 * also serve other panels, which use Benchmark to decide whether to offer the test.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The game's switches, and below them who is signed in and the way out.</summary>
public sealed class GUIMainSettingsCentralPanel : GUIAbstractSettingsCentralPanel
{
    private const int ConfederationBenchmark = 604, OtherBenchmark = 605;
    private const string ExchangePath = "/act/agile/294378/index.html";
    private const string SwitchAccountQuestion = "是否要切换当前账号？";

    [FromTemplate] private UILabel m_userName = null!, m_userType = null!;
    [FromTemplate] private UIGrid m_accountButtons = null!;
    [FromTemplate] private SceneObject m_chooseLanguage = null!, m_chooseCountry = null!, m_bindPhone = null!, m_btnCustom = null!;

    /// <summary>The mission by which the frame rate is measured; null when the server offers none.</summary>
    public static MissionResult? Benchmark => ClientMainContext.PVEMissions.Find(result => result.Description.Id == BenchmarkId);

    /// <summary>
    /// 604 for the Confederation, 605 for any other faction. A mission of the other side therefore
    /// does not count as a benchmark.
    /// </summary>
    private static int BenchmarkId => MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? ConfederationBenchmark : OtherBenchmark;

    /// <summary>
    /// Logs out without asking; OnAccountLogout puts the question first.
    /// </summary>
    public static void loginOut() => AccountLogout.Run();

    public static void ReadyLoginOut() => LuaManager.Instance.ReadyLoginOut();

    /// <summary>
    /// Looks the mission up anew, since the list may have changed after the button was shown.
    /// </summary>
    public static void StartTestFps()
    {
        if (Benchmark is { } benchmark)
            PVEBattleStarter.StartBattle(benchmark, ClientBattleDifficulty.Normal, false);
        else
            SCDebug.Error($"Can't find benchmark mission (missionId={BenchmarkId})", "Can't find benchmark mission");
    }

    /// <summary>
    /// Cancel simply closes the question: ComplaintAction reacts to Ok alone.
    /// </summary>
    public void OnAccountLogout() => MainUI.Screen.DialogWindow.Show(FixedTexts.Get(SwitchAccountQuestion), GUIDialogWindowButtons.OkCancel, null, ComplaintAction);

    /// <summary>
    /// No known number opens the window for binding one, a known number the window for changing it.
    /// The latter belongs to the settings window, which must exist by then.
    /// </summary>
    public void BindPhone()
    {
        if (string.IsNullOrEmpty(BindPhoneUtils.m_phone_number))
            MainUI.Screen.BindPhoneWindow.Show();
        else
            MainUI.Screen.GUIDispatcher.SettingsWindow!.ChangePhoneWindow.Show();
    }

    public void Exchange()
    {
        var query = $"?channel={SDKCtrl.Instance!.GetCurPlatform()}&system={(ApplicationUtils.IsAndroid ? 1 : 0)}&zoneId={ClientContext.ZoneID}";
        // The query is appended after the paths are joined, so CombinePaths deals with nothing but
        // path pieces.
        PlatformServices.Accounts.OpenUrl(FileUtils.CombinePaths(ClientConfiguration.ExchangeUrl, ExchangePath) + query, "v2");
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Returns before the listener is added, while the base class has had its turn already.
        if (ClientMainContext.IsWarm)
            return;
        var platform = SDKCtrl.Instance!;
        // The platform's name if there is one, else the player's. Escaped because the label reads
        // markup, and a name may contain its characters.
        m_userName.Text = TextMarkup.Escape(string.IsNullOrEmpty(platform.user_name) ? MainUI.Player.Name : platform.user_name);
        m_userType.Text = FixedTexts.Get(platform.user_type);
        // A choice is offered from two entries up; a null list of locales hides the button too.
        m_chooseLanguage.SetActive(ClientContext.Localization.AvailableLocales is { Count: > 1 });
        m_chooseCountry.SetActive(ClientMainContext.Countries.Count > 1);
        m_btnCustom.SetActive(!ClientConfiguration.IsAudit && ClientConfiguration.ExchangeUrl != "");
        Refresh(null);
        EventManager.AddListener(EventID.FinshBindCode, Refresh);
    }

    /// <summary>
    /// Runs for a warm scene as well, where OnEnabled has added no listener.
    /// </summary>
    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.FinshBindCode, Refresh);

    private static void ComplaintAction(GUIDialogWindowActionArgs answer)
    {
        if (answer.Result == GUIDialogWindowResult.Ok)
            loginOut();
    }

    /// <summary>Phones are bound among the activities; here only a script brings that button out.</summary>
    private void Refresh(Dictionary<string, object?>? args)
    {
        m_bindPhone.SetActive(false);
        // Must follow the switching of the buttons, so that the grid closes the gaps of hidden
        // ones. The argument is unused, which is why OnEnabled can pass null.
        m_accountButtons.Reposition();
    }

    private void OnClickLanguage() => LuaManager.Instance.CommonCallLua<object>("Language", "Choosers");

    private void OnClickCountry() => LuaManager.Instance.CommonCallLua<object>("Country", "Choosers");
}
