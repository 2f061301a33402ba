/*
 * Opens pages and windows by way of Lua calls, server messages and templates added to the running
 * interface, then works their controls as a player would. All steps share one session of account
 * 1, and each closes what it opened so that the next can click. The order matters in places:
 * FollowLinks starts from the page that VisitTheSocialPage leaves open and returns through it to
 * the main page. Results that live on the server are polled through WaitForAccount, since they
 * arrive some time after the click.
 */
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages.chat;
using LocalServer.Accounts;

namespace Walks;

/// <summary>The pages, panels and popups of the frame that nothing in the game leads to yet. A page comes into the menu by its one line.</summary>
internal sealed class MainPagesWalk : Walk
{
    /// <summary>
    /// Read by Templates when UsePlainPanels adds it to the interface; the indentation puts the
    /// panels inside the view. The name "award" given here is the one clicked there.
    /// </summary>
    private const string Panels = """
        view panels depth=200
          sprite back image=backdrop stretch=0,0,0,0 hit=100
          use settings_sound_graphics graphics pos=-456,110
          use settings_camera pos=-456,-186
          use settings_push pos=-104,185
          use settings_language_list languages pos=-144,0
          use level_up_award award pos=30,-10
          use settings_community community scale=0.75 pos=-146,-230
          use settings_sign_in signIn pos=208,110
        """;

    protected override void Play()
    {
        ClientConfiguration.ConsoleServers = ["", "127.0."];
        StartAsNewPlayer();
        SkipGuide();
        OpenTheConsole();
        VisitTheSocialPage();
        FollowLinks();
        HearOfPosts();
        Rate();
        ShowGoods();
        SendACommand();
        BindAPhone();
        UsePlainPanels();
    }

    private static void Script(string text) => LuaManager.Instance.SafeDoString(text);

    /// <summary>
    /// The selectors are steps separated by semicolons, as in "shop;cash". They land inside a
    /// single-quoted Lua string, so a quote in them would break the script.
    /// </summary>
    private static void Link(string selectors) => Script($"GUIMainWindowHelper.SelectMainMenu('{selectors}')");

    /// <summary>
    /// Evaluates the condition on the server against account 1, the walk's one player, at each
    /// poll.
    /// </summary>
    private void WaitForAccount(string what, Func<PlayerAccount, bool> isSo) => WaitUntil(what, () => Server.Ask(world => isSo(world.Accounts[1])));

    /// <summary>It is drawn past the interface, and hears the pointer only in frames that are drawn.</summary>
    private void OpenTheConsole()
    {
        SCDebug.Warning("Something for the console");
        Host.DrawsEveryFrame = true;
        Click(new Vector2(640, 710));
        Picture("console");
        Host.DrawsEveryFrame = false;
        Expect(DebugConsole.Instance.Text.Contains("Something for the console"), "the console follows the log");
        // Removed so that it can't get in the way of the clicks that follow.
        SceneObject.Destroy(DebugConsole.Instance);
    }

    /// <summary>No place in the menu leads there.</summary>
    private void VisitTheSocialPage()
    {
        SceneObject.DestroyNow(Find("tabQuests"));
        // The template's second line adds the component and its text id to the new row; without it
        // "tabSocial" would be a row that opens nothing.
        LoomTools.AddChild(Find("column/today"), Templates.Read("part tabSocial like=menu_row : GUIMainWindowTabSocial\n  + GUIMainWindowTabSocial localizationStringId=41009"));
        Click("tabSocial");
        WaitForText("better with friends");
        Pass(0.5f);
        Picture("social");
    }

    /// <summary>From the social page on, and back along the same way.</summary>
    private void FollowLinks()
    {
        // Announced before the bad link is followed. That link must leave the player where he is,
        // since the way back below has no step for it.
        ExpectError("Wrong menu selector");
        Link("nowhere");
        Link("shop;cash");
        WaitUntil("the store is open", () => MainUI.Screen.GUIDispatcher.ActiveWindow == MainUI.Screen.GUIDispatcher.StoreWindow);
        Link("upgrade;bld");
        WaitUntil("the talents are open", () => MainUI.Screen.GUIDispatcher.ActiveWindow == MainUI.Screen.GUIDispatcher.TelentWindow);
        WaitForText("Base and factories");
        Link("settings;3");
        // Selector 3 is found as "item_0003", the number filled up to four digits.
        Point("panel_setting/item_0003");
        Link("battle");
        // Five pages were opened one over the other, so they are left in reverse: map, settings,
        // talents, store and at last the social page.
        Click("map_strategic/BtnBack");
        Click("panel_setting/BtnBack");
        Click("panel_talent/BtnBack");
        Click("panel_store/BtnBack");
        Click("panel_social/BtnBack");
        Point("tabBattle");
    }

