/*
 * Holds the reusable lists, sets and unit context menus of a battle's view. The collections stay
 * as long as this object does, whereas the menus belong to the window on screen and are made anew
 * by SceneReset(). CreateMenus reaches that window through ClientBattleContext.Screen, so the
 * screen has to be there both when this object is constructed and when it is reset.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>What the view borrows, so that a running battle allocates nothing.</summary>
public sealed class ClientBattlePools
{
    private const int Unbounded = int.MaxValue, EffectLists = 40;

    /// <summary>As many units show their life at once in a great fight.</summary>
    private const int Menus = 130, MenusOfGrowth = 5;

    private static readonly Vector3 OffScreen = new(0, 0, 100_000);

    public ListParameterPool<SceneObject> ListGameObjectsPool { get; } = new(0, 0, Unbounded);
    public ListParameterPool<Transform> ListTransformsPool { get; } = new(0, 0, Unbounded);
    public ListParameterPool<SceneComponent> ListComponentsPool { get; } = new(0, 0, Unbounded);
    public ListParameterPool<ClientUnit> ListUnitPool { get; } = new(0, 0, Unbounded);
    public HashSetParameterPool<Transform> HashSetTransformsPool { get; } = new(0);

    /// <summary>
    /// One size has to suit explosions and funnels alike, so the larger limit counts: limits of 3
    /// and 5 would give 5.
    /// </summary>
    public ListParameterPool<ExplosionPrefabSettings> ListExplosionPrefabSettingsPool { get; } = new(
        EffectLists,
        Math.Max(BattleOptimizator.EffectOptimizator.MaxCellEffectExplosionCount, BattleOptimizator.EffectOptimizator.MaxCellEffectFunnelCount),
        Unbounded);

    public NotDeactivatedStagehandReusablePool<GUIBattleUnitContextMenuUpdater> UnitContextMenuPool { get; private set; } = CreateMenus();

    /// <summary>The menus have gone with the battle's window.</summary>
    public void SceneReset() => UnitContextMenuPool = CreateMenus();

    private static NotDeactivatedStagehandReusablePool<GUIBattleUnitContextMenuUpdater> CreateMenus()
    {
        // Read at each call and not kept, so that a reset takes the template and the parent from
        // the current window.
        var hud = ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D;
        return new(Menus, MenusOfGrowth, hud.UnitContextMenuUpdaterPrefab,
            hud.UnitContextMenuUpdatersParent.Transform, OffScreen, Quaternion.Identity, Vector3.One);
    }
}
