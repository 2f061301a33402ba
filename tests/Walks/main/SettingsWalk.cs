/*
 * Flips each control of one table and checks that the choices outlast a restart and a logout and
 * take effect in a battle. An entry of the table holds its tab, the path to click and a function
 * that reads the current state. ChangeAll flips the controls, Play keeps the resulting states in
 * chosen, and ExpectAll compares them with the table by position. Language and country are chosen
 * apart, from entries that AddSecondChoices has put into the server's content beforehand.
 */
using com.stonecrow.vyr.scenes.battle.ember;
using LocalServer;
using LocalServer.Content;

namespace Walks;

/// <summary>Every control is turned away from where it starts; then a restart, a battle and a logout each have to find it so.</summary>
internal sealed class SettingsWalk : Walk
{
    /// <summary>
    /// SettingsTitle is the number of the text that reads "Rigging" in the added language; seeing
    /// that word proves the language is in use.
    /// </summary>
    private const int PirateLanguage = 77, Tortuga = 2, SettingsTitle = 41001;
    /// <summary>
    /// These numbers are part of the paths and picture names: the sound tab is "item_3" and
    /// "tab-3".
    /// </summary>
    private const int GameTab = 0, ControlsTab = 1, SupportTab = 2, SoundTab = 3;

    // A control that ends in a slash is a switch with the choices "yes" and "no".
    private static readonly (int Tab, string Control, Func<bool> IsOn)[] controls =
    [
        (GameTab, "graphicQualityToggle/low", () => ClientContext.Quality.BattleGraphicsLevel == ClientGraphicsQualityLevel.Low),
        (GameTab, "shadowToggle/", () => ClientContext.Quality.Shadows),
        (GameTab, "cloudToggle/", () => ClientContext.Quality.Clouds),
        (GameTab, "highFrameToggle/", () => GameLoop.TargetFrameRate == Utils.HighFrameFps),
        (GameTab, "cameraSettingToggle/", () => ClientContext.Quality.CameraRotation),
        (GameTab, "buildingInfoToggle/", () => ClientMainContext.BuildSettingInfoShowFlag),
        (GameTab, "ownUnitSettingToggle/", () => ClientMainContext.OwnUnitSettingInfoShowFlag),
        (GameTab, "autoPlaceBuildToggle/", () => ClientMainContext.AutoPlaceBuildShowFlag),
        (GameTab, "obToggle/", () => ClientMainContext.ObFlag),
        .. Enumerable.Range(0, 6).Select(bit => Box("selectAllUnitToggle", bit, () => ClientMainContext.SelectAllUnit)),
        .. Enumerable.Range(0, 4).Select(bit => Box("doubleClickSelectUnitToggle", bit, () => ClientMainContext.DoubleClickSelectUnit)),
        (ControlsTab, "doubleClickMoveToggle/assault", () => ClientMainContext.DoubleClickMove == 1),
        (ControlsTab, "cannonAutoErectCheckbox/toggle", () => ClientMainContext.CannonAutoErect),
        (ControlsTab, "bomberAutoBombCheckbox/toggle", () => ClientMainContext.BomberAutoBomb),
        (SoundTab, "musicToggle/", () => ClientContext.Quality.Music || Audio.Playing.Any(sound => sound.Category == "CatMusic")),
        (SoundTab, "soundEffectToggle/", () => ClientContext.Quality.Sounds),
    ];

