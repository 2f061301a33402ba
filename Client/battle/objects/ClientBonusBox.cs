/*
 * Keeps a bonus box from its appearance until it is destroyed. States holds the flags that others
 * see, while m_state follows the collect animation and blocks changes once that has begun. A
 * captured box goes through Capture and then FreeAndWaitCapture, which moves it from the
 * BonusBoxes list to BonusBoxesCapturing until its model is destroyed. Free is the way out for a
 * box whose model the caller removes.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>A chest on the battlefield. The player's tap captures it at once; it is freed when the battle agrees.</summary>
public sealed class ClientBonusBox : ClientEventObject
{
    /// <summary>
    /// The children are hidden instead of the box itself, which stays active so that its routines
    /// can run on.
    /// </summary>
    private readonly List<SceneObject> m_childrens = [];
    private ClientBonusBoxState m_state;
    private Collider m_collider = null!;
    private SceneObject? m_takeableArrow;

    private enum ClientBonusBoxState { Idle, Capturing, CaptureAndHide, Dead }

    public ClientBonusBoxStates States { get; private set; }

    public ClientEventObjectType Type { get; private set; }

    public bool IsWater { get; private set; }

    public bool IsTakeable => Has(ClientBonusBoxStates.Takeable);

    public bool IsCaptureAreaVisible => Has(ClientBonusBoxStates.CaptureAreaVisible);

    public bool IsCaptured => Has(ClientBonusBoxStates.Captured);

    public void Initiate(int id, ClientEventObjectType type, ClientEventObjectModelType model, bool isWater)
    {
        Id = id;
        ClientBattleContext.BonusBoxes.Add(this);
        (m_state, States, Type, IsWater) = (ClientBonusBoxState.Idle, ClientBonusBoxStates.Active, type, isWater);
        // Undoes what a capture does to the model and its collider, so that the box can be seen
        // and tapped.
        EmberUtils.SetActiveWidgets(m_childrens, true);
        m_collider.Enabled = true;
        Show(model, Prefabs.BonusBoxArea, "Bonus box area prefab");
        Minimap.BonusBoxAdd(this);
    }

    public void SetTakeable(bool takeable)
    {
        // Nothing happens if the value is unchanged or the capture has begun.
        if (!TryChange(ClientBonusBoxStates.Takeable, takeable, nameof(takeable)))
            return;
        // Removed in both directions, so that a second arrow cannot come to stand above the first.
        RemoveArrow();
        if (!takeable)
            return;
        if (AnimationHelper.CreateAction(Prefabs.BonusBoxTakeableArrow, Transform.Position, true).IsAlive(out var arrow))
            m_takeableArrow = arrow.SceneObject;
        Minimap.BonusBoxTakeable(this);
    }

    public override void SetCaptureAreaVisible(bool visible)
    {
        if (TryChange(ClientBonusBoxStates.CaptureAreaVisible, visible, nameof(visible)))
            ShowArea(visible);
    }

    /// <summary>An automatic capture has to be followed by <see cref="FreeAndWaitCapture"/>.</summary>
    public void Capture(bool isAuto)
    {
        SCDebug.Assert(!Has(ClientBonusBoxStates.Dead));
        // A tap and the battle's own capture may both arrive; the second has no effect.
        if (IsCaptured)
            return;
        // Must come before m_state changes. Hide switches the takeable flag off through TryChange,
        // which refuses outside Idle, and the arrow would be left standing.
        Hide();
        States |= ClientBonusBoxStates.Captured;
        m_collider.Enabled = false;
        if (Animation == null)
        {
            HideModel();
            return;
        }
        m_state = ClientBonusBoxState.Capturing;
        Animation.PlayCollect();
        // After an automatic capture FreeAndWaitCapture takes over the wait, so no routine is
        // started here. After a tap the battle's consent may come late, and the model must vanish
        // by itself meanwhile.
        if (!isAuto)
            StartRoutine(AfterCollect(HideModel));
    }

    /// <summary>The model stays until its collect clip has ended.</summary>
    public void FreeAndWaitCapture()
    {
        SCDebug.Assert(IsCaptured && !Has(ClientBonusBoxStates.Dead));
        // Read before the state is overwritten, as it decides below whether a clip is still to be
        // awaited.
        var isCollecting = m_state == ClientBonusBoxState.Capturing;
        (States, m_state) = (ClientBonusBoxStates.Dead, ClientBonusBoxState.Dead);
        ClientBattleContext.BonusBoxes.Remove(this);
        // Drops the HideModel routine of a tap. Otherwise it would set m_state back from Dead and
        // hide a model that is about to be destroyed.
        StopAllRoutines();
        // The box stays reachable in this list while its clip plays out; DestroyHelper takes it
        // off again.
        ClientBattleContext.BonusBoxesCapturing.Add(this);
        if (isCollecting)
            StartRoutine(AfterCollect(DestroyHelper));
        else
            DestroyHelper();
    }

    /// <summary>The caller destroys the model.</summary>
    public void Free()
    {
        SCDebug.Assert(!Has(ClientBonusBoxStates.Dead));
        Hide();
        States = ClientBonusBoxStates.Dead;
        FreeAnimation();
        ClientBattleContext.BonusBoxes.Remove(this);
    }

    public void ForcedReset()
    {
        (States, m_state) = (ClientBonusBoxStates.Dead, ClientBonusBoxState.Dead);
        EndAtOnce();
        // Called directly, since SetTakeable would refuse now that m_state is Dead.
        RemoveArrow();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        EmberUtils.GetChildrenGameObjects(Transform, m_childrens);
        m_collider = EmberUtils.CheckedGetComponentOnce<Collider>(SceneObject, GetterComponentOption.RequiredButWithoutAdding, "Bonus box prefab")!;
        if (m_collider != null)
            return;
        // A model without a collider gets one of zero size, so the rest of the class can switch
        // m_collider on and off without a null check.
        var box = SceneObject.AddComponent<BoxCollider>();
        box.Size = Vector3.Zero;
        m_collider = box;
    }

    private bool Has(ClientBonusBoxStates state) => (States & state) != 0;

    /// <summary>A captured box changes no more.</summary>
    private bool TryChange(ClientBonusBoxStates state, bool on, string what)
    {
        SCDebug.AssertFmt(!Has(ClientBonusBoxStates.Dead), "ClientBonusBox.SetCaptureAreaVisible::{0}={1}, m_states=[{2}]", what, on, States);
        if (m_state != ClientBonusBoxState.Idle || Has(state) == on)
            return false;
        // The flag is known to differ from the wanted value here, so toggling it sets exactly that
        // value. This holds for a single flag at a time.
        States ^= state;
        return true;
    }

    private void Hide()
    {
        TakeArea();
        SetTakeable(false);
        Minimap.BonusBoxRemove(this);
    }

    private void HideModel()
    {
        m_state = ClientBonusBoxState.CaptureAndHide;
        EmberUtils.SetActiveWidgets(m_childrens, false);
    }

    private void RemoveArrow()
    {
        if (m_takeableArrow != null)
            ClientBattleContext.PoolController.Destroy(m_takeableArrow, false);
        // Cleared so that a repeated call does not give the same arrow back to the pool twice.
        m_takeableArrow = null;
    }

    private void DestroyHelper()
    {
        ClientBattleContext.BonusBoxesCapturing.Remove(this);
        FreeAnimation();
        BattlePrefabHelper.DestroyBonusBox(this);
    }
}
