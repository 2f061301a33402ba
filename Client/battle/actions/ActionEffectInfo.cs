namespace com.stonecrow.vyr.scenes.battle;

public class ActionEffectInfo
{
    public SceneObject CachedGameObject => throw Unbuilt.Yet;
    public Transform CachedTransform => throw Unbuilt.Yet;
    public ClipPlayer CachedAnimation => throw Unbuilt.Yet;
    public Transform? RulerTransform => throw Unbuilt.Yet;
    public bool IsStopped => throw Unbuilt.Yet;
    public void Free() => throw Unbuilt.Yet;
}