    protected override void Play()
    {
        // The additions have to be in the content before the client starts, or the choosers would
        // have no Pirate and no Tortuga to offer.
        Server.Do(AddSecondChoices);
        var player = AddClient("player");
        var chosen = player.Ask(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabSettings");
            ChangeAll();
            UseTheChoosers();
            return controls.Select(control => control.IsOn()).ToList();
        });
        // The new start leaves nothing in memory, so what is found afterwards has been stored.
        player.Quit();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            ExpectAll(chosen, "after a restart");
            Expect(MainUI.Player is { Language: PirateLanguage, Country.Id: Tortuga }, "the server has kept chat language and country");
            LogOutAndIn();
            ExpectAll(chosen, "after logging out");
            LookAtABattle();
        });
        // The obToggle switch has been turned off, so the server has to refuse a watcher for the
        // battle begun in LookAtABattle. The account itself serves as the friend.
        Expect(!Server.Ask(world => Server.Battles.TryAddFriend(world.Accounts[1], world.Accounts[1])), "no friend may watch that battle");
    }

    /// <summary>
    /// One bit of a mask is one box: with a mask of 6, binary 110, bit 2 gives 6 &gt;&gt; 2 &amp; 1
    /// = 1 and is on, bit 0 gives 0 and is off. The mask comes as a function so that each check
    /// reads its present value.
    /// </summary>
    private static (int, string, Func<bool>) Box(string group, int bit, Func<int> mask) => (ControlsTab, $"{group}/bit{bit}", () => (mask() >> bit & 1) == 1);

    /// <summary>
    /// The added language has the English texts but for one entry. The dictionaries are built from
    /// the content, so they come last, when language and country are in it.
    /// </summary>
    private static void AddSecondChoices(World world)
    {
        var texts = ContentTexts.Load(BattleContent.FindFolder(), "en");
        texts.Text[SettingsTitle] = "Rigging";
        var pirate = new LocaleLanguage { Id = PirateLanguage, Name = "Pirate", Code = "en", Chat = PirateLanguage };
        world.Content.Localization.Add(pirate, texts);
        world.Content.Profile.Languages.Add(pirate);
        world.Content.Profile.Countries.Add(new Country { Id = Tortuga, Name = "Tortuga" });
        world.Content.Dictionaries = new GameDictionaries(world.Content);
    }

    /// <summary>
    /// The list must have one state for each control, in the table's order.
    /// </summary>
    private static void ExpectAll(List<bool> chosen, string when)
    {
        foreach (var (control, isOn) in controls.Zip(chosen))
            ExpectEqual(isOn, control.IsOn(), $"{control.Control} {when}");
    }

    private void ChangeAll()
    {
        // Groups keep the order of the table, so the sound tab comes last and the clicks before it
        // may still be heard. The support tab has no controls and is opened separately.
        foreach (var onTab in controls.GroupBy(control => control.Tab))
        {
            Click("item_" + onTab.Key);
            foreach (var (_, control, isOn) in onTab)
            {
                var wasOn = isOn();
                // A switch gets the choice it doesn't have: "shadowToggle/" that is on becomes
                // "shadowToggle/no". Other controls are clicked as they are.
                Click(!control.EndsWith('/') ? control : control + (wasOn ? "no" : "yes"));
                // The state has to be seen flipped before going on, since chosen is read from the
                // same functions.
                WaitUntil(control + " counts", () => isOn() != wasOn);
            }
            Picture("tab-" + onTab.Key);
            Expect(!Shows("voice"), "without a voice service there are no switches for it");
        }
        // Sounds that began before the switch may still be ending; only after them can the next
        // click prove silence.
        WaitUntil("all is quiet", () => Audio.Playing.Count == 0);
        SeeMargins();
        Click("item_" + SupportTab);
        Expect(Audio.Playing.Count == 0, "a click makes no sound any more");
        Picture("support");
        ReadLegalPages("link1", "link2", "link3", "link6");
    }

    /// <summary>They have a place among the switches only where the screen is wide enough.</summary>
    private void SeeMargins()
    {
        Click("item_" + GameTab);
        Resize(1720, 720);
        // The sound tab is opened after the resize, so it appears at the new width. Music is off
        // by now, so the next click changes no choice.
        Click("item_" + SoundTab);
        Click("musicToggle/no");
        Picture("margins");
        Resize(1280, 720);
    }

    private void UseTheChoosers()
    {
        Click("item_" + GameTab);
        Click("chooseLanguage");
        Choose("window_select_language", "Pirate");
        WaitForText("Rigging");
        Click("chooseCountry");
        Choose("window_select_country", "Tortuga");
        WaitUntil("the country has changed", () => MainUI.Player.Country.Id == Tortuga);
        // This chooser is opened by script, not by a click in the settings.
        LuaManager.Instance.SafeDoString("Choosers.ChatLanguage()");
        Choose("window_select_chat_language", "Pirate");
        WaitUntil("the chat's language has changed", () => MainUI.Player.Language == PirateLanguage);
    }

    private void Choose(string window, string entry)
    {
        ClickText(entry);
        Picture(window);
        Click(window + "/buttonOk");
    }

    private void LogOutAndIn()
    {
        Click("tabSettings");
        // The added language is still in use before the logout, so it has outlasted the restart
        // too.
        WaitForText("Rigging");
        Click("buttonLogoutAccount");
        Click("window_dialog/buttonOk");
        LogInAsGuest();
        EnterServer();
        WaitForMainScreen();
    }

    /// <summary>
    /// Compares the choices with the running scene: quality level, lights and clouds. Music and
    /// effects are off, so the battle starts silent; then both are switched on from within the
    /// battle.
    /// </summary>
    private void LookAtABattle()
    {
        StartFirstMission();
        var quality = ClientContext.Quality;
        // The engine's quality levels are named by numbers, so the enum value is compared as text.
        ExpectEqual(((int)ClientGraphicsQualityLevel.Low).ToString(), RenderSettings.QualityNames[RenderSettings.Quality], "the engine's level");
        ExpectEqual(quality.Shadows, SceneObject.FindAll<Light>().Any(light => light.Shadows != LightShadows.None), "whether there are shadows");
        ExpectEqual(quality.Clouds, SceneObject.FindAll<CloudAlphaChanger>().Any(), "whether there are clouds");
        Expect(Audio.Playing.Count == 0, "the battle is silent");
        DismissDialog();
        WaitForText("Drag the ground");
        Click("buttonObjectives");
        Click("item_" + SoundTab);
        Click("musicToggle/yes");
        WaitUntil("the battle's own music plays", () => Audio.Playing.Any(sound => sound.Id.StartsWith("ItemMusicBattle")));
        Click("soundEffectToggle/yes");
        // Asking whether the sound is valid spares firing a shot.
        Expect(Audio.IsValid("ItemFireSlug"), "shots are heard again");
    }
}
