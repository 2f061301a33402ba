namespace com.stonecrow.vyr.scenes.battle;

public class BattleActionEffectManager : SceneComponent
{
    public ActionEffectInfo? CreateAction(SceneObject? prefab, Vector3 point, Transform? ruler = null) => throw Unbuilt.Yet;
    public void BeginActionGroup() => throw Unbuilt.Yet;
    public void EndActionGroup() => throw Unbuilt.Yet;
    public void Clear() => throw Unbuilt.Yet;
    public static ActionEffectInfo? CreateActionInternal(SceneObject prefab, Vector3 point, Transform? ruler) => throw Unbuilt.Yet;
}
