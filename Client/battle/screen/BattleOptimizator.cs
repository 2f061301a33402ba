/*
 * Holds the current set of effect rules and applies the player's graphics settings to the scene.
 * Choose swaps in a whole new rules object, so callers should read EffectOptimizator each time
 * instead of keeping it. The rule classes differ mainly in three constructor numbers, from which
 * the base class derives its answers. BattleQualitySetter.Refresh is the way in when settings
 * change during a battle: it sets the engine's level, has the rules chosen again, then updates
 * suns and clouds.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Decides which effects are worth showing: by the player's graphics level, and hardly any while the view catches up.</summary>
public static class BattleOptimizator
{
    /// <summary>
    /// Static, so it outlives a battle; Initialize sets it back to false.
    /// </summary>
    private static bool m_isFastExecution;

    /// <summary>
    /// High quality stands in until Initialize has read the player's level.
    /// </summary>
    public static AbstractEffectOptimizator EffectOptimizator { get; private set; } = new HighQualityEffectOptimizator();

    public static void Initialize() => Choose(isFastExecution: false);

    /// <summary>
    /// Keeps the current mode: a changed graphics level during fast execution takes effect in these
    /// rules only once that ends.
    /// </summary>
    public static void Refresh() => Choose(m_isFastExecution);

    public static void SetFastExecution(bool isFastExecution)
    {
        // Calls that change nothing stop here, so repeating the same mode builds no new rules.
        if (isFastExecution != m_isFastExecution)
            Choose(isFastExecution);
    }

    private static void Choose(bool isFastExecution)
    {
        // The mode, the sound limit and the rules are static and set one after another without a
        // lock, so this must run on the main thread.
        VYRDebug.AssertMainThread();
        m_isFastExecution = isFastExecution;
        AudioHelper.IsLimitedSoundEnabled = !isFastExecution;
        // Fast execution outranks the graphics level, which isn't even read then; a level outside
        // the three throws.
        EffectOptimizator = isFastExecution ? new FastExecutionEffectOptimizator() : ClientContext.Quality.BattleGraphicsLevel switch
        {
            ClientGraphicsQualityLevel.Low => new LowQualityEffectOptimizator(),
            ClientGraphicsQualityLevel.Medium => new MediumQualityEffectOptimizator(),
            ClientGraphicsQualityLevel.High => new HighQualityEffectOptimizator(),
            var level => throw new ArgumentOutOfRangeException(nameof(level), level, null),
        };
    }

    /// <param name="marginPart">The margin around the screen in which things count as seen is this part of its shorter side.</param>
    /// <param name="effectsOfCell">How many explosions, and how many craters, a cell holds; with none nothing is shown at all.</param>
    /// <param name="hasRemains">Whether debris and craters are left.</param>
    public abstract class AbstractEffectOptimizator(int marginPart, int effectsOfCell, bool hasRemains)
    {
        /// <summary>
        /// In whole pixels, rounded down: on 1920 by 1080 a part of 3 gives 360 and a part of 10
        /// gives 108. A larger part means a smaller margin.
        /// </summary>
        public int InflateScreenRect => Math.Min(Display.Width, Display.Height) / marginPart;

        public int MaxCellEffectExplosionCount => effectsOfCell;

        public int MaxCellEffectFunnelCount => effectsOfCell;

        /// <summary>
        /// A count of 0 also serves as the off switch, so no separate flag can disagree with it.
        /// </summary>
        private bool IsOn => effectsOfCell > 0;

        public bool IsUnitShieldAndFoggerEnabled(ClientUnit unit) => IsOn;

        public bool IsUnitFlareEnabled(ClientUnit unit) => IsOn && unit.IsCameraVisible && unit.VisibleState != ClientUnitVisibleState.Invisible;

        public bool IsUnitDeathExplosionEnabled(ClientUnit unit) => IsOn && unit.IsVisible;

        /// <summary>
        /// Tests hasRemains without IsOn, so a class with no effects per cell must also pass false
        /// for remains, as those below do.
        /// </summary>
        public bool IsUnitDeathDebrisEnabled(ClientUnit unit) => hasRemains && unit.IsVisible;

        public bool IsBuildingFlareEnabled(ClientBuilding building) => IsOn && building.IsVisible;

        public bool IsBuildingDeathExplosionEnabled(ClientBuilding building) =>
            IsOn && building.IsCameraVisible && building.VisibleState != ClientBuildingVisibleState.Invisible;

        /// <summary>
        /// Builds on the explosion's rule, so debris is left only where an explosion may be shown.
        /// </summary>
        public bool IsBuildingDeathDebrisEnabled(ClientBuilding building) => hasRemains && IsBuildingDeathExplosionEnabled(building);

        public bool IsBulletExplodeEnabled(ClientBullet bullet) => IsOn && bullet.IsVisible;

        public bool IsBulletFunnelEnabled(ClientBullet bullet) => hasRemains && bullet.IsVisible;

        public bool IsMineExplodeEnabled(ClientMine mine) => IsOn && mine.IsCameraVisible;

        public bool IsMineFunnelEnabled(ClientMine mine) => hasRemains && mine.IsCameraVisible;

        /// <summary>
        /// Takes no entity and so tests no visibility; virtual so that a class with effects off can
        /// still allow it.
        /// </summary>
        public virtual bool IsCustomExplodeEnabled() => IsOn;

        public bool IsCustomFunnelEnabled() => hasRemains;

        public bool IsSoundEffectEnabled() => IsOn && ClientContext.Quality.Sounds;

        /// <summary>
        /// Adds visibility to the general test, which already covers the player's sound setting.
        /// </summary>
        public bool IsSoundEffectEnabled(IEntityVisable entity) => IsSoundEffectEnabled() && entity.IsVisible;

        public virtual bool IsUIEventEnabled() => IsOn;
    }

    public sealed class UberQualityEffectOptimizator() : AbstractEffectOptimizator(marginPart: 2, effectsOfCell: 5, hasRemains: true);

    public sealed class HighQualityEffectOptimizator() : AbstractEffectOptimizator(marginPart: 3, effectsOfCell: 3, hasRemains: true);

    public sealed class MediumQualityEffectOptimizator() : AbstractEffectOptimizator(marginPart: 4, effectsOfCell: 2, hasRemains: true);

    public sealed class LowQualityEffectOptimizator() : AbstractEffectOptimizator(marginPart: 10, effectsOfCell: 1, hasRemains: false);

    /// <summary>Only what a mission's script or the interface asks for.</summary>
    public sealed class FastestQualityEffectOptimizator() : AbstractEffectOptimizator(marginPart: 10, effectsOfCell: 0, hasRemains: false)
    {
        /// <summary>
        /// Overridden because IsOn is false with 0 effects per cell; the funnel and sound answers
        /// stay false.
        /// </summary>
        public override bool IsCustomExplodeEnabled() => true;

        public override bool IsUIEventEnabled() => true;
    }

    public sealed class FastExecutionEffectOptimizator() : AbstractEffectOptimizator(marginPart: 10, effectsOfCell: 0, hasRemains: false);
}

/// <summary>Draws the battle as finely as the player has chosen.</summary>
public static class BattleQualitySetter
{
    public static void SetQuality() =>
        QualitySettingsHelper.SetQualityLevel(QualitySettingsHelper.CalculateGraphicsQualityLevelIndex(ClientContext.Quality.BattleGraphicsLevel));

    /// <summary>The player has chosen anew while the battle runs.</summary>
    public static void Refresh()
    {
        // The engine's level goes first, so that the light shadows set below have the last word.
        SetQuality();
        BattleOptimizator.Refresh();
        // Only directional lights are switched, and in both directions, since the player may turn
        // shadows on as well as off.
        foreach (var sun in SceneObject.FindAll<Light>().Where(light => light.Kind == LightKind.Directional))
            sun.Shadows = ClientContext.Quality.Shadows ? LightShadows.Soft : LightShadows.None;
        foreach (var sky in SceneObject.FindAll<CloudInstantiator>())
            sky.Refresh();
    }

    /// <summary>
    /// For a map instance just put into the scene: it only takes shadows away, and with shadows on
    /// the map's lights keep their own settings.
    /// </summary>
    public static void SetQualityMap(SceneObject mapInstance)
    {
        if (ClientContext.Quality.Shadows)
            return;
        // The true includes inactive objects, so a light that is switched on later casts no shadow
        // either.
        foreach (var light in mapInstance.GetComponentsInChildren<Light>(true))
            light.Shadows = LightShadows.None;
    }
}
