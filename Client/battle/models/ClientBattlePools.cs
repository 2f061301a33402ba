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
}
