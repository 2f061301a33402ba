/*
 * Plays one guest from the first start to the main screen, then drives purchases, sharing, guild,
 * voice, reminder, text-check and phone calls from Lua scripts or from C#, and reads the outcome
 * off the screen or out of the server's world. Play fixes the order: the notices must lie on the
 * server before the logon that shows them, and the later steps build on the main screen. Purchase,
 * AskForCode, Bind and ReadMessage are the shared steps. The walk ends with a second logon, to see
 * that the phone number was kept and stayed out of the log.
 */
using System.IO;
using System.Text.RegularExpressions;

namespace Walks;

/// <summary>What the desktop has in the place of a publisher's services. No page leads to most of them, so the walk starts them as a script would.</summary>
internal sealed class PlatformServicesWalk : Walk
{
    /// <summary>
    /// Asked of the server's world at each read, so a wait on it sees a change as soon as the
    /// server has booked it.
    /// </summary>
    private int Tickets => Server.Ask(world => world.Accounts[1].Tickets);

    protected override void Play()
    {
        WriteNotices();
        StartGame();
        AgreeToPolicy();
        SkipIntro();
        ReadAgreement();
        LogInAsGuest();
        ReadNotices();
        EnterServer();
        ChooseFaction();
        WaitForMainScreen();
        SkipGuide();

        Buy();
        Share();
        UseMissingServices();
        CheckTexts();
        UsePhones();

        // The second logon has no ReadNotices step, so the file goes first; otherwise a notice
        // window could come up that nothing here closes.
        File.Delete(Path.Combine(Server.DataFolder, "notices.json"));
        Click("buttonLogoutAccount");
        Click("window_dialog/buttonOk");
        LogInAsGuest();
        EnterServer();
        WaitForMainScreen();
        // UsePhones set this number last, over 1234567, so a client that kept the first one would
        // fail here.
        ExpectEqual("7654321", BindPhoneUtils.m_phone_number, "the phone after a new logon");
        Expect(!LogText.Contains("7654321") && !LogText.Contains(LoginCtrl.CurrentRet!.GetAccessToken()), "the log holds no secret");
    }

    private static void Script(string text) => LuaManager.Instance.SafeDoString(text);

    private void WriteNotices()
    {
        static string Notice(string title, int server) =>
            $$"""{ "Title": "{{title}}", "Content": "About {{title}}", "BeginTime": 0, "EndTime": 4000000000, "ServerIDS": [{{server}}], "ChannelIDS": ["99999"] }""";
        // ReadNotices looks for the notice of server 1 and expects the one of server 7 to be
        // missing.
        Server.Write("notices.json", $"[{Notice("Welcome", 0)}, {Notice("Elsewhere", 7)}, {Notice("Season", 1)}]");
    }

    private void ReadAgreement()
    {
        // The callbacks are nested: okAction runs the first, which turns to the next page, and
        // nextAction runs the one given to that page, which hides the window. The waits below
        // follow the same two steps.
        Script("""
            local window = ClientLogonContext.Screen.BetaInfoWindow
            window:ShowAgreement(function() window:ShowNext(function() window:Hide() end) end, function() end)
            """);
        WaitForText("Do you want to take part");
        Picture("agreement");
        Click("logon_agreement/okAction");
        WaitForText("Thank you for trying");
        Click("logon_agreement/nextAction");
        WaitUntilGone("logon_agreement");
    }

    private void ReadNotices()
    {
        ClickText("Season");
        WaitForText("About Season");
        Expect(!Shows("Elsewhere"), "another server's notice isn't shown");
        WaitUntilGone("messages1");
        Picture("notices");
        // No named control is clicked here, only a point on the screen; the wait after it proves
        // that this closes the window.
        Click(new Vector2(100, 360));
        WaitUntilGone("noticeWindow");
    }

    private void Buy()
    {
        // Two purchases that come to nothing stand before the one that is booked. Tickets must
        // then be exactly 60: had the cancelled payment been booked as well, the server would hold
        // 120 and the wait would fail.
        Purchase("doPallonPay('60', 'tickets', '6')", "buttonCancel", "Nothing was bought");
        Purchase("doPallonSubscribe('code', 'name', 'product', '6')", "buttonOk", "Nothing was bought");
        Purchase("doPallonPay('60', 'tickets', '6')", "buttonOk", "The purchase is booked");
        WaitUntil("the tickets are there, once", () => Tickets == 60 && Shows("60"));
    }

    /// <summary>
    /// The call is the Lua text after "SDKCtrl.Instance:", and the outcome is the message expected
    /// once the button is clicked. Buy cancels once, so tying the picture to that button takes it
    /// once.
    /// </summary>
    private void Purchase(string call, string button, string outcome)
    {
        Script("SDKCtrl.Instance:" + call);
        WaitForText("no money is charged");
        Point("window_dialog/" + button);
        if (button == "buttonCancel")
            Picture("purchase");
        Click("window_dialog/" + button);
        ReadMessage(outcome);
    }