    /// <summary>
    /// Sends two posts at once; the popup must show the first and keep the second until the first
    /// is closed. The sender's id 99 belongs to no account, which leads to the second message
    /// confirmed at the end.
    /// </summary>
    private void HearOfPosts()
    {
        Server.Do(world =>
        {
            var stranger = new PublicProfile { Id = 99, Name = "Major Vance" };
            foreach (var (id, text) in new[] { (1, "Shall we take the [b]ridge together?"), (2, "Never mind.") })
                world.PlayerOf(1)!.Send(new PrivateChatPostNotification { Post = new PrivateChatPost { Id = id, Sender = stranger, Text = text } });
        });
        // Leaves out the "[b]" of the post, so the wait doesn't depend on how the brackets are
        // drawn.
        WaitForText("ridge together");
        Pass(1);
        Picture("chat-popup");
        Click("chat_popup/close");
        WaitUntil("the second post follows", () => IsShown("itemObject") && Read("chat_popup").Contains("Never mind"));
        Click("chat_popup/goToChat");
        WaitUntilGone("itemObject");
        // The chat's rules, and that nobody knows the stranger.
        ClickText("OK");
        ClickText("OK");
        Click("BtnBack");
    }

    private void Rate()
    {
        Script("ClientMainContext.Screen.GameRatingWindow:Show('')");
        Click("star2");
        Picture("rating");
        Click("window_rate_game/okButton");
        Click("window_rate_game/input");
        Type("More maps");
        Picture("review");
        Click("sendReviwButton");
        WaitForText("Thank you");
        ClickText("OK");
        // The stars count from zero, so a click on "star2" is a rating of 3. Rating and review are
        // sent by separate buttons, and both must have arrived.
        WaitForAccount("the server has both", account => account is { Rating: 3, Review: "More maps" });
    }

    private void ShowGoods()
    {
        Script("ClientMainContext.Screen.CommonInfoWindow:ShowGoods({ goods = { giveGold = 5, giveBoosts = { { id = 1, name = 'Repair' } } } })");
        WaitForText("Repair*1");
    }

    private void SendACommand()
    {
        Script("ClientMainContext.Screen.GMWindow:Show()");
        Click("window_gm/command");
        // The blanks around the name are part of the test: the command must reach the server and
        // clear MayBeWatched in spite of them.
        Type(" FRIENDS_OB_SETTING ");
        Click("window_gm/args");
        Type("""{"obOpen":false}""");
        Click("window_gm/send");
        WaitForAccount("the command has arrived", account => !account.MayBeWatched);
        Click("window_gm/push");
        Picture("commands");
        Click("window_gm/buttonClose");
    }

    /// <summary>
    /// The same call opens one of two windows: bind_phone while no number is known,
    /// changePhoneWindow once m_phone_number is set. The settings page has to be open first,
    /// because the script calls its central panel.
    /// </summary>
    private void BindAPhone()
    {
        const string Bind = "ClientMainContext.Screen.GUIDispatcher.SettingsWindow.SettingsCentralPanel:BindPhone()";
        Click("tabSettings");
        Click("item_0");
        Script(Bind);
        Click("bind_phone/buttonClose");
        BindPhoneUtils.m_phone_number = "5550100";
        Script(Bind);
        Point("changePhoneWindow/phone_input");
        Picture("change-phone");
        Click("changePhoneWindow/buttonClose");
    }

    private void UsePlainPanels()
    {
        var panels = LoomTools.AddChild(MainUI.Screen.GUIDispatcher.GUIRoot, Templates.Read(Panels))!;
        // The one address given, so the YouTube button must show and the Facebook button must not.
        ClientMainContext.CompanyLinks.YouTube = "https://example.com/videos";
        panels.GetComponentInChildren<GUIMainSettingsBugsRightPanel>()!.Show();
        panels.GetComponentInChildren<GUIMainLevelUpAward>()!.Show(ClientContext.Boosts!.Values.First());
        panels.GetComponentInChildren<GUIMainSettingsRightPanel>()!.Reconstruct(
            (SocialPlatformType.PlayGames, null, GUIMainSettingsRightPanel.SignState.SignIn));
        Expect(IsShown("youtubeButton") && !IsShown("facebookButton"), "only links with an address show");

        // The boxes hold functions and not values, so each check reads the present state from this
        // object or, for pushMessages, from the server.
        var quality = ClientContext.Quality;
        (string, Func<bool>)[] boxes =
        [
            ("shadows", () => quality.Shadows), ("clouds", () => quality.Clouds), ("sound", () => quality.Sounds), ("music", () => quality.Music),
            ("cameraRotation", () => quality.CameraRotation), ("pushUpgrade", () => quality.PushUpgrade), ("pushLottery", () => quality.PushLottery),
            ("pushPromo", () => quality.PushPromo), ("pushRegular", () => quality.PushRegular),
            ("pushMessages", () => Server.Ask(world => world.Accounts[1].WantsChatPushes)),
        ];
        foreach (var (box, isOn) in boxes)
        {
            // Compares with the state before the click, so it makes no difference whether a box
            // starts on or off.
            var wasOn = isOn();
            Click(box + "Checkbox");
            WaitUntil(box + " has changed", () => isOn() != wasOn);
        }
        Click("levelsList");
        Picture("panels");
        ClickText("High");
        ExpectEqual(ClientGraphicsQualityLevel.High, quality.BattleGraphicsLevel, "the graphics");
        Expect(!IsShown("testFps"), "no benchmark is offered while the server has no mission for it");
        Click("award");
        Find("window_hint");
    }
}
