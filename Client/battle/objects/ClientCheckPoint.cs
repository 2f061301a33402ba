/*
 * Keeps a check point on the battlefield from its creation until its model is destroyed. Initiate
 * registers it, marks it active and shows its capture area, which SetCaptureAreaVisible toggles
 * from then on. It ends either by Free, after which the caller destroys the model, or by
 * CaptureAndFree, which plays the collect clip first and then destroys the model itself.
 * ForcedReset ends it at once and touches neither the lists nor the minimap.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>A place that a mission wants reached.</summary>
public sealed class ClientCheckPoint : ClientEventObject
{
    private ClientCheckPointStates m_states;

    public bool IsCaptureAreaVisible => (m_states & ClientCheckPointStates.CaptureAreaVisible) != 0;

    private bool IsDead => m_states == ClientCheckPointStates.Dead;

    public void Initiate(int id, ClientEventObjectModelType model)
    {
        Id = id;
        ClientBattleContext.CheckPoints.Add(this);
        // Must precede Show, which calls SetCaptureAreaVisible(true): the visible bit is still
        // clear here, so Active (1) becomes 33 and the area is switched on.
        m_states = ClientCheckPointStates.Active;
        Show(model, Prefabs.CheckPointArea, "Check point area prefab");
        if (ClientBattleContext.Screen.UISwitcher.MinmapCheckpointIcon)
            Minimap.CheckPointAdd(this);
    }

    public override void SetCaptureAreaVisible(bool visible)
    {
        SCDebug.AssertFmt(!IsDead, "ClientCheckPoint.SetCaptureAreaVisible::visible={0}, m_states=[{1}]", visible, m_states);
        if (visible == IsCaptureAreaVisible)
            return;
        // The guard has shown that the bit differs from the request, so flipping it is enough: on
        // hiding, 33 becomes 1.
        m_states ^= ClientCheckPointStates.CaptureAreaVisible;
        ShowArea(visible);
    }

    /// <summary>The player's side took it: the model goes when its collect clip has ended.</summary>
    public void CaptureAndFree()
    {
        Free();
        if (Animation == null)
        {
            BattlePrefabHelper.DestroyCheckPoint(this);
            return;
        }
        Animation.PlayCollect();
        ClientBattleContext.CheckPointsCapturing.Add(this);
        StartRoutine(AfterCollect(DestroyHelper));
    }

    /// <summary>The caller destroys the model.</summary>
    public void Free()
    {
        SCDebug.Assert(!IsDead);
        TakeArea();
        Minimap.CheckPointRemove(this);
        // Assigned, not or-ed: this drops the visible bit too, and IsDead compares for equality.
        m_states = ClientCheckPointStates.Dead;
        FreeAnimation();
        ClientBattleContext.CheckPoints.Remove(this);
    }

    public void ForcedReset()
    {
        m_states = ClientCheckPointStates.Dead;
        EndAtOnce();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        EmberUtils.SetEnabledBehaviour(GetComponent<Collider>(), false);
    }

    private void DestroyHelper()
    {
        ClientBattleContext.CheckPointsCapturing.Remove(this);
        BattlePrefabHelper.DestroyCheckPoint(this);
    }
}