    private void Share()
    {
        // The script call leaves a screenshot file behind, and that needs a drawn frame, so a
        // picture is taken right after it.
        Script("SDKShare.ShareBattlePellum(true, 'tag')");
        // A walk draws only the frames that it keeps.
        Picture("before-sharing");
        ReadMessage("Pellum is not installed");
        // Single throws unless the folder holds exactly one file, so a missing screenshot fails
        // here and so does a surplus one.
        var picture = Texture2D.Decode(File.ReadAllBytes(Directory.GetFiles(Path.Combine(DataFolder, "Screenshots")).Single()));
        ExpectEqual(Display.Width, picture!.Width, "the width of the screenshot");
        Script("SDKShare.ShareGameNormalZemmo(true, '', '', 'tag')");
        ReadMessage("Zemmo is not installed");
    }

    private void UseMissingServices()
    {
        // The callback is set before the join is asked for, and it shows what it is given as a
        // tip. The message "false: ..." thus proves that the script was called back, not only that
        // the call returned. Lua can't join a boolean to a string, hence tostring.
        Script("""
            assert(not SDKRelatioin.IsShowRelation())
            GuildSDK.OnJoinPellumGroup = function(isDone, text) GameMain.ShowTip(tostring(isDone) .. ": " .. text) end
            GuildSDK.AddPellumEvents()
            GuildSDK.JoinPellumGroup("1", "Ada")
            HalcyraCtrl.Init()
            HalcyraCtrl.SetUseData()
            """);
        ReadMessage("false: Pellum is not installed");
        Expect(!VoiceSDK.Enable && VoiceSDK.JoinTeamRoom("room", 0) == -1 && VoiceSDK.StartRecord() == -1, "voice says that it isn't there");
        LocalNotificationsHelper.SendNotification(LocalNotificationTypes.Sale, 1, "", "Cancelled", default);
        LocalNotificationsHelper.SendNotification(LocalNotificationTypes.Sale, 2, "", "A reminder", default);
        ReadMessage("A reminder");
    }

    private void CheckTexts()
    {
        // Both checks share one shape: a text, a callback for the result and one for an error,
        // giving a coroutine that the task manager runs. The five letters of the insult must come
        // back as five stars, with the rest of the text untouched.
        var words = SDKCtrl.Instance!.m_safeWord;
        foreach (var check in new Func<string, Action<string>, Action<string>, IEnumerator>[] { words.StartSendMsg, words.StartSendMsgShuMei })
        {
            // Declared inside the loop, so the second check starts from null again. Both callbacks
            // fill it: an error ends the wait at once and then shows up in the comparison, instead
            // of running into the time limit.
            string? result = null;
            TaskManager.Instance.Create(check("You idiot!", text => result = text, error => result = error));
            WaitUntil("the text is checked", () => result != null);
            ExpectEqual("You *****!", result, "the checked text");
        }
    }

    private void UsePhones()
    {
        // This page is built by hand and only asked for a code; nothing is confirmed, so 1111111
        // is never bound. It is destroyed before the settings open their own phone windows.
        var page = ClientMainContext.Screen!.Build<ActivityBindPhone>("activity_bind_phone");
        page.Show();
        AskForCode("activity_bind_phone", "1111111");
        Picture("phone-page");
        SceneObject.Destroy(page.SceneObject);

        const string OpenPhone = "ClientMainContext.Screen.GUIDispatcher.SettingsWindow.SettingsCentralPanel:BindPhone()";
        Click("tabSettings");
        Find("buttonLogoutAccount");
        Script(OpenPhone);
        Bind("bind_phone", "1234567");
        WaitUntil("the reward is paid", () => Server.Ask(world => world.Accounts[1].HasPhoneReward));
        Click("window_reward/buttonClose");
        WaitUntilGone("window_reward");
        // The same call leads to another window now: with 1234567 bound, changePhoneWindow comes
        // up instead of bind_phone.
        Script(OpenPhone);
        Bind("changePhoneWindow", "7654321");
    }

    private void AskForCode(string window, string number)
    {
        Click(window + "/phone_input");
        Type(number);
        Click(window + "/get_code_btn");
        WaitForText("Your code is");
        // The code is read off the screen as a player would read it: all label texts are joined
        // and the first six digits after the words are taken. Without a match the group is empty
        // and nothing useful would be typed, hence the wait before.
        string code = Regex.Match(string.Concat(Sight.Texts().Select(label => label.Text)), @"Your code is (\d{6})").Groups[1].Value;
        Click(window + "/code_input");
        Type(code);
    }

    private void Bind(string window, string number)
    {
        // AskForCode takes the first code it finds on the screen, so one left from an earlier
        // request would be typed in place of the new one.
        WaitUntil("the last code is gone", () => !Shows("Your code is"));
        AskForCode(window, number);
        Picture(window);
        Click(window + "/confirm");
        // The question differs by window: "1234567 to your account" for the first binding,
        // "7654321?" for the change.
        WaitForText(number + (window == "bind_phone" ? " to your account" : "?"));
        Click("window_common_dialog/ok");
        WaitUntilGone(window);
    }

    private void ReadMessage(string words)
    {
        WaitForText(words);
        // Buy expects the same words twice in a row; without this wait the second read would be
        // satisfied by the first message.
        WaitUntil("the message has gone", () => !Shows(words));
    }
}
