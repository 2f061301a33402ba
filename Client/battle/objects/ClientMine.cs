/*
 * Shows a mine on its way from Placed through Laid to Destroyed, with one pooled model for the
 * current state. Initiate enters it in the lists of the battle and of its side and picks the first
 * state; TranslateToLaidState moves it on. SetModel makes each change of model, handing the old
 * one back before it takes the next. Fog visibility is kept apart from the state: it switches the
 * mine's own object and triggers the detection effect. Free unregisters the mine and finishes with
 * ForcedReset.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>A mine on its cell. Its own object is empty and holds the model of its state, which comes from the pool.</summary>
public sealed class ClientMine : ClientEntity, IClientEntityOwnable, IEntityVisable, IEntityPrototypical
{
    private SceneObject? m_model;
    /// <summary>
    /// Stays set after the first sighting, so a mine that goes in and out of the fog is signalled
    /// once at most.
    /// </summary>
    private bool m_isDetected;

    public ClientBattleSide Side { get; private set; } = null!;

    public MineType Prototype { get; private set; } = null!;

    Prototype IEntityPrototypical.Prototype => Prototype;

    public ClientMineState State { get; private set; }

    public Point2i Cell { get; private set; }

    public bool IsDestroyed => State == ClientMineState.Destroyed;

    public bool IsFogVisible { get; private set; }

    public bool IsVisibleForUser => IsFogVisible;

    public bool IsVisible => IsFogVisible;

    public bool IsCameraVisible => true;

    private ClientMinePrefabs Prefabs => ClientBattleContext.PrefabLoaderContext.GetMinePrefabs(Prototype);

    public void Initiate(int id, ClientBattleSide side, MineType prototype, bool isLaid, int cellX, int cellY)
    {
        (Id, Side, Prototype, Cell) = (id, side, prototype, new(cellX, cellY));
        ClientBattleContext.Mines.Add(this);
        side.AddMine(this);
        if (isLaid)
            BecomeLaid();
        else
            BecomePlaced();
        // SetFogVisible would ignore a first false, since IsFogVisible starts as false, and the
        // object of a hidden mine would stay active.
        DoSetFogVisible(BattleEntityUtils.IsAllySide(side) || ClientBattleContext.GlobalVisible);
    }

    public void TranslateToLaidState()
    {
        // A mine already laid or destroyed ignores the call, so a destroyed one does not get a
        // model again.
        if (State == ClientMineState.Placed)
            BecomeLaid();
    }

    public void SetFogVisible(bool visible)
    {
        if (!IsDestroyed && visible != IsFogVisible)
            DoSetFogVisible(visible);
    }

    public void Free(bool isSweep)
    {
        Side.RemoveMine(this);
        ClientBattleContext.Mines.Remove(this);
        ForcedReset();
    }

    public void ForcedReset()
    {
        State = ClientMineState.Destroyed;
        // Passing null only hands the model back. A second reset finds none and does nothing more.
        SetModel(null);
    }

    public override string ToString() => $"ClientMine: {{name: {Name}, id: {Id}, side: {Side?.Id}}}";

    private void BecomeLaid()
    {
        State = ClientMineState.Laid;
        SetModel(Prefabs.Prefab);
        ClientBattleContext.GestureHandlers.UnitMining.ClearMark(Cell.x, Cell.y);
    }

    private void BecomePlaced()
    {
        State = ClientMineState.Placed;
        SetModel(Prefabs.PrefabPlacing);
        // Without a placing prefab there is no model, and the mine is Placed with nothing to
        // animate.
        if (m_model != null)
            InitiatePlacing(m_model).PlayIdle();
    }

    private void SetModel(SceneObject? prefab)
    {
        if (m_model != null)
        {
            // The mine's own object may be destroyed before the pool takes the model.
            m_model.Transform.SetParent(Transform.Parent, true);
            ClientBattleContext.PoolController.Destroy(m_model, false);
        }
        // The model hangs under the mine's own object, so switching that object in DoSetFogVisible
        // hides the model with it.
        m_model = prefab != null ? ClientBattleContext.PoolController.Instantiate(prefab, new InstantiateLocation(Transform)) : null;
    }

    private void DoSetFogVisible(bool visible)
    {
        SceneObject.SetActive(visible);
        IsFogVisible = visible;
        if (!visible || m_isDetected)
            return;
        m_isDetected = true;
        // Allied mines and global visibility use up the first sighting silently: m_isDetected is
        // already set, so no effect follows later.
        if (BattleEntityUtils.IsAllySide(Side) || ClientBattleContext.GlobalVisible)
            return;
        PlayDetection();
        ClientBattleContext.Screen.MinimapRenderer.MineDetected(this);
    }

    private void PlayDetection()
    {
        if (Prefabs.PrefabPlacing == null)
            return;
        // Placed under MinesNode and not under the mine, so the effect plays to its end even if
        // the mine is hidden or freed meanwhile.
        var place = new InstantiateLocation(ClientBattleContext.Screen.MinesNode, Transform.Position);
        var effect = InitiatePlacing(ClientBattleContext.PoolController.InstantiateStrictly(Prefabs.PrefabPlacing, place));
        effect.PlayPlacing();
        // No reference to the effect is kept; it gives itself back.
        effect.StartDelayedDestroingAfterPlacing();
    }

    private static MinePlacingAnimation InitiatePlacing(SceneObject model)
    {
        var animation = EmberUtils.CheckedGetComponentOnce<MinePlacingAnimation>(model, GetterComponentOption.StrictlyRequired, nameof(ClientMine))!;
        animation.Initiate();
        return animation;
    }
}
