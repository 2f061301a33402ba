namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>What every panel of the battle reaches for. Valid while a battle is on the screen.</summary>
public static class Hud
{
    public static BattleScreen Screen => ClientBattleContext.Screen;
    public static GUIBattleDispatcher Dispatcher => Screen.GUIBattleDispatcher;
    public static GUIBattle2D GUI2D => Dispatcher.GUI2D!;
    public static GUIBattleLayouts Layouts => Screen.Layouts;
    public static ClientBattleSideOwn OwnSide => ClientBattleContext.OwnSide;
    public static UnitSelection Selection => ClientBattleContext.Selection;
    public static Battle Battle => ClientBattleContext.Battle;
    public static UIBattleStatistics Statistics => ClientBattleContext.Statistics.UIBattleStatistics;

    /// <summary>A replay, or somebody else's battle.</summary>
    public static bool IsWatching => BattleStartModeHelper.IsOB;

    /// <summary>False while the view catches up.</summary>
    public static bool ShowsEvents => BattleOptimizator.EffectOptimizator.IsUIEventEnabled();

    /// <summary>A player's name in the colour of the side, free of markup of its own.</summary>
    public static string ColoredName(ClientBattleSide side, string? name) => $"[{ColorCode(side)}]{TextMarkup.Escape(name ?? "")}[-]";

    public static string ColorCode(ClientBattleSide side) => side.Appearance.UnitMinimapColor.ToHex();

    public static Color LifeColor(ClientBattleSide side) =>
        BattleEntityUtils.IsOwnSide(side) ? BattleEntityUtils.OwnLifeColor
        : BattleEntityUtils.IsAllySide(side) ? BattleEntityUtils.AllyLifeColor
        : BattleEntityUtils.EnemyLifeColor;

    /// <summary>The sprite keeps the size that its template gives it.</summary>
    public static void ShowModel(UISprite icon, string modelName, SpriteAtlas? atlas = null)
    {
        icon.Atlas = atlas != null ? atlas : Screen.AtlasActive;
        icon.SpriteName = GUIUtils.ModelNameToSpriteName(modelName);
    }

    public static void ShowBoost(UISprite icon, BoostType type)
    {
        icon.Atlas = BoostUtils.GetBoostAtlas(type, Screen.AtlasBoost0, Screen.AtlasBoost1);
        icon.SpriteName = type.Icon;
    }

    public static void ShowHint(string text) => Screen.GUIHint.Show(text);

    public static void Play(AudioFile.BattleGUI sound) => AudioHelper.PlaySound(sound);

    /// <summary>The answer to a tap that is refused.</summary>
    public static void Deny(AudioFile.BattleGUI sound = AudioFile.BattleGUI.ItemActionDenied)
    {
        Play(sound);
        VyrVibro.NotifyError();
    }

    /// <summary>The button's own sound and vibration for a tap that is taken or refused.</summary>
    public static void Answer(SceneObject button, bool isTaken)
    {
        GUIPlaySound.PlaySound(button, isTaken);
        GUIPlayVibro.PlayVibro(button, isTaken);
    }

    /// <summary>Keeps the value; true when it differs from the one kept before. Panels poll, and write only then.</summary>
    public static bool Changed<T>(ref T kept, T value)
    {
        if (EqualityComparer<T>.Default.Equals(kept, value))
            return false;
        kept = value;
        return true;
    }

    /// <summary>Where a point of the battlefield lies in the interface.</summary>
    public static Vector3 ToInterface(Vector3 world) => FromScreen(Screen.BattlefieldCamera.CachedCamera.WorldToScreen(world));

    public static Vector3 FromScreen(Vector3 pixel) => Screen.GUI2DCamera.ScreenToWorld(pixel with { Z = 0 }) with { Z = 0 };
}
