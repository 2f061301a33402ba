namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Collections that the view borrows, so that a running battle allocates none.</summary>
public sealed class ClientBattlePools
{
    public ListParameterPool<SceneObject> ListGameObjectsPool => throw Unbuilt.Yet;
    public ListParameterPool<Transform> ListTransformsPool => throw Unbuilt.Yet;
    public ListParameterPool<SceneComponent> ListComponentsPool => throw Unbuilt.Yet;
    public ListParameterPool<ClientUnit> ListUnitPool => throw Unbuilt.Yet;
    public ListParameterPool<ExplosionPrefabSettings> ListExplosionPrefabSettingsPool => throw Unbuilt.Yet;
    public HashSetParameterPool<Transform> HashSetTransformsPool => throw Unbuilt.Yet;

    /// <summary>Idle menus wait far off the screen.</summary>
    public NotDeactivatedStagehandReusablePool<GUIBattleUnitContextMenuUpdater> UnitContextMenuPool => field ??= new(20, 5,
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D.UnitContextMenuUpdaterPrefab,
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D.UnitContextMenuUpdatersParent.Transform, new(0, 0, 100000), Quaternion.Identity, Vector3.One);
}
