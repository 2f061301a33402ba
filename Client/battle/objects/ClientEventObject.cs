/*
 * Gives boxes and check points their common capture area and collect animation. OnCreated looks up
 * the animation, Show creates the area, and ShowArea, TakeArea and EndAtOnce then work on that
 * same area. The area has to be given up by TakeArea or EndAtOnce before Destroy, which asserts
 * that none is left. AfterCollect is a coroutine that holds back a callback until the collect clip
 * is over.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Something on the map that a side takes once: an area fills while it is captured, and a clip collects it.</summary>
public abstract class ClientEventObject : ClientEntity
{
    /// <summary>
    /// In milliseconds. A collect clip that still plays this long after the start or the last
    /// graphic pause is taken for a looped one.
    /// </summary>
    private const int CollectTimeout = 10_000;

    public ClientEventObjectModelType Model { get; private set; }

    /// <summary>
    /// Null when the model has no such component. AfterCollect does not test for that, so its
    /// caller must.
    /// </summary>
    public EventObjectAnimation? Animation { get; private set; }

    /// <summary>Gone as soon as the object is taken.</summary>
    public ClientBonusBoxAreaComponent? CaptureArea { get; private set; }

    protected static GUIBattleMinimapRenderer Minimap => ClientBattleContext.Screen.MinimapRenderer;

    protected static ActionPrefabCollection Prefabs => ClientBattleContext.Screen.ActionPrefabCollection;

    public abstract void SetCaptureAreaVisible(bool visible);

    public override void Destroy()
    {
        SCDebug.AssertIsNull(CaptureArea);
        base.Destroy();
    }

    protected override void OnCreated() => Animation = GetComponent<EventObjectAnimation>();

    protected void Show(ClientEventObjectModelType model, SceneObject areaPrefab, string errorPrefix)
    {
        SCDebug.AssertIsNull(CaptureArea);
        Model = model;
        if (AnimationHelper.CreateAction(areaPrefab, Transform.Position, true).IsAlive(out var area))
            CaptureArea = EmberUtils.CheckedGetComponentOnce<ClientBonusBoxAreaComponent>(area.SceneObject,
                GetterComponentOption.StrictlyRequired, errorPrefix);
        if (Animation != null)
        {
            Animation.Initiate();
            Animation.PlayIdle();
        }
        // The subclass has to set its state before it calls Show, because its override compares
        // against that state before it reaches ShowArea.
        SetCaptureAreaVisible(true);
        if (CaptureArea != null)
            CaptureArea.SetCaptureProgress(null, 0);
    }

    protected void ShowArea(bool visible)
    {
        if (CaptureArea == null)
            return;
        CaptureArea.SceneObject.SetActive(visible);
        if (visible)
            CaptureArea.PlayAreaShow();
    }

    protected void TakeArea()
    {
        if (CaptureArea != null)
            CaptureArea.PlayAreaTake();
        // The area plays on without its owner. A progress command that still holds this object
        // finds no area and ends.
        CaptureArea = null;
    }

    protected void FreeAnimation()
    {
        if (Animation != null)
            Animation.Free();
    }

    protected void EndAtOnce()
    {
        // Stops a waiting AfterCollect as well, so its callback does not run after a reset.
        StopAllRoutines();
        if (CaptureArea != null)
            CaptureArea.SelfDestroy();
        CaptureArea = null;
        FreeAnimation();
    }

    /// <summary>Calls back when the collect clip has ended or nobody sees it.</summary>
    protected IEnumerator AfterCollect(Action then)
    {
        // Started at tick 5,000 the limit is 15,000; a pause last seen at 9,000 moves it to
        // 19,000.
        var deadline = Utils.GetMilliTicks() + CollectTimeout;
        while (Animation!.IsPlayingAnimation(Animation.ClipCollect) && Animation.IsRendererVisible)
        {
            yield return null;
            // The clip stands still with the battle.
            if (ClientBattleContext.IsGraphicPaused)
                deadline = Utils.GetMilliTicks() + CollectTimeout;
            if (Utils.GetMilliTicks() < deadline)
                continue;
            SCDebug.ErrorContext($"{GetType().Name}::Looped animation",
                new ClientEventPairList { { CEParamNameI.EntityId, Id }, { CEParamNameS.GameObjectName, Name } }, Animation);
            break;
        }
        // Reached on the timeout too: the error is only logged, and the caller's clean-up still
        // runs.
        then();
    }
}
