/*
 * Puts shared widgets on sample pages above the main screen and checks what they show and report.
 * Play first starts a new player and skips the guide, because the pages hang below the main
 * screen, and then runs one method per group of widgets. Each method builds its page with Open,
 * which destroys the one before, so the field page holds the page of the method that is running.
 * What a method changes outside its page, such as the server's answers or the window's size, it
 * has to put back itself.
 */
namespace Walks;

/// <summary>The shared widgets that only some pages have, each on a page of its own.</summary>
internal sealed partial class WidgetsWalk : Walk
{
    /// <summary>
    /// ShowHeads waits until the first pixel of this picture is pure blue and then pure red, so
    /// another picture in its place needs both.
    /// </summary>
    private const string BlinkingGif =
        "R0lGODlhAgACAIEAAP8AAAAAAAAAAAAAACH/C05FVFNDQVBFMi4wAwEAAAAh+QQACgAAACwAAAAAAgACAAAIBgABCAQQEAAh+QQAHgAAACwAAAAAAQABAIH/AAAAAP8AAAAAAAAIBAADBAQAOw==";

    /// <summary>
    /// Null until the first Open. What isn't a child of it stays on the screen when the next page
    /// comes.
    /// </summary>
    private SceneObject? page;

    private static MainScreen Main => ClientMainContext.Screen;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        ScrollTitledGrids();
        ScrollGridOfScript();
        TurnPages();
        FetchPages();
        UseSmallLists();
        ChooseFaction();
        RunPageOfScript();
        LookAtMarks();
        ClickIconsAndButtons();
        ShowHeads();
        ChangeRank();
        LookAtDevice();
        ShowTapsAndErrors();
        LoadMatches();
    }

    /// <summary>In place of the last page; the lines go into its body.</summary>
    private T Open<T>(string body)
        where T : SceneComponent
    {
        SceneObject.Destroy(page);
        // The body is moved four spaces to the right, so that its outermost lines become children
        // of "group body", which itself stands two in. Their own indentation is kept on top of
        // that.
        page = LoomTools.AddChild(Main.GUIDispatcher.GUIRoot,
            Templates.Read("view sample like=ui_page depth=400\n  group body\n    " + body.Replace("\n", "\n    ")))!;
        // Finds switched-off widgets too, and takes the first of its type. In a layout with
        // several of them the others must be looked up through page.
        return page.GetComponentInChildren<T>(true)!;
    }

    private void LookAtMarks()
    {
        var tabs = Open<TabBtnGroupEx>("""
            use ui_ribbon_tab_row pos=0,230
            use ui_shared_dropdown shared off
            use ui_checkbox pos=-290,140
            use ui_button hovered pos=-350,70
            use ui_button plain pos=-130,70
            use clan_emblem pos=-400,-40
            label counted size=200x30 pos=-200,-40 : GUIIncreasingValueLabel
              + GUIIncreasingValueLabel label=.
            label priced size=300x30 pivot=left align=left pos=-450,-140 : GUIIconsLabel
              + GUIIconsLabel label=. icon=place
              label fakeLabel overflow=resize-freely alpha=0
              group place
                sprite coin image=ico_gold size=18x18 pos=8,0
            group rich pos=50,-20 : LoomRichContentLabel
            """);
        tabs.InitTabs(4, 0, null, (tab, index) => tab.SetBtnText($"Event {index + 1}"));
        // The first three tabs get the hints 1 to 3 and the fourth is marked complete, so one
        // picture holds both marks.
        for (int tab = 0; tab < 3; tab++)
            tabs.SetActiveHint(tab, tab + 1);
        tabs.SetIsComplete(3, true);
        page!.GetComponentInChildren<GUIMainClanEmblem>()!.Initiate(
            new() { Name = "clan_icon_01" }, new() { Name = "clan_border_01" }, new() { Name = "clan_ground_01" }, 0, ClientContext.ActiveProfile!.Profile.Fraction);
        page.GetComponentInChildren<GUIIconsLabel>()!.SetText("Costs $ 50");
        page.GetComponentInChildren<GUIIncreasingValueLabel>()!.SetValue(750);
        page.GetComponentInChildren<LoomRichContentLabel>()!.SetContent =
            "<font>Plain words, then [ffcc00]golden words that go on for so long that they wrap into the next line[-], and plain again.</font>";
        // The list is switched off in the layout until OpenParam shows it, so the search has to
        // include inactive objects.
        var shared = page.GetComponentInChildren<UIBindDropList>(true)!;
        object? row = null;
        (shared.items[0], shared.items[1]) = ("Attack", "Defend");
        shared.InitList();
        // The list hands back the values it was opened with. The row stays null until a choice is
        // made and must then be the 7 given to OpenParam.
        shared.SetCallBack(values => row = values!["row"]);
        page.GetComponentInChildren<GUIMainCheckboxText>()!.Initiate(null);
        Click("ui_checkbox");
        shared.OpenParam(new() { ["row"] = 7 }, page.Transform, new(300, 110, 0), 0);
        WaitForText("750");
        // A turn by nothing only brings the pointer over the button, so that the picture shows it
        // hovered.
        Wheel(Point("hovered"), 0);
        Picture("marks");
        ClickText("Defend");
        Expect(row is 7 && shared.GetCurIndex() == 1 && !IsShown("shared"), "the shared list reports its row and goes");
    }

    private void ClickIconsAndButtons()
    {
        // Numbers of game texts. The hints expected below are made of them: the armor's joins 613
        // and 2120 to "VS Computer", while the weapon's has 613 alone.
        const int Versus = 613, Computer = 2120, Commander = 2121;
        var weapon = Open<GUIHintableWeaponIcon>($"""
            grid icons cell=100x100 pos=-150,200
              sprite armor image=ico_gold hit
                + GUIHintableArmor armorTypeId={Versus} lightId={Computer}
              sprite damage image=ico_gold hit
                + GUIHintableArmorDamage lightId={Commander}
              sprite energy image=ico_gold hit
                + GUIHintableEnergy consumptionId={Computer}
              sprite weapon image=ico_gold hit
                + GUIHintableWeaponIcon hintStringId={Versus}
                tween alpha from=0.3 to=1 time=0.1
            use ui_button hidable pos=-220,-100
              + GUIMainActionButtonHidableText labelText=label
            use ui_button worded pos=0,-100
              + GUIMainActionButtonTextShadowble icon=label background=.
            use ui_icon_button pictured pos=160,-100
              + GUIMainActionButtonShadowble icon=icon background=.
            """);
        weapon.Initiate(true);
        foreach (var (icon, hint) in new[] { ("armor", "VS Computer"), ("damage", Texts.Get(Commander)), ("energy", "Computer"), ("weapon", "VS") })
        {
            Click("icons/" + icon);
            ExpectEqual(hint, Read("window_hint"), "the hint");
            // A click at 640,80, away from the icons, closes the hint. Waiting until it is gone
            // keeps the next Read from finding the old one.
            Click(Middle - new Vector2(0, 250));
            WaitUntilGone("window_hint");
        }
        // Each button adds its own letter, so "abc" shows that every action ran once and for the
        // right button; a double call would give "aabc".
        string heard = "";
        page!.GetComponentInChildren<GUIMainActionButtonHidableText>()!.Show(() => heard += "a");
        page.GetComponentInChildren<GUIMainActionButtonTextShadowble>()!.ShowHiddenWithAction(() => heard += "b");
        page.GetComponentInChildren<GUIMainActionButtonShadowble>()!.Show(() => heard += "c");
        foreach (string button in new[] { "hidable", "worded", "pictured" })
            Click("sample/" + button);
        ExpectEqual("abc", heard, "the buttons' actions");
    }

    private void ShowHeads()
    {
        const int SparklingFrame = 2000, Stranger = 77;
        var icons = Open<UIGrid>("grid heads cell=130x130 pos=-455,0" + string.Concat(Enumerable.Range(0, 8).Select(index => $"\n  use player_icon head{index}")))
            .GetComponentsInChildren<PlayerIconItem>().ToList();
        // Three heads for each of two factions: index 4 gives "ava_f2_02" with faction 2.
        for (int i = 0; i < 6; i++)
            icons[i].Init($"ava_f{i / 3 + 1}_0{i % 3 + 1}", i / 3 + 1, Stranger);
        icons[6].Init(null, 1, PlayerIconItem.Nobody, random: true);
        // Adds a frame that is a copy of item 0 with a different effect; item 0 itself stays as it
        // was. It must be there before the last head is given this id.
        HeadProxy.FrameMetas[SparklingFrame] = HeadProxy.GetItemData(0) with { avatareffect = "frame_sparkle" };
        // The answer has to be in place before Init passes on the address, or the server would
        // answer that request in its usual way.
        Server.ScriptPage("head.png", () => LocalServer.Web.HttpReply.File(Assets.Load<Texture2D>("ava_f2_02")!.EncodePng()));
        icons[7].Init(Server.Address + "head.png", 1, Stranger, frameId: SparklingFrame);
        Find("head7/sprite_back/tex_avatar");
        Pass(1);
        Picture("heads");
        // The server holds only one such answer for pages, so this takes the place of the one for
        // head.png.
        Server.ScriptPage("head.gif", () => LocalServer.Web.HttpReply.File(Convert.FromBase64String(BlinkingGif)));
        icons[7].SetAvatar(Server.Address + "head.gif");
        var moving = Find("head7/sprite_back/gifTexture").GetComponent<UITexture>()!;
        // Both colours have to be seen, one after the other. A still picture could show only one
        // of them.
        foreach (var color in new Color32[] { new(0, 0, 255), new(255, 0, 0) })
            WaitUntil("the head moves", () => moving.MainTexture is Texture2D picture && picture.ReadPixels()[0].Equals(color));
        Picture("moving-head");
        Server.EndScript();
    }

    private void ChangeRank()
    {
        var badge = Open<AnimController>("use rank_change");
        badge.Transform.Find("newTitle")!.GetComponent<UILabel>()!.Text = "Corporal";
        // Stars that have faded out are still there as sprites, so only those that are nearly
        // opaque count.
        int Lit() => badge.GetComponentsInChildren<UISprite>().Count(sprite => sprite.Name == "star" && sprite.Alpha > 0.9f);

        // The number of lit stars mostly follows the last digits of the new rank: 5 for 12005, 3
        // for 19003, 2 for 2002. With a most of 99, rank 19006 lights a single star instead of
        // six. The cases go up, down and across to another thousand.
        foreach (var (from, to, fromMost, toMost, lit) in new[]
            { (12003, 12005, 5, 5, 5), (12003, 12001, 5, 5, 1), (19004, 19006, 4, 99, 1), (19006, 19003, 99, 4, 3), (1003, 2002, 3, 4, 2) })
        {
            bool isDone = false;
            badge.PlayRankAnim(from, to, "f1_rank_1", "f1_rank_2", "f1_insignias_03", "f1_insignias_01", fromMost, toMost, () => isDone = true);
            WaitUntil("the rank has changed", () => isDone);
            Pass(0.2f);
            ExpectEqual(lit, Lit(), $"the number of lit stars from {from} to {to}");
            if (to is 19006 or 2002)
                Picture($"rank-{to}");
        }
        Expect(Shows("Corporal") && !Shows("Private"), "the new title has taken the old one's place");
    }

    private void LookAtDevice()
    {
        var network = Open<GUIMainNetWorkInfo>("""
            use network_info pos=-100,120
            use system_info pos=40,120
            use ui_button grey image=button_green pos=-120,40
            group rich pos=0,52 : LoomRichContentLabel
            scroll list size=400x120 pos=0,-100
              sprite under image=row mode=sliced size=400x300
              sprite over image=panel mode=sliced size=60x300 depth=2
              group mixed : UIMixWidget
                + UIMixWidget depth=1
                emitter glow burst=1 life=60 size=260 sprite=glow ramp=beam blend=add
            """);
        // With its own routines stopped, nothing but ShowTime below sets the number.
        network.StopAllRoutines();
        // The time is kept between 10 and 460, so 3 shows as 10 and 900 as 460, while 35 passes
        // unchanged. A negative one shows a dash instead of a number.
        foreach (var (time, text) in new[] { (-1, "-MS"), (3, "10MS"), (900, "460MS"), (35, "35MS") })
        {
            network.ShowTime(time);
            ExpectEqual(text, Read("network_info"), "the time to the server");
        }
        page!.GetComponentInChildren<GUIMainSystemInfo>()!.ShowCharge(0.15f, BatteryStatus.Charging);
        UIHelper.SetUIGray(Find("grey").Transform, true);
        string? message = null;
        var rich = page.GetComponentInChildren<LoomRichContentLabel>()!;
        (rich.OnClick, rich.SetContent) = (text => message = text, "<font>Open the </font><icon>ico_gold@common@32@32@shop</iconClick><font> store</font>");
        Click("rich/icon");
        // The last of the icon's fields, which are parted by @, is what a click reports.
        ExpectEqual("shop", message, "the icon's message");
        Picture("device");

        SceneObject.Destroy(page);
        Step();
        // Open always builds a page like ui_page, and this needs a view of another kind and depth.
        // It is stored in page all the same, so that the next Open removes it.
        page = LoomTools.AddChild(Main.GUIDispatcher.GUIRoot, Templates.Read("view popup depth=5100\n  use blurred_background\n  use ui_section"));
        Find("blurred_background/uiTexture");
        Picture("blur");
    }

    private void ShowTapsAndErrors()
    {
        var errors = Open<ErrorManager>("group errors : ErrorManager");
        var follower = Main.Build<CursorFollower>("cursor_follower", true);
        // The pointer is held down, because the finger is expected only during a long press and
        // must go on release.
        Press(new Vector2(500, 300));
        Pass(0.7f);
        Expect(Vector2.Distance(Sight.PlaceOf(Find("cursor_finger")), new(500, 300)) < 2, "the finger is on the pointer");
        Picture("finger");
        Release();
        WaitUntilGone("cursor_finger");
        // It was built on the main screen and not on the page, so Open wouldn't remove it.
        SceneObject.Destroy(follower.SceneObject);

        // Has to come before the error is written, because a fault is compared with the announced
        // ones at the moment it arrives.
        ExpectError("out of order");
        EngineLog.Write(LogKind.Error, "out of order");
        Step();
        Expect(errors.LastErrorString == "out of order" && !IsShown("ErrorPanel"), "a released game only remembers its error");
        // The error comes from another thread, as it may in the game, and Wait makes sure that it
        // is there before the second. Its brackets must appear as written, although labels use
        // brackets for colours, as in "[ffcc00]".
        System.Threading.Tasks.Task.Run(() => errors.DevelopLog(LogKind.Exception, "the [first] error", Environment.StackTrace)).Wait();
        WaitForText("the [first] error");
        errors.DevelopLog(LogKind.Error, "the second error", "");
        Picture("error");
        ClickText("OK");
        Expect(!Shows("error"), "errors that came meanwhile aren't shown");

        // A window of 4:3 instead of 16:9 leaves room for the mask. The old size must come back
        // afterwards, since Middle and the other fixed points count on it.
        Resize(1024, 768);
        Open<ScreenMask>("group mask : ScreenMask");
        Find("PanelMask");
        Picture("mask");
        Resize(1280, 720);
    }

    private void LoadMatches()
    {
        var own = ClientContext.ActiveProfile!.Profile;
        // The id is made from the length of the name: "Ally" adds 4, "Rival" 5 and "Second rival"
        // 12. A further name needs a length of its own, or two players would share an id.
        PublicProfile Other(string name) => new() { Id = own.Id + name.Length, Name = name, Fraction = own.Fraction, Rank = own.Rank, Avatar = own.Avatar };
        // Player ids go up by two from the team's, so team 1 has 1 and 3 and team 2 has 2 and 4,
        // without a clash.
        ClientBattleAllianceDescription Team(int id, params PublicProfile[] players) =>
            new(id, [.. players.Select((profile, index) => new ClientBattlePlayer(id + index * 2, profile, true, 0))]);

        void Show(string view, int battleType, params ClientBattleAllianceDescription[] teams)
        {
            var info = new LoadingWindowBattleBuilderInfo(new(battleType, false, ClientMainContext.PvpWWMissions[0], true, teams, 0));
            Open<GUILoadingWindowBattleView>("use " + view + " to=screen").Initiate(info);
            Pass(0.3f);
            Picture($"{view}-{battleType}");
            // In two of the three cases the own team is handed over second, so the view itself has
            // to bring it to the left half.
            Expect(Sight.PlaceOf(Sight.Texts().FindLast(label => label.Text == own.Name).Label.SceneObject).X < Display.Width / 2,
                "the own card is on the left");
        }

        Show("loading_1x1", BattleTypes.TOURNAMENT, Team(1, Other("Rival")), Team(2, own));
        Show("loading_2x2", BattleTypes.TRAINING, Team(1, Other("Rival"), Other("Second rival")), Team(2, Other("Ally"), own));
        // A single team, so the view also has to cope without any opponents.
        Show("loading_2x2", BattleTypes.SKIRMISH, Team(1, own, Other("Ally")));
    }
}
