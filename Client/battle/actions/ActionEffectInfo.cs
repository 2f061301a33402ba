/*
 * Binds one pooled mark to its clip, to the transform it follows and, on request, to the life of
 * one entity. The owner polls IsStopped and calls Free once the clip has ended. A kill only stops
 * the clip, so the release still goes through that poll and not through the event.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>A mark on the field that lives as long as its clip plays.</summary>
public class ActionEffectInfo(Transform transform, ClipPlayer animation, Transform? ruler)
{
    private int? mRelatedID;

    public SceneObject CachedGameObject => transform.SceneObject;
    public Transform CachedTransform => transform;
    public ClipPlayer CachedAnimation => animation;

    /// <summary>What the mark follows.</summary>
    public Transform? RulerTransform => ruler;

    public bool IsStopped => !animation.IsPlaying();

    /// <summary>The mark ends when the target dies.</summary>
    public void SyncLifeTimeToUnitOrBuilding(ClientEntity target)
    {
        mRelatedID = target.Id;
        EventManager.AddListener(EventID.BuildingOrUnitKilled, CallBack);
    }

    public void Free()
    {
        if (mRelatedID != null)
            EventManager.SafeRemoveListener(EventID.BuildingOrUnitKilled, CallBack);
        mRelatedID = null;
        if (transform != null)
            ClientBattleContext.PoolController.Destroy(CachedGameObject);
    }

    private void CallBack(Dictionary<string, object?>? args)
    {
        // Any kill ends the mark once no unit is selected, whichever entity died.
        if (mRelatedID != null && args?.GetValueOrDefault("target") is ClientEntity dead &&
            (dead.Id == mRelatedID || ClientBattleContext.Selection.SelectedUnits.Count == 0))
            animation.Stop();
    }
}
