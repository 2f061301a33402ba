using LocalServer;

namespace Walks;

internal sealed class SettingsWalk : Walk
{
    private const int PirateLanguage = 77, SettingsTitle = 41001;

    // What is clicked, on which tab, and what has to be so from then on.
    private static readonly (int Tab, string Control, Func<bool> Holds)[] changes =
    [
        (0, "graphicQualityToggle/low", () => ClientContext.Quality.BattleGraphicsLevel == ClientGraphicsQualityLevel.Low),
        (0, "shadowToggle/no", () => !ClientContext.Quality.Shadows),
        (0, "cloudToggle/no", () => !ClientContext.Quality.Clouds),
        (0, "cameraSettingToggle/no", () => !ClientContext.Quality.CameraRotation),
        (0, "buildingInfoToggle/no", () => !ClientMainContext.BuildSettingInfoShowFlag),
        (0, "ownUnitSettingToggle/no", () => !ClientMainContext.OwnUnitSettingInfoShowFlag),
        (0, "autoPlaceBuildToggle/no", () => !ClientMainContext.AutoPlaceBuildShowFlag),
        (1, "doubleClickMoveToggle/assault", () => ClientMainContext.DoubleClickMove == 1),
        (1, "cannonAutoErectCheckbox/toggle", () => ClientMainContext.CannonAutoErect),
        (1, "bomberAutoBombCheckbox/toggle", () => ClientMainContext.BomberAutoBomb),
        (3, "musicToggle/no", () => !ClientContext.Quality.Music && !Audio.Playing.Any(sound => sound.Category == "CatMusic")),
        (3, "soundEffectToggle/no", () => !ClientContext.Quality.Sounds),
    ];

    protected override void Play()
    {
        Server.Do(AddSecondLanguage);
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabSettings");
            ChangeAll();
            ChooseTheSecondLanguage();
        });
        player.Quit();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            ExpectAll("after a restart");
            Click("tabSettings");
            WaitForText("Rigging");
            Click("buttonLogoutAccount");
            ClickText("OK");
            LogInAsGuest();
            EnterServer();
            WaitForMainScreen();
            ExpectAll("after logging out");
        });
    }

    private static void AddSecondLanguage(World world)
    {
        var texts = ContentTexts.Load(BattleContent.FindFolder(), "en");
        texts.Text[SettingsTitle] = "Rigging";
        world.Content.Localization.Add(new LocaleLanguage { Id = PirateLanguage, Name = "Pirate", Code = "en" }, texts);
    }

    private void ChangeAll()
    {
        foreach (var onTab in changes.GroupBy(change => change.Tab))
        {
            Click("item_" + onTab.Key);
            foreach (var (_, control, holds) in onTab)
            {
                Click(control);
                WaitUntil(control + " counts", holds);
            }
            Picture("tab-" + onTab.Key);
        }
        Click("item_2");
        Picture("support");
    }

    private void ChooseTheSecondLanguage()
    {
        Click("item_0");
        Click("chooseLanguage");
        ClickText("Pirate");
        Picture("languages");
        Click("window_select_language/buttonOk");
        WaitForText("Rigging");
    }

    private static void ExpectAll(string when)
    {
        foreach (var (_, control, holds) in changes)
            Expect(holds(), $"{control} holds {when}");
    }
}
